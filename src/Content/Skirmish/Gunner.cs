namespace Content;

/// <summary>Looks for the nearest foe in sight, turns the gun to him and fires.</summary>
internal sealed class Gunner : Component, IPhysicsStep
{
    private const float LookSeconds = 0.2f, DegreesPerSecond = 360, AlmostThere = 0.985f, MostAstray = 7;

    private static readonly Vector3 eyes = new(0, 1.3f, 0);
    private static readonly Parameter attack = "Attack", fighting = "IsInFight";

    private float untilLook, untilShot;

    public required Combatant Self { get; init; }
    public required Animator Animator { get; init; }

    /// <summary>Turns with the gun.</summary>
    public required Node Pivot { get; init; }
    public required Node Muzzle { get; init; }

    /// <summary>How the pivot is turned when the gun looks along +z.</summary>
    public Quaternion Hold { get; init; } = Quaternion.Identity;

    public required Template<FlyingShot> Shot { get; init; }
    public required Template<EffectHandler> Flash { get; init; }
    public required float Reach { get; init; }
    public required float Damage { get; init; }
    public required float ReloadSeconds { get; init; }

    public Combatant? Foe { get; private set; }

    protected override void Enable()
    {
        Foe = null;
        (untilLook, untilShot) = (Dice.Game.Share() * LookSeconds, Dice.Game.Share() * ReloadSeconds);
    }

    void IPhysicsStep.PhysicsStep()
    {
        if (!Self.IsStanding)
            return;
        untilShot -= Clock.PhysicsStep;
        untilLook -= Clock.PhysicsStep;
        if (untilLook <= 0 || Foe is { IsStanding: false })
            Look();
        if (Foe is null)
            return;
        var way = Vector3.Normalize((Foe.Node.Position - Node.Position) with { Y = 0 });
        Pivot.Rotation = Turning.Step(Pivot.Rotation, Turning.Towards(way) * Hold, DegreesPerSecond * Clock.PhysicsStep);
        if (untilShot <= 0 && Vector3.Dot(way, Muzzle.Forward) > AlmostThere)
            Fire(Vector3.Normalize(Foe.Node.Position + eyes - Muzzle.Position));
    }

    private void Look()
    {
        untilLook = LookSeconds;
        Foe = Self.Nearest(Reach);
        if (Foe is not null && !Physics.IsFree(Node.Position + eyes, Foe.Node.Position + eyes, LayerMask.Sight))
            Foe = null;
        Animator.SetBool(fighting, Foe is not null);
    }

    private void Fire(Vector3 way)
    {
        untilShot = ReloadSeconds;
        Animator.SetTrigger(attack);
        var astray = Turning.FromYaw(Dice.Game.Between(-MostAstray, MostAstray));
        Pool.Take(Shot, Muzzle.Position, Turning.Towards(way) * astray).Fly(Damage, Reach);
        Glimpse.Of(Flash, Muzzle.Position, Muzzle.Rotation);
    }
}
