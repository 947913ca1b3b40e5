/*
 * Tells whether tasks are open: missing remote settings count as closed, and the required level
 * itself is enough.
 */
namespace Game;

public static class TaskUtility
{
    public static bool IsTasksAvailable =>
        AbTestController.TasksRemoteInfo is { isTasksEnabled: true } info && ProgressManager.CurrentLevelNumber >= info.tasksAvailableLevel;
}
