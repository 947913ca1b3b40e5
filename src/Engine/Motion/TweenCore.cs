namespace Engine;

/// <summary>What runs behind a <see cref="Tween"/>. Cores are used again and again, and each use is a life of its own.</summary>
internal abstract class TweenCore
{
    /// <summary>Keeps sums of fractions from ending a frame late.</summary>
    private const double Tolerance = 1e-5;

    private Node? linked;
    private int linkedLife;
    private double time;
    private int round, run;
    private bool isForwards = true, hasBegun, hasStart, isDone;

    protected TweenCore() => Calls = new TweenCallList(this);

    public TweenCallList Calls { get; }
    public int Life { get; private set; }

    public virtual float Delay
    {
        get => delay;
        set => delay = MathF.Max(0, value);
    }
    private float delay;

    public float Length { get; set; }
    public float Speed { get; set; } = 1;
    public int Rounds { get; set; } = 1;
    public Loop Loop { get; set; }
    public Ease Ease { get; set; }
    public Curve? Curve { get; set; }
    public TweenClock Clock { get; private set; }
    public bool IsKept { get; set; }
    public object? Id { get; set; }

    /// <summary>What it changes: a key like the id.</summary>
    public object? Target { get; set; }

    /// <summary>On one list while it is active; part of a sequence has none.</summary>
    public TweenList? List { get; set; }
    public int Slot { get; set; }

    /// <summary>The frame in which it joined its list: time counts from there.</summary>
    public long Since { get; set; }

    public bool IsPlaying => List is { IsRunning: true };
    public float Elapsed => (float)Math.Clamp(time - Delay, 0, Rounds < 0 ? double.MaxValue : Length * Rounds);

    /// <summary>Seconds from start to end as others see them.</summary>
    public double Total => (Delay + (double)Length * Rounds) / Speed;

    /// <summary>The linked node has gone, or what the tween changes.</summary>
    public bool IsOrphan => linked is not null && (linked.IsGone || linkedLife >= 0 && linked.Life != linkedLife) || Target is not null && !Target.Exists();

    /// <summary>To a key: its id, or what it changes. Texts compare by content, all else by identity.</summary>
    public bool Answers(object key) => ReferenceEquals(Id, key) || ReferenceEquals(Target, key) || key is string text && Id is string own && own == text;

    public void Link(Node node, bool toLife) => (linked, linkedLife) = (node, toLife ? node.Life : -1);

    public void SetClock(TweenClock clock)
    {
        Clock = clock;
        if (IsPlaying)
            Tweens.Run(this);
    }

    public void Step(float seconds) => GoTo(time + (isForwards ? seconds : -seconds) * Speed, TweenCalls.All);

    /// <summary>To a moment since the start, delay included.</summary>
    public void GoTo(double moment, TweenCalls calls)
    {
        time = moment;
        var inside = time - Delay;
        if (inside < -Tolerance && !hasBegun && isForwards)
            return;
        if (inside <= 0 && !isForwards)
        {
            Rewind();
            return;
        }
        var thisRun = run;
        if (!hasBegun)
        {
            hasBegun = true;
            if (!hasStart)
                ReadStart();
            hasStart = true;
            Call(TweenMoment.Begin, calls);
            if (run != thisRun)
                return;
        }
        var over = RoundsOver(inside);
        round = Math.Min(round, over);
        while (round < over)
        {
            Show(1, calls);
            if (run == thisRun)
                Call(TweenMoment.Step, calls);
            if (run == thisRun)
                Call(TweenMoment.Due, calls);
            if (run == thisRun)
                Call(TweenMoment.Loop, calls);
            if (run != thisRun)
                return;
            round++;
            if (round != Rounds)
                StartRound(round);
        }
        if (round == Rounds)
        {
            if (!isDone)
                Finish(calls);
            return;
        }
        if (Length <= 0)
            return;
        Show((float)Math.Clamp((inside - (double)round * Length) / Length, 0, 1), calls);
        if (run == thisRun)
            Call(TweenMoment.Step, calls);
    }

    /// <summary>As part of a sequence. Once told, its end is not told again when the sequence's ease swings.</summary>
    public void GoOn(double moment, TweenCalls calls)
    {
        var end = Delay + (double)Length * Rounds;
        if (!isDone || time < end)
            GoTo(Math.Min(moment, end), calls);
    }

    /// <summary>As part of a sequence that runs backwards, silently.</summary>
    public void GoBack(double moment)
    {
        if (moment <= 0)
            Reset();
        else if (hasBegun)
            GoTo(Math.Min(moment, Delay + (double)Length * Rounds), TweenCalls.None);
    }

