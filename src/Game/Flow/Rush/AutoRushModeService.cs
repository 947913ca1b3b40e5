namespace Game;

/// <summary>Says each frame whether the squad may be offered a rush. The battle's window makes it when there is a level.</summary>
public sealed class AutoRushModeService : Singleton<AutoRushModeService>, IFrameStep
{
    private readonly AutoRushModeInfo autoRushModeInfo = AbTestController.AutoRushModeInfo;

    static AutoRushModeService() => App.AtReset(static () => OnCanShowRushModeButton = null);

    public static event Action<bool>? OnCanShowRushModeButton;

    /// <summary>Seconds of a rush that the player asked for.</summary>
    public float RushModeDuration => autoRushModeInfo.rushModeDuration;

    void IFrameStep.FrameStep() => OnCanShowRushModeButton?.Invoke(false);
}
