namespace Game;

/// <summary>Has only blows, which reach as far as he stops from somebody, and makes a short charge at whoever stands beside his road.</summary>
public abstract class EnemyBrute : Enemy
{
    /// <summary>Then he gives up, and goes on his way until he has lost sight of everybody.</summary>
    public float chargeSeconds = 3;

    private float charged;

    public override void Initialize()
    {
        base.Initialize();
        charged = 0;
    }

    /// <summary>He does not beat the air.</summary>
    public override void Attack(BaseUnit characterToAttack)
    {
        if (IsInReach(characterToAttack))
            base.Attack(characterToAttack);
    }

    protected override void CheckFinishPoint()
    {
        var target = IsInFight ? ClosestUnit : null;
        isNeedStopOnFight = target is not null && IsInReach(target);
        if (target is null || isNeedStopOnFight)
        {
            charged = 0;
        }
        else if (canMove && isLanded && isAlive && charged < chargeSeconds)
        {
            charged += Clock.PhysicsStep;
            CheckMovement();
            return;
        }
        base.CheckFinishPoint();
    }

    private bool IsInReach(BaseUnit unit) =>
        ((unit.Position - Position) with { Y = 0 }).Length() < minDistanceToStop + (unit.UnitDataBehaviour?.UnitSize ?? 0);
}
