namespace Game;

/// <summary>Runs the player's tasks in its scene, from the level on that opens them.</summary>
public abstract class TaskManager<TManager, TShared> : Singleton<TManager>
    where TManager : TaskManager<TManager, TShared>, new() where TShared : TaskSharedInfo
{
    /// <summary>Handed to every task that counts here.</summary>
    public TShared? taskSharedInfo;

    private readonly List<TaskGroupController<TShared>> taskGroupControllers = [];

    /// <summary>None while tasks are not open.</summary>
    public IReadOnlyList<TaskGroupController<TShared>> TaskGroupControllers => taskGroupControllers;

    protected override void Start()
    {
        if (!TaskUtility.IsTasksAvailable)
            return;
        foreach (var info in AbTestController.TasksRemoteInfo.taskGroupInfos)
        {
            var group = new TaskGroupController<TShared>(taskSharedInfo!, info);
            taskGroupControllers.Add(group);
            group.Initialize();
        }
        App.Store.Saving += SaveGroupsTasks;
        Run(KeepTime());
    }

    protected override void Destroyed()
    {
        App.Store.Saving -= SaveGroupsTasks;
        SaveGroupsTasks();
        foreach (var group in taskGroupControllers)
            group.Dispose();
    }

    /// <summary>Each second.</summary>
    protected virtual void Ticked() { }

    /// <summary>Together with the level in which they were counted.</summary>
    private void SaveGroupsTasks()
    {
        foreach (var group in taskGroupControllers)
            group.SaveGroupTasks();
    }

    private IEnumerator<Wait> KeepTime()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            foreach (var group in taskGroupControllers)
                group.Tick();
            Ticked();
        }
    }
}
