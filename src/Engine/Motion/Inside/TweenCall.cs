namespace Engine;

/// <summary>Somebody to be called by a tween, with what he needs to know. Used again and again, so that a shot costs no memory.</summary>
internal abstract class TweenCall
{
    public TweenMoment Moment { get; set; }
    public TweenCall? Next { get; set; }

    public abstract void Run();

    public abstract void Recycle();
}

internal sealed class TweenCall<T> : TweenCall
{
    private T state = default!;
    private Action<T> call = null!;

    public static TweenCall<T> Take(TweenMoment moment, T state, Action<T> call)
    {
        var taken = Spares<TweenCall<T>>.Take();
        taken.Moment = moment;
        taken.Change(state, call);
        return taken;
    }

    public void Change(T state, Action<T> call) => (this.state, this.call) = (state, call);

    public override void Run() => call(state);

    public override void Recycle()
    {
        state = default!;
        call = null!;
        Next = null;
        Spares<TweenCall<T>>.Give(this);
    }

    public override string ToString() => $"{state}";
}
