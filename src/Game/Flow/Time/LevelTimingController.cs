namespace Game;

/// <summary>How long the running level has been played, in seconds of game time.</summary>
public sealed class LevelTimingController : Component, IFrameStep, IPaused, IQuitting
{
    /// <summary>Off, the time ends with the scene, and the campaign's is left alone.</summary>
    public bool isStored = true;

    private float savedLevelTime, addedLevelTime;

    static LevelTimingController() => App.AtReset(static () => OnTimeTick = null);

    /// <summary>Each frame.</summary>
    public static event Action<float>? OnTimeTick;

    public float LevelTime => savedLevelTime + addedLevelTime;

    /// <summary>The stored one.</summary>
    public float SavedLevelTime
    {
        get => isStored ? SaveManager.SavedLevelTime : savedLevelTime;
        set
        {
            savedLevelTime = value;
            if (isStored)
                SaveManager.SavedLevelTime = value;
        }
    }

    public void SaveLevelTime()
    {
        SavedLevelTime += addedLevelTime;
        addedLevelTime = 0;
    }

    public void FrameStep()
    {
        addedLevelTime += Clock.FrameSeconds;
        OnTimeTick?.Invoke(LevelTime);
    }

    void IPaused.Paused() => SaveLevelTime();
    void IPaused.Resumed() => SaveLevelTime();
    void IQuitting.Quitting() => SaveLevelTime();

    protected override void Wake() => LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;

    protected override void Destroyed() => LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;

    private void LevelManager_OnLevelCreated(bool isNewLevel)
    {
        if (isNewLevel)
            SavedLevelTime = 0;
    }
}
