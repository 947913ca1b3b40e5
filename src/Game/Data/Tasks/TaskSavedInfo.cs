/*
 * Saves how far one task has come, tied to its TaskInfo by key alone, so editing a field in that
 * key breaks the tie.
 */
namespace Game;

public sealed class TaskSavedInfo
{
    /// <summary>See <see cref="TaskInfo.Key"/>.</summary>
    public string key = "";
    public float progress;
    public TaskType taskType;
    public TaskCardState state;

    public TaskSavedInfo() { }

    public TaskSavedInfo(string key, TaskType taskType) => (this.key, this.taskType) = (key, taskType);
}
