namespace Engine;

/// <summary>Several tweens and calls as one. Its ease, delay, clock and link count for the whole; those who joined obey it alone.</summary>
public readonly struct Sequence : ITween
{
    private readonly Tween tween;

    internal Sequence(SequenceCore core) => tween = new Tween(core);

    TweenCore? ITween.Core => Core;
    private SequenceCore? Core => (SequenceCore?)Open(tween);

    public static implicit operator Tween(Sequence sequence) => sequence.tween;

    /// <summary>After all that stands there already.</summary>
    public Sequence Append(Tween next)
    {
        if (Open(next) is { } part)
            Core?.Append(part);
        return this;
    }

    /// <summary>Together with the last one appended.</summary>
    public Sequence Join(Tween other)
    {
        if (Open(other) is { } part)
            Core?.Join(part);
        return this;
    }

    public Sequence Interval(float seconds)
    {
        Core?.Interval(seconds);
        return this;
    }

    public Sequence Call(Action call) => Append(Tweens.Delay(0, call));

    public Sequence Call<T>(T state, Action<T> call) => Append(Tweens.Delay(0, state, call));

    private static TweenCore? Open<T>(T tween) where T : ITween => tween.Core;
}
