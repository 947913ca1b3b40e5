namespace Engine;

/// <summary>What runs behind a <see cref="Tween"/>. Cores are used again and again, and each use is a life of its own.</summary>
internal abstract partial class TweenCore
{
    /// <summary>Keeps sums of fractions from ending a frame late.</summary>
    protected const double Tolerance = 1e-5;

    private Node? linked;
    private int linkedLife;
    private double time;
    private int round;
    private bool isForwards = true, hasBegun, hasStart, isDone;

    protected TweenCore() => Calls = new TweenCallList(this);

    public TweenCallList Calls { get; }
    public int Life { get; private set; }

    public float Delay { get; private set; }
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

    private bool IsPart { get; set; }

    /// <summary>Counts up with each restart, rewind and kill, so that whoever called somebody knows whether to go on.</summary>
    protected int Run { get; private set; }

    public bool IsPlaying => List is { IsRunning: true };
    public float Elapsed => (float)Math.Clamp(time - Delay, 0, Rounds < 0 ? double.MaxValue : Length * Rounds);

    /// <summary>Seconds from start to end as others see them.</summary>
    public double Total => (Delay + (double)Length * Rounds) / Speed;

    /// <summary>The linked node has gone, or what the tween changes.</summary>
    public bool IsOrphan => linked is not null && (linked.IsGone || linkedLife >= 0 && linked.Life != linkedLife) || Target is not null && !Target.Exists();

    /// <summary>To a key: its id, or what it changes. Texts compare by content, all else by identity.</summary>
    public bool Answers(object key, string? text) =>
        ReferenceEquals(Id, key) || ReferenceEquals(Target, key) || text is not null && Id is string own && own == text;

    public virtual void SetDelay(float seconds) => Delay = MathF.Max(0, seconds);

    public void Link(Node node, bool toLife) => (linked, linkedLife) = (node, toLife ? node.Life : -1);

    public void SetClock(TweenClock clock)
    {
        Clock = clock;
        if (IsPlaying)
            Tweens.Run(this);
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
        isForwards = forwards;
        isDone = false;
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
        if (IsPart)
            throw new InvalidOperationException($"{this} stands in a sequence already.");
        Reset();
        List?.Remove(this);
        IsPart = true;
    }

    /// <summary>Back to the beginning, with the start value shown again if there was one.</summary>
    public void Reset()
    {
        Run++;
        if (hasStart && hasBegun)
            ShowStart();
        time = 0;
        round = 0;
        isForwards = true;
        hasBegun = false;
        isDone = false;
    }

    /// <summary>The handles die now. The core serves again from the next frame on, when nobody stands in its midst any more.</summary>
    public virtual void Retire()
    {
        Life++;
        Run++;
        Tweens.Retire(this);
    }

    /// <summary>Forgets everything, for the next life.</summary>
    public virtual void Recycle()
    {
        Calls.Recycle();
        Delay = 0;
        Length = 0;
        Speed = 1;
        Rounds = 1;
        Loop = Loop.StartOver;
        Ease = Ease.Linear;
        Curve = null;
        Clock = TweenClock.Game;
        IsKept = false;
        Id = null;
        Target = null;
        linked = null;
        time = 0;
        round = 0;
        isForwards = true;
        hasBegun = false;
        hasStart = false;
        isDone = false;
        IsPart = false;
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

    public override string ToString() => $"A tween of {Target ?? linked ?? Id ?? "nobody"}";
}
