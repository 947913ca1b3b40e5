namespace Game;

/// <summary>The player's progress in one group of tasks.</summary>
public sealed class TaskSavedInfos
{
    public int claimedExpCount;
    public List<TaskSavedInfo> tasksInfoList = [];
    public List<TaskRewardSavedInfo> taskRewardInfoList = [];
    public int completedTasksCount;
}
