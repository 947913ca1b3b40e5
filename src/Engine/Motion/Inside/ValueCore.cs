/*
 * Mixes from and to by the share it is given and hands the result to set; Take draws the core from
 * Spares and Recycle gives it back.
 */
namespace Engine;

/// <summary>Changes one value of somebody.</summary>
internal sealed class ValueCore<TOwner, T> : TweenCore, IChangeable<T> where T : struct
{
    private TOwner owner = default!;
    private Func<TOwner, T>? get;
    private Action<TOwner, T> set = null!;
    private T from, to;

    /// <summary>Without a getter it starts at <paramref name="from"/>.</summary>
    public static ValueCore<TOwner, T> Take(TOwner owner, Func<TOwner, T>? get, Action<TOwner, T> set, T from, T to)
    {
        var core = Spares<ValueCore<TOwner, T>>.Take();
        core.owner = owner;
        core.get = get;
        core.set = set;
        core.from = from;
        core.to = to;
        return core;
    }

    public void SetFrom(T value)
    {
        from = value;
        // Keeps ReadStart from replacing this value with the getter's when the tween begins.
        KnowStart();
    }

    public void SetTo(T value) => to = value;

    protected override void ReadStart()
    {
        if (get is not null)
            from = get(owner);
    }

    /// <summary>
    /// With Loop.GoOn the finished rounds add up: for floats from 0 to 10, share 0.5 after two
    /// rounds becomes 2.5 and sets 25.
    /// </summary>
    protected override void Apply(float share, TweenCalls calls) => set(owner, Mix<T>.Way(from, to, share + RoundsBelow));

    public override void Recycle()
    {
        base.Recycle();
        owner = default!;
        get = null;
        set = null!;
        Spares<ValueCore<TOwner, T>>.Give(this);
    }
}
