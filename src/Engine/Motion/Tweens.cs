namespace Engine;

/// <summary>
/// Makes whatever changes over time, and finds it again by its id or by what it changes.
/// Nothing ends inside the call that made it, however short it is. Forms with a state cost no memory when their lambda is static.
/// </summary>
public static class Tweens
{
    /// <summary>Rounds without end, for <see cref="TweenSettings.SetLoops"/>.</summary>
    public const int Endless = -1;

    private const int FramesBetweenSweeps = 100;

    /// <summary>Of the two commonest kinds each, in the largest battles.</summary>
    private const int MostAtOnce = 512;

    private static readonly TweenList running = new(true), onPhysics = new(true), resting = new(false);
    private static readonly List<TweenCore> retired = [];

    static Tweens()
    {
        App.AtReset(static () => KillAll());
        Spares<DelayCore>.Make(MostAtOnce);
        Spares<ValueCore<Node, Vector3>>.Make(MostAtOnce);
    }

    /// <summary>Calls back after so many seconds.</summary>
    public static Tween Delay(float seconds, Action call) => Delay(seconds, call, static call => call());

    public static Tween Delay<T>(float seconds, T state, Action<T> call)
    {
        var core = Spares<DelayCore>.Take();
        core.Calls.Add(TweenMoment.Due, state, call);
        return Start(core, seconds);
    }

    /// <summary>From one value to another.</summary>
    public static Tween Value<T>(T from, T to, float seconds, Action<T> set) where T : struct =>
        Value(set, from, to, seconds, static (set, value) => set(value));

    public static Tween Value<TState, T>(TState state, T from, T to, float seconds, Action<TState, T> set) where T : struct
    {
        var core = ValueCore<TState, T>.Take(state, null, set, from, to);
        return Start(core, seconds);
    }

    /// <summary>
    /// From the value that is there after the delay. Tweens for other things are made of it:
    /// <c>Tweens.To(group, static group => group.Alpha, static (group, alpha) => group.Alpha = alpha, to, seconds)</c>
    /// </summary>
    public static Tween To<TTarget, T>(TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, T to, float seconds)
        where TTarget : class where T : struct
    {
        var core = ValueCore<TTarget, T>.Take(target, get, set, default, to);
        core.Target = target;
        return Start(core, seconds);
    }

    public static Sequence Sequence()
    {
        var core = Spares<SequenceCore>.Take();
        Run(core);
        return new Sequence(core);
    }

    /// <summary>All that have this id or change this thing end where they are. Nobody is called.</summary>
    public static void Kill(object key) => ForEach(key, static core => core.Kill());

    public static void Complete(object key, TweenCalls calls = TweenCalls.Own) => ForEach(key, core => core.Complete(calls));

    public static void Pause(object key) => ForEach(key, static core => core.Pause());

    public static void Resume(object key) => ForEach(key, static core => core.Resume());

    public static bool Any(object key) => running.Any(key) || onPhysics.Any(key) || resting.Any(key);

    public static void KillAll(object? butId = null)
    {
        running.KillAllBut(butId);
        onPhysics.KillAllBut(butId);
        resting.KillAllBut(butId);
    }

    internal static int Count => running.Count + onPhysics.Count + resting.Count;

    internal static void PhysicsStep() => onPhysics.Step(Clock.PhysicsStep, 0);

    internal static void Step()
    {
        running.Step(Clock.FrameSeconds, Clock.RealFrameSeconds, Clock.FrameNumber);
        if (Clock.FrameNumber % FramesBetweenSweeps == 0)
            resting.KillOrphans();
        resting.Tidy();
        foreach (var core in retired)
            core.Recycle();
        retired.Clear();
    }

    internal static Tween Start(TweenCore core, float seconds)
    {
        core.Length = MathF.Max(0, seconds);
        Run(core);
        return new Tween(core);
    }

    internal static void Run(TweenCore core) => (core.Clock == TweenClock.Physics ? onPhysics : running).Add(core);

    internal static void Rest(TweenCore core) => resting.Add(core);

    internal static void Retire(TweenCore core) => retired.Add(core);

    private static void ForEach(object key, Action<TweenCore> action)
    {
        running.ForEach(key, action);
        onPhysics.ForEach(key, action);
        resting.ForEach(key, action);
    }
}
