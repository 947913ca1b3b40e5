namespace Engine;

/// <summary>Plays one sound that can be stopped and changed while it is heard. Its time goes by the real clock, also when nobody listens.</summary>
public sealed class Speaker : Component, ILateStep
{
    private bool isRunning, isPaused;
    private float played;

    public Sound? Sound { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>From −1, left, to 1, right.</summary>
    public float Pan { get; set; }

    /// <summary>Begins again at its end.</summary>
    public bool Loops { get; set; }

    /// <summary>Silent, but its time goes on.</summary>
    public bool IsMuted { get; set; }

    /// <summary>Softer with distance, and heard from its side.</summary>
    public bool IsInWorld { get; set; }

    public bool IsPlaying => isRunning && !isPaused;

    /// <summary>0 again once it has ended.</summary>
    public float SecondsPlayed => played;

    /// <summary>From its beginning.</summary>
    public void Play() => (isRunning, isPaused, played) = (IsEnabled && Sound is not null, false, 0);

    public void Stop() => (isRunning, isPaused, played) = (false, false, 0);

    public void Pause() => isPaused = isRunning;

    public void Resume() => isPaused = false;

    void ILateStep.LateStep()
    {
        if (!IsPlaying)
            return;
        played += Clock.RealFrameSeconds * Pitch;
        if (played < Sound!.Seconds)
            return;
        if (Loops)
            played %= Sound.Seconds;
        else
            Stop();
    }

    protected override void Disable() => Stop();
}
