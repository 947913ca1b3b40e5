namespace Engine;

/// <summary>What can be said about a tween or a sequence when it is made: <c>node.MoveTo(target, 0.3f).SetEase(Ease.OutBack).SetDelay(1)</c></summary>
public static class TweenSettings
{
    public static T SetDelay<T>(this T tween, float seconds) where T : ITween
    {
        tween.Core?.SetDelay(seconds);
        return tween;
    }

    public static T SetEase<T>(this T tween, Ease ease) where T : ITween
    {
        if (tween.Core is { } core)
            core.Ease = ease;
        return tween;
    }

    /// <summary>The curve may leave 0 to 1.</summary>
    public static T SetEase<T>(this T tween, Curve curve) where T : ITween
    {
        if (tween.Core is { } core)
            (core.Ease, core.Curve) = (Ease.Curve, curve);
        return tween;
    }

    public static T SetClock<T>(this T tween, TweenClock clock) where T : ITween
    {
        tween.Core?.SetClock(clock);
        return tween;
    }

    /// <summary>So many rounds, or <see cref="Tweens.Endless"/> ones.</summary>
    public static T SetLoops<T>(this T tween, int rounds, Loop kind = Loop.StartOver) where T : ITween
    {
        if (tween.Core is { } core)
            (core.Rounds, core.Loop) = (rounds, kind);
        return tween;
    }

    /// <summary>Twice as fast at 2, delay included.</summary>
    public static T SetSpeed<T>(this T tween, float factor) where T : ITween
    {
        if (tween.Core is { } core)
            core.Speed = factor;
        return tween;
    }

    /// <summary>Stays after its end, so that it can be restarted. A killed one cannot: ask <see cref="Tween.IsActive"/>.</summary>
    public static T Keep<T>(this T tween) where T : ITween
    {
        if (tween.Core is { } core)
            core.IsKept = true;
        return tween;
    }

    /// <summary>Names it for <see cref="Tweens.Kill"/> and its like. Texts compare by content, all else by identity.</summary>
    public static T SetId<T>(this T tween, object id) where T : ITween
    {
        if (tween.Core is { } core)
            core.Id = id;
        return tween;
    }

    /// <summary>Dies when the node is destroyed. Switching off and pooling leave it alone.</summary>
    public static T LinkTo<T>(this T tween, Node node) where T : ITween
    {
        tween.Core?.Link(node, toLife: false);
        return tween;
    }

    /// <summary>Dies also when the node goes back to its pool.</summary>
    public static T LinkToLife<T>(this T tween, Node node) where T : ITween
    {
        tween.Core?.Link(node, toLife: true);
        return tween;
    }

    /// <summary>After the delay of each run, before the first change.</summary>
    public static T OnBegin<T>(this T tween, Action call) where T : ITween => tween.OnBegin(call, static call => call());

    public static T OnBegin<T, TState>(this T tween, TState state, Action<TState> call) where T : ITween =>
        Set(tween, TweenMoment.Begin, state, call);

    /// <summary>After each change.</summary>
    public static T OnStep<T>(this T tween, Action call) where T : ITween => tween.OnStep(call, static call => call());

    public static T OnStep<T, TState>(this T tween, TState state, Action<TState> call) where T : ITween =>
        Set(tween, TweenMoment.Step, state, call);

    /// <summary>At the end of each round.</summary>
    public static T OnLoop<T>(this T tween, Action call) where T : ITween => tween.OnLoop(call, static call => call());

    public static T OnLoop<T, TState>(this T tween, TState state, Action<TState> call) where T : ITween =>
        Set(tween, TweenMoment.Loop, state, call);

    /// <summary>At the end, in place of whatever was to be called then.</summary>
    public static T OnDone<T>(this T tween, Action call) where T : ITween => tween.OnDone(call, static call => call());

    public static T OnDone<T, TState>(this T tween, TState state, Action<TState> call) where T : ITween =>
        Set(tween, TweenMoment.Done, state, call);

    /// <summary>At the end, after whatever else is called then.</summary>
    public static T AlsoOnDone<T>(this T tween, Action call) where T : ITween => tween.AlsoOnDone(call, static call => call());

    public static T AlsoOnDone<T, TState>(this T tween, TState state, Action<TState> call) where T : ITween
    {
        tween.Core?.Calls.Add(TweenMoment.Done, state, call);
        return tween;
    }

    private static T Set<T, TState>(T tween, TweenMoment moment, TState state, Action<TState> call) where T : ITween
    {
        tween.Core?.Calls.Set(moment, state, call);
        return tween;
    }
}
