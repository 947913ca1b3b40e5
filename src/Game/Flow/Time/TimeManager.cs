namespace Game;

/// <summary>Slows the game down, stops it, and lets it go on.</summary>
public sealed class TimeManager : Singleton<TimeManager>
{
    /// <summary>How fast the time scale changes.</summary>
    public TweenAnimationInfo changeTimeScaleInfo = new(duration: 0.3f, delay: 0) { isNeedIgnoreTimeScale = true };

    private float startTimeScale = 1, scaleBeforeStop = 1;
    private Tween changeTimeScaleTween;

    public void ChangeTimeScale(float endValue)
    {
        changeTimeScaleTween.Kill();
        var change = Tweens.Value(
            startTimeScale, Clock.TimeScale, endValue, changeTimeScaleInfo.Duration, static (start, factor) => Clock.TimeScale = start * factor);
        changeTimeScaleTween = changeTimeScaleInfo.Setup(change, Node);
    }

    /// <param name="duration">real seconds until the time scale returns to 1; 0 for never</param>
    public void ChangeTimeScale(float multiplier, float duration)
    {
        ChangeTimeScale(multiplier);
        if (!FloatExtensions.Approximately(duration, 0))
            Tweens.Delay(duration, this, static manager => manager.ChangeTimeScaleToNormal()).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    public void ChangeTimeScaleToNormal() => ChangeTimeScale(1);

    public void StopGame()
    {
        changeTimeScaleTween.Pause();
        if (Clock.TimeScale > 0)
            scaleBeforeStop = Clock.TimeScale;
        Clock.TimeScale = 0;
    }

    /// <summary>As fast as before. A change that the stop interrupted goes on where it was.</summary>
    public void ResumeGame()
    {
        if (changeTimeScaleTween.IsActive)
            changeTimeScaleTween.Resume();
        else if (Clock.TimeScale == 0)
            Clock.TimeScale = scaleBeforeStop;
    }

    protected override void Wake() => startTimeScale = scaleBeforeStop = Clock.TimeScale;

    /// <summary>The next scene begins at full speed, however this one was left.</summary>
    protected override void Destroyed() => Clock.TimeScale = startTimeScale;
}
