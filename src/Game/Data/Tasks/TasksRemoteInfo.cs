/*
 * Holds the remote settings of tasks, which stay switched off until configuration enables them.
 */
namespace Game;

public sealed class TasksRemoteInfo
{
    public bool isTasksEnabled;
    public int tasksAvailableLevel;
    public List<TaskGroupInfo> taskGroupInfos = [];
}
