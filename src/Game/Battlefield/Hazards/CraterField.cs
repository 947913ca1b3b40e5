namespace Game;

/// <summary>Smokes for a while and then erupts: whoever stands there is thrown up and burns.</summary>
public sealed class CraterField : Component, IFrameStep, ITouched
{
    private enum CraterState { None, Wait, WaitParticle, Active }

    /// <summary>Seconds of rest, drawn once.</summary>
    public MinMaxValue randomInterval = new(1, 5);

    /// <summary>It erupts again and again.</summary>
    public bool isLooping;

    /// <summary>After its rest it sleeps on until somebody comes.</summary>
    public bool waitsForSomebody;

    /// <summary>Seconds: of an eruption, of one throw, and from the first smoke to the eruption.</summary>
    public float burstDuration = 1.5f, punchDuration = 0.5f, particlesLag = 2.5f;

    /// <summary>From the ground at 0 to the top of a throw at 1.</summary>
    public Curve punchCurve = Curve.Line();

    /// <summary>The warning, and what comes after it.</summary>
    public required EffectHandler craterEffectHandler;
    public required DamageOverTimeZone damageOverTimeZone;

    private readonly Occupants<PunchedUnit> punchedUnits = new();
    private CraterState craterState = CraterState.Wait;
    private float particleEffectInterval, time;

    /// <summary>It erupts.</summary>
    public event Action<CraterField>? OnErupted;

    public int StandingCount => punchedUnits.All.Count;

    public void PunchAllUnits()
    {
        var standing = punchedUnits.All;
        for (var i = standing.Count - 1; i >= 0; i--)
            PunchUnit(standing[i]);
    }

    /// <summary>Up, and down again.</summary>
    public void PunchUnit(PunchedUnit unit)
    {
        var punchable = unit.Punchable;
        if (punchable.ClimbState != ClimbState.None)
            return;
        punchable.ClimbState = ClimbState.Climbing;
        Tweens.Value(punchable, punchable.Position.Y, punchable.PunchForce, punchDuration, static (thrown, height) => thrown.Climb(height))
            .SetEase(punchCurve).SetClock(TweenClock.Physics).LinkTo(unit.Node).OnDone(punchable, static thrown =>
            {
                thrown.Climb(0);
                thrown.ClimbState = ClimbState.None;
            });
    }

    void IFrameStep.FrameStep()
    {
        time += Clock.FrameSeconds;
        switch (craterState)
        {
            case CraterState.Wait when time >= particleEffectInterval && (!waitsForSomebody || StandingCount > 0):
                craterEffectHandler.PlayEffectWithoutDestroy();
                Enter(CraterState.WaitParticle);
                break;
            case CraterState.WaitParticle when time >= particlesLag:
                damageOverTimeZone.IsOn = true;
                Enter(CraterState.Active);
                PunchAllUnits();
                OnErupted?.Invoke(this);
                break;
            case CraterState.Active when time >= burstDuration:
                damageOverTimeZone.IsOn = false;
                Enter(isLooping ? CraterState.Wait : CraterState.None);
                break;
        }
    }

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<IPunchable>() is not { IsReadyToPunch: true } punchable)
            return;
        var unit = new PunchedUnit(punchable, other.Node);
        if (punchedUnits.Enter(other, unit) && craterState == CraterState.Active)
            PunchUnit(unit);
    }

    void ITouched.Left(Collider own, Collider other) => punchedUnits.Leave(other);

    protected override void Wake()
    {
        particleEffectInterval = randomInterval.RandomValue();
        damageOverTimeZone.IsOn = false;
    }

    protected override void Disable() => punchedUnits.Clear();

    private void Enter(CraterState state) => (craterState, time) = (state, 0);

    /// <summary>Somebody who stands on it.</summary>
    public readonly record struct PunchedUnit(IPunchable Punchable, Node Node);
}
