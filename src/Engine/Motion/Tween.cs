namespace Engine;

/// <summary>
/// A handle to something that changes over time. Default means none. Once the tween is over the handle is dead, and whatever is asked of it
/// does nothing; only a tween with <see cref="TweenSettings.Keep"/> stays for another run.
/// </summary>
public readonly struct Tween : ITween
{
    private readonly TweenCore? core;
    private readonly int life;

    internal Tween(TweenCore core) => (this.core, life) = (core, core.Life);

    TweenCore? ITween.Core => Core;
    private TweenCore? Core => core is not null && core.Life == life && !core.IsOrphan ? core : null;

    /// <summary>It exists: running, paused, or finished and kept.</summary>
    public bool IsActive => Core is not null;

    public bool IsPlaying => Core is { IsPlaying: true };

    /// <summary>Seconds since it began, without its delay.</summary>
    public float Elapsed => Core?.Elapsed ?? 0;

    /// <summary>Seconds of one round, without its delay.</summary>
    public float Length => Core?.Length ?? 0;

    /// <summary>Ends where it stands. Nobody is called.</summary>
    public void Kill() => Core?.Kill();

    /// <summary>Jumps to the end. One that runs for ever has none, and goes on.</summary>
    public void Complete(TweenCalls calls = TweenCalls.Own) => Core?.Complete(calls);

    public void Pause() => Core?.Pause();

    public void Resume() => Core?.Resume();

    /// <summary>Pauses or resumes.</summary>
    public void Toggle()
    {
        if (IsPlaying)
            Pause();
        else
            Resume();
    }

    /// <summary>From the first start value again, also after the end of a kept one.</summary>
    public void Restart(bool withDelay = true) => Core?.Restart(withDelay);

    /// <summary>From the value that is there now.</summary>
    public void RestartFromHere(bool withDelay = true)
    {
        Core?.ForgetStart();
        Restart(withDelay);
    }

    /// <summary>Back to the start value, where it waits for <see cref="Resume"/>.</summary>
    public void Rewind() => Core?.Rewind();

    /// <summary>Towards the end, from wherever it is.</summary>
    public void PlayForwards() => Core?.Play(forwards: true);

    /// <summary>Towards the start, where it waits.</summary>
    public void PlayBackwards() => Core?.Play(forwards: false);

    /// <summary>Another start value. Takes full effect with the next restart.</summary>
    public Tween SetFrom<T>(T value) where T : struct
    {
        Core?.Changeable<T>().SetFrom(value);
        return this;
    }

    /// <summary>Another end value. Takes full effect with the next restart.</summary>
    public Tween SetTo<T>(T value) where T : struct
    {
        Core?.Changeable<T>().SetTo(value);
        return this;
    }
}
