namespace Game;

/// <summary>Counts what the player does in the menu.</summary>
public abstract class MenuTaskState : TaskState<TaskSquadSharedInfo>
{
    /// <summary>Null until the task begins.</summary>
    protected MainMenuManager? mainMenuManager;

    public override void Initialize(TaskSquadSharedInfo sharedInfo) => mainMenuManager = sharedInfo.MainMenuManager;

    protected T? FindPart<T>() where T : MenuPartController => mainMenuManager?.GetMenuPartController<T>();

    /// <summary>To the part from which battles start, and on into one of its windows.</summary>
    protected bool TryOpen(WindowType window)
    {
        GoToGame();
        return WindowManager.Instance.ShowWindow(window) is not null;
    }

    protected void GoToGame()
    {
        if (mainMenuManager!.CurrentMenuPartType != MenuPartType.Game)
            mainMenuManager.ShowedWindow?.SelectMenuButton(MenuPartType.Game);
    }
}
