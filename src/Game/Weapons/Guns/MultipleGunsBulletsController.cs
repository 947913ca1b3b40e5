namespace Game;

/// <summary>Fires several guns as one, and turns each to the target.</summary>
public sealed class MultipleGunsBulletsController : BaseBulletController, ILateStep
{
    /// <summary>Each aims with its +y.</summary>
    public List<GunBulletController> allControllers = [];

    private GunMounts mounts = null!;

    public override ITemplate<BaseBullet>? CurrentBulletPrefab
    {
        get => allControllers[0].CurrentBulletPrefab;
        set
        {
            foreach (var gun in allControllers)
                gun.CurrentBulletPrefab = value;
        }
    }

    public override int BulletsCount
    {
        get
        {
            var count = 0;
            foreach (var gun in allControllers)
                count += gun.BulletsCount;
            return count;
        }
    }

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        foreach (var gun in allControllers)
            gun.Initialize(character);
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        foreach (var gun in allControllers)
            gun.Fire(targetUnit, direction, bulletDamage, character, bulletRange, isCritical);
        return true;
    }

    public void ForceFire(float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        foreach (var gun in allControllers)
            gun.ForceFire(bulletDamage, character, bulletRange, isCritical);
    }

    public void StopAttack()
    {
        foreach (var gun in allControllers)
            gun.StopAttack();
    }

    public void ForceStopAttack()
    {
        foreach (var gun in allControllers)
            gun.ForceStopAttack();
    }

    void ILateStep.LateStep()
    {
        if (connectedCharacter is not { } character)
            return;
        var target = character.TargetUnit;
        if (character.IsInFight && target.Exists())
            mounts.AimAt(character.GetCenterPositionForUnit(target));
        else
            mounts.TurnBack(character.BodyRotationSpeed * Clock.FrameSeconds);
        if (target is null && allControllers[0].IsInAttack)
            StopAttack();
    }

    protected override void Wake() => mounts = new GunMounts(allControllers);
}
