namespace Game;

/// <summary>Tells a level when it is won and when it is lost.</summary>
public abstract class BaseWinConditionHandler : IDisposable
{
    public Action? OnWin, OnLose;

    protected readonly InGameBase playerBase;

    protected BaseWinConditionHandler(InGameBase playerBase)
    {
        this.playerBase = playerBase;
        playerBase.OnKill += MainBase_OnKill;
    }

    public virtual void Dispose()
    {
        if (playerBase.Exists())
            playerBase.OnKill -= MainBase_OnKill;
    }

    private void MainBase_OnKill() => OnLose?.Invoke();
}
