namespace Game;

/// <summary>Now and then it spins round and fires in every direction.</summary>
public sealed class EnemySpinningRobot : Enemy
{
    /// <summary>From 0 to 1.</summary>
    public float specialAttackChance;
    public TweenAnimationInfo specialAttackRotateAnimation = new();
    public float attacksPerSpin, spinsCount, specialAttackBulletDamage;
    public ITemplate<Bullet>? specialAttackBulletPrefab;

    private MultipleGunsBulletsController? multipleGunsBulletsController;
    private ITemplate<BaseBullet>? defaultBullet;
    private Tween spin;
    private Vector3 anglesBefore;
    private float nextShot;

    public override void Initialize()
    {
        base.Initialize();
        spin.Kill();
        multipleGunsBulletsController = BulletController as MultipleGunsBulletsController;
        defaultBullet ??= BulletController?.CurrentBulletPrefab;
    }

    /// <summary>A shot that still waits for the body to turn is no new attack.</summary>
    public override void Attack(BaseUnit characterToAttack)
    {
        if (spin.IsPlaying)
            return;
        if (CharacterToShoot is not null || Dice.Game.Between(0f, 1f) > specialAttackChance)
            base.Attack(characterToAttack);
        else
            Spin();
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        spin.Kill();
        multipleGunsBulletsController?.StopAttack();
        BulletController?.CurrentBulletPrefab = defaultBullet;
    }

    private void Spin()
    {
        shouldShoot = canMove = canRotateBody = false;
        StopMoveAnimation();
        Damage = GrownDamage(specialAttackBulletDamage);
        if (specialAttackBulletPrefab is not null)
            multipleGunsBulletsController?.SetBullet(specialAttackBulletPrefab);
        anglesBefore = RotationTransform!.LocalAngles;
        nextShot = 1 / (attacksPerSpin * spinsCount);
        spin = specialAttackRotateAnimation.Setup(
            Tweens.Value(this, 0f, 1f, specialAttackRotateAnimation.Duration, static (robot, share) => robot.Turn(share)), Node)
            .OnDone(this, static robot => robot.FinishSpin());
    }

    private void Turn(float share)
    {
        if (!isAlive)
            return;
        RotationTransform!.LocalAngles = anglesBefore + new Vector3(0, Math.Clamp(share, 0, 1) * spinsCount * 360, 0);
        if (share < nextShot)
            return;
        nextShot += 1 / (attacksPerSpin * spinsCount);
        var damage = GetDamage(out var isCritical);
        multipleGunsBulletsController?.ForceFire(damage, this, bulletRange, isCritical);
    }

    private void FinishSpin()
    {
        if (!isAlive)
            return;
        canMove = !IsBeforeBase;
        canRotateBody = shouldShoot = true;
        RotationTransform!.LocalAngles = anglesBefore;
        Damage = GrownDamage(bulletDamage);
        if (defaultBullet is not null)
            multipleGunsBulletsController?.SetBullet(defaultBullet);
        multipleGunsBulletsController?.ForceStopAttack();
    }
}
