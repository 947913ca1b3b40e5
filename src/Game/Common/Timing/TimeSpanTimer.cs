namespace Game;

/// <summary>A time span that moves in whole seconds, for what is shown as hours and minutes. It ends one tick after its target.</summary>
public sealed class TimeSpanTimer : ITimer<TimeSpan>, IUpdatableObject, IPausable
{
    private readonly TimeSpan tick = TimeSpan.FromSeconds(1);
    private readonly bool isBackward;
    private Action<TimeSpan>? onTick;
    private Action? endCallback;
    private TimeSpan currentSpan, targetSpan;
    private bool isActive;
    private float time;
    private DateTime lastPausedTime;

    public TimeSpanTimer(bool isBackward = true)
    {
        this.isBackward = isBackward;
        UpdateController.AddObject(this);
    }

    public TimeSpan Current => currentSpan;

    public void Start(TimeSpan span, Action? endCallback, Action<TimeSpan>? timeChangedCallback = null)
    {
        this.endCallback = endCallback;
        onTick = timeChangedCallback;
        (currentSpan, targetSpan) = isBackward ? (span, TimeSpan.Zero) : (TimeSpan.Zero, span);
        isActive = true;
        onTick?.Invoke(currentSpan);
    }

    public void UpdateObject(float deltaTime)
    {
        if (!isActive)
            return;
        time += deltaTime;
        if (time < tick.TotalSeconds)
            return;
        if (isBackward ? currentSpan > targetSpan : currentSpan < targetSpan)
        {
            AddTime(tick * Math.Truncate(time / tick.TotalSeconds));
        }
        else
        {
            isActive = false;
            endCallback?.Invoke();
        }
        time = 0;
    }

    /// <summary>A countdown shows nothing below zero, however long the game was away.</summary>
    public void AddTime(TimeSpan addedTime)
    {
        currentSpan += isBackward ? -addedTime : addedTime;
        if (isBackward && currentSpan < TimeSpan.Zero)
            currentSpan = TimeSpan.Zero;
        onTick?.Invoke(currentSpan);
    }

    public void Stop() => isActive = false;

    public void Pause() => lastPausedTime = QanDateTime.UtcNow;

    public void Continue(bool withMissedTime = false)
    {
        if (withMissedTime)
            AddTime(Timer.Since(lastPausedTime));
    }
}
