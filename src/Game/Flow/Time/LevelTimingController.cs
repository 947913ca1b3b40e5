namespace Game;

/// <summary>The one clock of the level in progress, in seconds of game time. The level's record holds it, so pauses and restarts don't touch it.</summary>
public sealed class LevelTimingController : Component, IFrameStep
{
    static LevelTimingController() => App.AtReset(static () => OnTimeTick = null);

    /// <summary>Each frame.</summary>
    public static event Action<float>? OnTimeTick;

    /// <summary>How long the level has been played.</summary>
    public float LevelTime => LevelManager.CurrentLevelSavedInfo?.levelGameplayTime ?? 0;

    void IFrameStep.FrameStep()
    {
        if (LevelManager.CurrentLevelSavedInfo is not { levelName.Length: > 0 } level)
            return;
        level.levelGameplayTime += Clock.FrameSeconds;
        if (LevelManager.Instance.CurrentLevel is { WaveController.IsWaveRunning: false })
            level.outOfWaveGameplayTime += Clock.FrameSeconds;
        OnTimeTick?.Invoke(level.levelGameplayTime);
    }
}
