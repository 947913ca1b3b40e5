namespace Engine;

/// <summary>Plays one sound that can be stopped and changed while it is heard. Its time goes by the real clock, also when nobody listens.</summary>
public sealed class Speaker : Component, ILateStep
{
    private Voice? voice;
    private int turn;
    private bool isRunning, isPaused;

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

    /// <summary>Plays whenever it is switched on.</summary>
    public bool StartsByItself { get; init; }

    public bool IsPlaying => isRunning && !isPaused;

    /// <summary>0 again once it has ended.</summary>
    public float SecondsPlayed { get; private set; }

    /// <summary>The voice may have gone to another sound meanwhile.</summary>
    private Voice? Own => voice is { IsActive: true } && voice.Turn == turn ? voice : null;

    /// <summary>From its beginning.</summary>
    public void Play()
    {
        Stop();
        if (!IsEnabled || Sound is null)
            return;
        isRunning = true;
        StartVoice();
    }

    public void Stop()
    {
        Own?.Leave();
        voice = null;
        (isRunning, isPaused, SecondsPlayed) = (false, false, 0);
    }

    public void Pause()
    {
        isPaused = isRunning;
        TellVoice();
    }

    public void Resume()
    {
        isPaused = false;
        TellVoice();
    }

    void ILateStep.LateStep()
    {
        if (!IsPlaying)
            return;
        SecondsPlayed += Clock.RealFrameSeconds * Pitch;
        if (SecondsPlayed >= Sound!.Seconds && !Loops)
        {
            voice = null; // its last echo may ring out
            Stop();
            return;
        }
        SecondsPlayed %= Sound.Seconds;
        if (Loops && Own is null)
            StartVoice();
        else
            TellVoice();
    }

    protected override void Enable()
    {
        if (StartsByItself)
            Play();
    }

    protected override void Disable() => Stop();

    private void StartVoice()
    {
        var (volume, pan) = Heard();
        voice = Mixer.Start(Sound!, volume, Pitch, pan, Loops);
        turn = voice?.Turn ?? 0;
    }

    private void TellVoice()
    {
        if (Own is not { } own)
            return;
        (own.Volume, own.Pan) = Heard();
        own.Pitch = Pitch;
        own.IsPaused = isPaused;
    }

    private (float Volume, float Pan) Heard()
    {
        var volume = IsMuted ? 0 : Volume;
        if (!IsInWorld || !App.IsHeard)
            return (volume, Pan);
        var (nearness, side) = Ears.Hear(Node.Position);
        return (volume * nearness, Pan + side);
    }
}
