namespace Game;

/// <summary>Counts up. It ends one frame after it has reached its target.</summary>
public sealed class ForwardTimer : Timer
{
    public override void Start(float time, Action? endCallback, Action<float>? timeChangedCallback = null)
    {
        base.Start(time, endCallback, timeChangedCallback);
        currentTime = 0;
    }

    public override void AddTime(float addedTime) => currentTime += addedTime;

    public override void UpdateObject(float deltaTime)
    {
        if (!isTimerActive)
            return;
        if (currentTime >= targetTime)
        {
            Finish();
            return;
        }
        currentTime += deltaTime;
        onTimeChanged?.Invoke(currentTime);
    }
}