    public void Kill()
    {
        if (IsPart)
            return;
        List?.Remove(this);
        Retire();
    }

    public void Complete(TweenCalls calls)
    {
        if (IsPart || isDone || Rounds < 0)
            return;
        isForwards = true;
        GoTo(Delay + (double)Length * Rounds, calls);
    }

    public void Pause()
    {
        if (IsPlaying)
            Tweens.Rest(this);
    }

    public void Resume()
    {
        if (!IsPart && !isDone && !IsPlaying)
            Tweens.Run(this);
    }

    public void Restart(bool withDelay)
    {
        if (IsPart)
            return;
        Reset();
        if (!withDelay)
            time = Delay;
        Tweens.Run(this);
    }

    public void Rewind()
    {
        if (IsPart)
            return;
        Reset();
        Tweens.Rest(this);
    }

    public void Play(bool forwards)
    {
        if (IsPart || forwards && isDone || !forwards && !hasBegun)
            return;
        if (isDone)
            time = Delay + (double)Length * Rounds;
        (isForwards, isDone) = (forwards, false);
        if (!IsPlaying)
            Tweens.Run(this);
    }

    /// <summary>The next run reads its start value anew.</summary>
    public virtual void ForgetStart() => hasStart = false;

    public IChangeable<T> Changeable<T>() where T : struct =>
        this as IChangeable<T> ?? throw new InvalidOperationException($"{this} does not change a {typeof(T).Name}.");

    /// <summary>Joins a sequence, which runs it from now on.</summary>
    public void BecomePart()
    {
        if (Rounds < 0)
            throw new InvalidOperationException($"{this} never ends, so it cannot stand in a sequence.");
        List?.Remove(this);
        IsPart = true;
    }

    private bool IsPart { get; set; }

    /// <summary>Back to the beginning, with the start value shown again if there was one.</summary>
    public void Reset()
    {
        run++;
        if (hasStart && hasBegun)
            ShowStart();
        (time, round, isForwards, hasBegun, isDone) = (0, 0, true, false, false);
    }

    /// <summary>The handles die now. The core serves again from the next frame on, when nobody stands in its midst any more.</summary>
    public virtual void Retire()
    {
        Life++;
        run++;
        Tweens.Retire(this);
    }

    /// <summary>Forgets everything, for the next life.</summary>
    public virtual void Recycle()
    {
        Calls.Recycle();
        (Delay, Length, Speed, Rounds, Loop) = (0, 0, 1, 1, Loop.StartOver);
        (Ease, Curve, Clock, IsKept, Id, Target, linked) = (Ease.Linear, null, TweenClock.Game, false, null, null, null);
        (time, round, isForwards, hasBegun, hasStart, isDone, IsPart) = (0, 0, true, false, false, false, false);
    }

    /// <summary>After the delay: where it starts from.</summary>
    protected virtual void ReadStart() { }

    protected void KnowStart() => hasStart = true;

    /// <summary>Rounds on whose end the present one builds.</summary>
    protected int RoundsBelow => Loop == Loop.GoOn ? round : 0;

    /// <summary>Shows a share of the way, mostly from 0 to 1.</summary>
    protected virtual void Apply(float share, TweenCalls calls) { }

    protected virtual void ShowStart() => Apply(0, TweenCalls.None);

    protected virtual void StartRound(int number) { }

    public override string ToString() => $"a tween of {Target ?? linked ?? Id ?? "nobody"}";

    private int RoundsOver(double inside)
    {
        if (Length <= 0)
            return Rounds < 0 ? round + 1 : Rounds; // an endless one of no length takes one round a frame
        var over = (int)Math.Max(0, (inside + Tolerance) / Length);
        return Rounds < 0 ? over : Math.Min(over, Rounds);
    }

    private void Show(float share, TweenCalls calls)
    {
        if (Loop == Loop.BackAndForth && round % 2 == 1)
            share = 1 - share;
        share = Ease == Ease.Curve ? Curve!.At(share) : Ease.At(share);
        Apply(share, calls);
    }

    private void Call(TweenMoment moment, TweenCalls calls)
    {
        if (calls != TweenCalls.None)
            Calls.Run(moment);
    }

    private void Finish(TweenCalls calls)
    {
        isDone = true;
        if (!IsPart)
            Tweens.Rest(this);
        var thisRun = run;
        Call(TweenMoment.Done, calls);
        if (run == thisRun && !IsPart && !IsKept)
            Kill();
    }
}
