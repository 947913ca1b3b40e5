namespace Game;

/// <summary>A countdown.</summary>
public sealed class BackwardTimer : Timer
{
    public override void Start(float time, Action? endCallback, Action<float>? timeChangedCallback = null)
    {
        base.Start(time, endCallback, timeChangedCallback);
        currentTime = time;
    }

    public override void AddTime(float addedTime) => currentTime -= addedTime;

    public override void UpdateObject(float deltaTime)
    {
        if (!isTimerActive)
            return;
        currentTime -= deltaTime;
        onTimeChanged?.Invoke(currentTime);
        if (currentTime <= 0)
            Finish();
    }
}
