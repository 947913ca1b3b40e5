namespace Game;

/// <summary>Counts what the player does in the menu.</summary>
public abstract class MenuTaskState : TaskState<TaskSquadSharedInfo>
{
    private IMenu? menu;

    /// <summary>Only for a task that has begun.</summary>
    protected IMenu Menu => menu!;

    public override void Initialize(TaskSquadSharedInfo sharedInfo) => menu = sharedInfo.menu;

    /// <summary>To the part from which battles start, and on into one of its windows.</summary>
    protected bool TryOpen(WindowType window)
    {
        Menu.GoTo(MenuPartType.Game);
        return WindowManager.Instance.ShowWindow(window) is not null;
    }
}
