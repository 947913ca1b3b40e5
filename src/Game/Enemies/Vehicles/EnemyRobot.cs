namespace Game;

/// <summary>Carries several guns that aim and fire together.</summary>
public sealed class EnemyRobot : EnemyVehicle, ILateStep
{
    /// <summary>Besides its own weapon. They aim with their up.</summary>
    public List<GunBulletController> allControllers = [];

    private GunMounts mounts = null!;

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        UnitDataBehaviour?.MainMesh?.Node.IsOn = true;
    }

    void ILateStep.LateStep()
    {
        var target = IsInFight ? ClosestUnit : null;
        if (target is not null)
            mounts.AimAt(GetCenterPositionForUnit(target));
        else
            mounts.TurnBack(bodyRotationSpeed * Clock.FrameSeconds);
        if (target is not null || allControllers is [] or [{ IsInAttack: false }, ..] || ClosestUnit is not null)
            return;
        foreach (var controller in allControllers)
            controller.StopAttack();
    }

    protected override void Wake()
    {
        base.Wake();
        mounts = new GunMounts(allControllers);
    }

    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        base.Fire(targetUnit, direction);
        foreach (var controller in allControllers)
        {
            var damage = GetDamage(out var isCritical);
            controller.Fire(targetUnit, controller.Node.Forward, damage, this, bulletRange, isCritical);
        }
    }
}
