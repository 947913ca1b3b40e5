namespace Game;

/// <summary>
/// Settings of a tween as templates hold them. Who makes the tween gives it <see cref="Duration"/>, and <see cref="Setup{T}(T, Node)"/> the rest.
/// </summary>
public sealed class TweenAnimationInfo
{
    public bool isRandomDelay;
    public MinMaxValue minMaxDelay = new();

    /// <summary>Seconds.</summary>
    public float delay, duration = 0.2f;
    public Ease ease = Ease.Curve;
    public Curve curve = Curve.Line();

    /// <summary>Moves on while the game stands still.</summary>
    public bool isNeedIgnoreTimeScale;

    private float? currentDuration, currentDelay;

    public TweenAnimationInfo() { }

    public TweenAnimationInfo(float duration, float delay) => (this.duration, this.delay) = (duration, delay);

    /// <summary>Setting it leaves the authored value alone.</summary>
    public float Duration
    {
        get => currentDuration ?? duration;
        set => currentDuration = value;
    }

    /// <summary>A random one is drawn anew at each reading. Setting it leaves the authored value alone.</summary>
    public float Delay
    {
        get => currentDelay ?? (isRandomDelay ? Dice.Looks.Between(minMaxDelay.minValue, minMaxDelay.maxValue) : delay);
        set => currentDelay = value;
    }

    public Curve Curve => curve;
    public bool IsNeedIgnoreTimeScale => isNeedIgnoreTimeScale;

    /// <summary>The tween dies with the node.</summary>
    public T Setup<T>(T tween, Node linkObject) where T : ITween => SetMoves(tween).LinkTo(linkObject);

    /// <summary>The tween can be found by the id.</summary>
    public T Setup<T>(T tween, object id) where T : ITween => SetMoves(tween).SetId(id);

    private T SetMoves<T>(T tween) where T : ITween
    {
        if (ease == Ease.Curve)
            tween.SetEase(curve);
        else
            tween.SetEase(ease);
        return tween.SetDelay(Delay).SetClock(isNeedIgnoreTimeScale ? TweenClock.Real : TweenClock.Game);
    }
}
