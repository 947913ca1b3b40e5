namespace Game;

/// <summary>
/// Fights for the player: is given its target, turns its chest and its weapon to it, and shoots in its own rhythm.
/// </summary>
public abstract class BaseDefender : BaseCharacter, IPlayerActivatable, IPhysicsStep
{
    protected const float BODY_ROTATION_ANGLE = 90;

    /// <summary>For those who stand in the level from the beginning.</summary>
    public bool isInitializeOnStart;

    /// <summary>Out of a fight the chest turns back to where the legs point.</summary>
    public bool isNeedReturnBodyAfterFight = true;

    /// <summary>Can be hurt whatever <see cref="BaseUnit.isDamagable"/> says.</summary>
    public bool isNeedOverrideIsDamageable;

    protected BaseUnit? enemy;

    /// <summary>Moves away from its target, and faces it.</summary>
    protected bool isBackward;

    public BaseUnit? Enemy => enemy;
    public override BaseUnit? TargetUnit => enemy;
    public override bool IsDamageable => isNeedOverrideIsDamageable || isDamagable;

    /// <summary>Turns to its target. Off, it still shoots when it happens to point there.</summary>
    public bool IsShootingEnabled { get; set; } = true;

    public override bool IsInFight
    {
        get => base.IsInFight;
        set
        {
            var isBeginning = value && !base.IsInFight;
            base.IsInFight = value;
            if (isBeginning && shouldResetRechargeTimerOnEnemyEnter)
                currentFireDelay = 0;
            if (!value)
                LeaveFight();
        }
    }

    /// <summary>The next fight begins with a full wait for the first shot.</summary>
    protected virtual bool IsTimerResetAfterFight => true;

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    public virtual void PhysicsStep()
    {
        if (!isAlive)
            return;
        if (enemy is not null && IsInFight && IsShootingEnabled)
            AimAt(enemy);
        else if (isNeedReturnBodyAfterFight)
            SetBodyRotation(Node.Forward * new Vector3(-1, 1, -1), false);
        if (enemy is not null)
            AttackInRhythm(enemy, Clock.PhysicsStep);
        currentFireDelay += Clock.PhysicsStep;
    }

    public virtual void SetEnemy(BaseUnit? enemy)
    {
        this.enemy = enemy;
        IsInFight = enemy is not null;
    }

    public override void Hit(BaseUnit? owner, float damage, bool isCritical)
    {
        if (PlayerController.Instance.CanPlayerReceiveDamage)
            base.Hit(owner, damage, isCritical);
    }

    public override void SetRotation(Vector3 direction, bool isInstance) => base.SetRotation(isBackward ? -direction : direction, isInstance);

    protected override void Start()
    {
        base.Start();
        if (isInitializeOnStart && !isInitialized)
            Initialize();
    }

    private void AimAt(BaseUnit target)
    {
        var aim = GetCenterPositionForUnit(target);
        SetBodyRotation((GetCenterUnitPosition(Vector3.Zero) - aim) with { Y = 0 }, false);
        TryAimVerticalTo(aim);
    }

    private void LeaveFight()
    {
        isBackward = false;
        if (!IsTimerResetAfterFight)
            return;
        currentFireDelay = 0;
        if (useFirstShotDelay)
            randomizedFireDelay = firstShotDelay;
    }
}
