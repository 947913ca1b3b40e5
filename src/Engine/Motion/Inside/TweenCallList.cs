namespace Engine;

/// <summary>Whom a tween calls, in the order in which they asked.</summary>
internal sealed class TweenCallList(TweenCore owner)
{
    private TweenCall? first;
    private uint moments;

    /// <summary>Whether anybody is to be called then.</summary>
    public bool Has(TweenMoment moment) => (moments & 1u << (int)moment) != 0;

    public void Add<T>(TweenMoment moment, T state, Action<T> call)
    {
        moments |= 1u << (int)moment;
        var added = TweenCall<T>.Take(moment, state, call);
        if (first is null)
        {
            first = added;
            return;
        }
        var last = first;
        while (last.Next is { } next)
            last = next;
        last.Next = added;
    }

    /// <summary>In place of all others of that moment.</summary>
    public void Set<T>(TweenMoment moment, T state, Action<T> call)
    {
        TweenCall<T>? kept = null;
        TweenCall? before = null;
        for (var one = first; one is not null; one = one.Next)
        {
            if (one.Moment != moment)
            {
                before = one;
            }
            else if (kept is null && one is TweenCall<T> fitting)
            {
                fitting.Change(state, call);
                before = kept = fitting;
            }
            else if (before is null) // not recycled: it may be the one that is running
            {
                first = one.Next;
            }
            else
            {
                before.Next = one.Next;
            }
        }
        if (kept is null)
            Add(moment, state, call);
    }

    /// <summary>Stops when one of them kills the tween. A failing one is logged, and the next one follows.</summary>
    public void Run(TweenMoment moment)
    {
        var life = owner.Life;
        for (var one = first; one is not null && owner.Life == life; one = one.Next)
        {
            if (one.Moment != moment)
                continue;
            try
            {
                one.Run();
            }
            catch (Exception error)
            {
                Log.Error($"{owner} failed to call {one}.", error);
            }
        }
    }

    public void Recycle()
    {
        for (var one = first; one is not null;)
        {
            var next = one.Next;
            one.Recycle();
            one = next;
        }
        first = null;
        moments = 0;
    }
}
