using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Game;

/// <summary>Whom it may attack, and whom of them it chooses.</summary>
public partial class Enemy
{
    /// <summary>Half as often as those who fight for the player: there are hundreds of enemies, and nobody sees by how little they are late.</summary>
    private const float SecondsBetweenLooks = 2 * CharacterActivator.LookInterval;

    public EnemyActivator enemyActivator = null!;

    /// <summary>Degrees to either side in which it sees.</summary>
    public MinMaxValue minMaxAngleForBodyRotation = new(-70, 70);

    /// <summary>Stands still while the player's base is among its targets.</summary>
    public bool isNeedStopWhenAttackBase = true;

    /// <summary>In the order in which they came into sight.</summary>
    private readonly List<BaseUnit> charactersToAttack = new(EnemyActivator.UsualInReach);

    /// <summary>Chosen anew after each look around, and as soon as it is lost.</summary>
    private BaseUnit? closestUnit;

    /// <summary>Whoever comes near is looked at right away.</summary>
    private float untilLook;

    /// <summary>Of the widest angles at which it sees.</summary>
    private float leastCosineToLeft, leastCosineToRight;

    /// <summary>It stands before the player's base.</summary>
    private InGameBase? baseToAttack;

    public override CharacterActivator AttackActivator => enemyActivator;
    public override List<BaseUnit> VisibleEnemies => enemyActivator.VisibleEnemies;
    public override BaseUnit? TargetUnit => closestUnit;
    public List<BaseUnit> CharactersToAttack => charactersToAttack;
    protected bool IsBeforeBase => baseToAttack.Exists();

    /// <summary>The nearest target in front of it.</summary>
    public BaseUnit? ClosestUnit
    {
        get
        {
            if (closestUnit is not null || !IsShooting)
                return closestUnit;
            if (charactersToAttack.Count == 0)
                isInFight = false;
            else
                closestUnit = FindClosest();
            return closestUnit;
        }
        set => closestUnit = value;
    }

    /// <summary>The world's origin when there is none.</summary>
    public Vector3 ClosestUnitPosition => ClosestUnit?.Position ?? Vector3.Zero;

    public void LookSoon() => untilLook = 0;

    /// <summary>At each look in which the unit is in sight.</summary>
    public void See(BaseUnit unit)
    {
        if (!charactersToAttack.Holds(unit))
            Activate(unit);
    }

    /// <summary>The unit has come into sight.</summary>
    public override void Activate(BaseUnit characterToAttack)
    {
        if (!isAlive)
            return;
        base.Activate(characterToAttack);
        closestUnit = null;
        charactersToAttack.Add(characterToAttack);
        if (isNeedStopWhenAttackBase && characterToAttack is InGameBase playersBase)
        {
            baseToAttack = playersBase;
            canMove = false;
            SetMovementAnimation(0);
        }
        foreach (var component in enemyComponents)
            component.Activate(characterToAttack);
    }

    public override void Deactivate(BaseUnit characterToAttack)
    {
        if (!charactersToAttack.Holds(characterToAttack))
            return;
        charactersToAttack.Remove(characterToAttack);
        closestUnit = null;
        if (isNeedStopWhenAttackBase && characterToAttack is InGameBase)
        {
            baseToAttack = null;
            canMove = true;
        }
        if (charactersToAttack.Count > 0)
            return;
        SetFight(false);
        ResetAfterFight();
    }

    private void LookAround()
    {
        untilLook -= Clock.FrameSeconds;
        if (untilLook > 0)
            return;
        untilLook = SecondsBetweenLooks;
        enemyActivator.Look();
        closestUnit = null;
        if (charactersToAttack.Count > 0)
            PutOffHealing();
    }

    private void OpenEyes()
    {
        leastCosineToLeft = LeastCosine(minMaxAngleForBodyRotation.maxValue);
        leastCosineToRight = LeastCosine(-minMaxAngleForBodyRotation.minValue);

        static float LeastCosine(float degrees) => MathF.Cos(float.DegreesToRadians(degrees)) - 1e-5f; // the bound itself is in view
    }

    protected void ForgetTargets()
    {
        charactersToAttack.Clear();
        closestUnit = baseToAttack = null;
    }

    private BaseUnit? FindClosest()
    {
        var (closest, best) = ((BaseUnit?)null, float.MaxValue);
        var (position, forward) = (Position, Forward);
        foreach (var unit in CollectionsMarshal.AsSpan(charactersToAttack))
        {
            if (!IsTarget(unit))
                continue;
            var way = unit.Position - position;
            var distance = way.LengthSquared();
            if (distance < best && IsInView(way, forward))
                (closest, best) = (unit, distance);
        }
        return closest;
    }

    /// <summary>Whoever falls or hides between two looks is let go at once.</summary>
    private static bool IsTarget([NotNullWhen(true)] BaseUnit? unit) => unit.Exists() && unit is { IsAlive: true, CanShoot: true };

    private bool IsAnybodyInView()
    {
        if (charactersToAttack.Count == 0)
            return false;
        var (position, forward) = (Position, Forward);
        foreach (var unit in charactersToAttack)
        {
            if (IsTarget(unit) && IsInView(unit.Position - position, forward))
                return true;
        }
        return false;
    }

    /// <summary>As an angle from the way to its forward, which is positive for whoever stands to the left. Ahead is always in view.</summary>
    private bool IsInView(Vector3 way, Vector3 forward)
    {
        var isLeft = way.Z * forward.X - way.X * forward.Z >= 0;
        return Vector3.Dot(way, forward) >= way.Length() * (isLeft ? leastCosineToLeft : leastCosineToRight);
    }
}
