/*
 * Ties a task complexity to the experience it gives, as listed in TaskGroupInfo.
 */
namespace Game;

public sealed class TaskRewardInfo
{
    public TaskComplexity taskComplexity;
    public int expRewardCount;
}
