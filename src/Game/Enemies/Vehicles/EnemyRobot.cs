namespace Game;

/// <summary>Carries several guns that aim and fire together.</summary>
public sealed class EnemyRobot : EnemyVehicle, ILateStep
{
    /// <summary>Besides its own weapon. They aim with their up.</summary>
    public List<GunBulletController> allControllers = [];

    private (Vector3 Position, Quaternion Rotation)[] rests = [];

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        UnitDataBehaviour?.MainMesh?.Node.IsOn = true;
    }

    void ILateStep.LateStep()
    {
        var target = IsInFight ? ClosestUnit : null;
        for (var i = 0; i < allControllers.Count; i++)
        {
            var gun = allControllers[i].Node;
            if (target is not null)
                gun.Rotation = UpTowards(GetCenterPositionForUnit(target) - gun.Position);
            else
                GoToRest(gun, rests[i]);
        }
        if (target is not null || allControllers is [] or [{ IsInAttack: false }, ..] || ClosestUnit is not null)
            return;
        foreach (var controller in allControllers)
            controller.StopAttack();
    }

    protected override void Wake()
    {
        base.Wake();
        rests = [.. allControllers.Select(static controller => (controller.Node.LocalPosition, controller.Node.LocalRotation))];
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

    private void GoToRest(Node gun, in (Vector3 Position, Quaternion Rotation) rest)
    {
        var share = Math.Clamp(bodyRotationSpeed * Clock.FrameSeconds, 0, 1);
        if (gun.LocalRotation != rest.Rotation)
            gun.LocalRotation = Quaternion.Slerp(gun.LocalRotation, rest.Rotation, share);
        if (gun.LocalPosition != rest.Position)
            gun.LocalPosition = Vector3.Lerp(gun.LocalPosition, rest.Position, share);
    }

    /// <summary>The shortest turn from the world's up.</summary>
    private static Quaternion UpTowards(Vector3 direction)
    {
        var way = direction.ToDirection();
        var axis = Vector3.Cross(Vector3.UnitY, way);
        return Quaternion.Normalize(new Quaternion(axis, 1 + way.Y));
    }
}
