namespace Game;

/// <summary>Digs himself in when he is first hit, and comes up farther on. At the player's base he changes his drill for a gun.</summary>
public sealed class EnemyMiner : Enemy
{
    private static readonly Parameter digIn = "DigIn", digOut = "DigOut";

    /// <summary>What he carries at first. His <see cref="BaseCharacter.weapon"/> comes out later.</summary>
    public Gun drill = null!;

    /// <summary>Times his speed, below the ground.</summary>
    public float buriedSpeedMultiplayer = 1;

    /// <summary>So close to the end of his route he stays above.</summary>
    public int movePointsFromEndToNotDigIn = 2;

    /// <summary>The share of his route that he goes below the ground.</summary>
    public MinMaxValue minMaxPathAdditionalFactor = new();

    /// <summary>The earth that he throws up on his way, and where he goes in and out.</summary>
    public EffectHandler? digTrail, digVfx;
    public TweenAnimationInfo showGunAnimation = new();

    /// <summary>With the gun.</summary>
    public AnimatorOverrider? animatorOverrider;

    private bool wasDamageTaken, wasDrillDropped, isStartedMovingUnderground, isInBaseRange;
    private int digOutPointIndex;

    /// <summary>A trap finds nobody in a hole.</summary>
    public override bool ShouldIgnoreWebTrap => !canMove;

    public override void Initialize()
    {
        base.Initialize();
        drill.Initialize();
        wasDamageTaken = wasDrillDropped = isStartedMovingUnderground = isInBaseRange = shouldShoot = false;
        MakeInvulnerable(false);
        animatorOverrider?.ReplaceAnimations(false);
        weapon?.Node.LocalScale = Vector3.Zero;
    }

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        weapon?.Node.LocalScale = Vector3.Zero; // he has been given it back
    }

    public override void Hit(BaseUnit? owner, float damage, bool isCritical)
    {
        var isFelt = CanShoot;
        base.Hit(owner, damage, isCritical);
        if (!isFelt || wasDamageTaken || !isAlive)
            return;
        wasDamageTaken = true;
        if (MoveInfo is { } route && route.currentPointIndex < route.points.Count - movePointsFromEndToNotDigIn)
            DigIn(route);
    }

    public override void Activate(BaseUnit characterToAttack)
    {
        base.Activate(characterToAttack);
        if (wasDrillDropped || !isAlive || characterToAttack is not InGameBase)
            return;
        isInBaseRange = true;
        DropDrillAndTakeGun();
        if (isStartedMovingUnderground)
            DigOut();
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        DropDrill();
        digTrail?.StopEffect();
        digVfx?.StopEffect();
    }

    /// <summary>At most one way point ahead he surfaces.</summary>
    protected override void CheckFinishPoint()
    {
        base.CheckFinishPoint();
        if (!canMove)
            TryToApplyGravity(-Vector3.UnitY, false, 0); // a blast may have lifted him, and he digs in the ground
        if (isStartedMovingUnderground && MoveInfo!.currentPointIndex > digOutPointIndex)
            DigOut();
    }

    protected override void ModelStartHiding()
    {
        base.ModelStartHiding();
        drill.SetPhysicsEnabled(false);
    }

    protected override void Wake()
    {
        base.Wake();
        if (Animator?.Calls is not { } calls)
            return;
        calls["PlayDigEffect"] = _ => digVfx?.PlayLoopingEffect(true);
        calls["StopDigEffect"] = _ => digVfx?.StopEffect();
        calls["MakeInvulnerable"] = isOn => MakeInvulnerable(isOn != 0);
        calls["StartMoveUnderground"] = _ => StartMoveUnderground();
        calls["OnDigOut"] = _ => OnDigOut();
    }

    private void DigIn(MoveByPointsInfo route)
    {
        TrySetCanMove(false);
        StopMoveAnimation();
        Animator?.SetTrigger(digIn);
        var last = route.points.Count - 1;
        var way = (int)(minMaxPathAdditionalFactor.RandomValue() * last);
        digOutPointIndex = Math.Clamp(Math.Max(0, route.currentPointIndex - 1) + way, route.currentPointIndex, last - 1);
    }

    private void StartMoveUnderground()
    {
        if (isStartedMovingUnderground || !isAlive)
            return;
        isStartedMovingUnderground = true;
        digTrail?.PlayLoopingEffect(true);
        Changes.Give(this, speed: buriedSpeedMultiplayer);
        if (isInBaseRange)
            DigOut();
        else
            canMove = true;
    }

    private void DigOut()
    {
        isStartedMovingUnderground = false;
        Changes.TakeBack(this);
        TrySetCanMove(false);
        Animator?.SetTrigger(digOut);
        digTrail?.StopEffect();
    }

    private void OnDigOut()
    {
        TrySetCanMove(true);
        MakeInvulnerable(false);
    }

    /// <summary>Shots pass over him.</summary>
    private void MakeInvulnerable(bool isOn)
    {
        canShoot = !isOn;
        collider?.IsTrigger = isOn;
    }

    /// <summary>At the base he stands.</summary>
    private void TrySetCanMove(bool value)
    {
        if (!isInBaseRange)
            canMove = value;
    }

    private void DropDrillAndTakeGun()
    {
        DropDrill();
        animatorOverrider?.ReplaceAnimations(true);
        if (weapon is null)
            return;
        weapon.Node.LocalScale = Vector3.Zero;
        showGunAnimation.Setup(weapon.Node.ScaleTo(weapon.StartScale, showGunAnimation.Duration), weapon.Node)
            .OnDone(this, static miner => miner.shouldShoot = miner.isAlive);
    }

    private void DropDrill()
    {
        if (wasDrillDropped)
            return;
        wasDrillDropped = true;
        drill.DropWeapon();
    }
}
