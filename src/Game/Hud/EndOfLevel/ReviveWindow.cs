namespace Game;

/// <summary>The base has fallen: go on for an advertisement or gold, or give up.</summary>
public partial class ReviveWindow : BaseWindow
{
    static ReviveWindow() => App.AtReset(static () => (OnRevive, OnReviveRejected) = (null, null));

    public static event Action? OnRevive;
    public static event Action? OnReviveRejected;

    protected static void RaiseRevive() => OnRevive?.Invoke();
    protected static void RaiseReviveRejected() => OnReviveRejected?.Invoke();
}
