namespace Game;

/// <summary>Ticks timers and other plain objects each frame, and tells them of pauses and of changes of the clock.</summary>
public sealed class UpdateController : Singleton<UpdateController>, IFrameStep, IPaused
{
    private readonly List<IUpdatableObject?> updatedObjects = [];
    private bool isPaused;

    public static void AddObject(IUpdatableObject updated) => Instance.updatedObjects.Add(updated);

    public static void RemoveObject(IUpdatableObject updated)
    {
        if (IsInstanceExist)
            Instance.updatedObjects.Remove(updated);
    }

    /// <summary>Backwards, so that an entry may leave during its own call.</summary>
    public void FrameStep()
    {
        var seconds = Clock.FrameSeconds;
        for (var index = updatedObjects.Count - 1; index >= 0; index--)
        {
            if (index >= updatedObjects.Count)
                continue;
            if (updatedObjects[index] is { } updated)
                updated.UpdateObject(seconds);
            else
                updatedObjects.RemoveAt(index);
        }
    }

    public void Paused()
    {
        isPaused = true;
        foreach (var pausable in updatedObjects.OfType<IPausable>().ToArray())
            pausable.Pause();
    }

    public void Resumed()
    {
        if (!isPaused)
            return;
        isPaused = false;
        foreach (var pausable in updatedObjects.OfType<IPausable>().ToArray())
            pausable.Continue(true);
    }

    protected override void Wake() => QanDateTime.OnDateTimeChanged += ShiftTimers;

    protected override void Destroyed() => QanDateTime.OnDateTimeChanged -= ShiftTimers;

    private void ShiftTimers(TimeSpan difference)
    {
        foreach (var updated in updatedObjects.ToArray()) // a callback may start or stop timers
        {
            if (updated is ITimer<float> seconds)
                seconds.AddTime((float)difference.TotalSeconds);
            else if (updated is ITimer<TimeSpan> span)
                span.AddTime(difference);
        }
    }
}
