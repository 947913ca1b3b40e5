namespace Game;

/// <summary>Its gunner steps along as it turns.</summary>
public class MachineGunUnit : AngledTower
{
    private const string SHIELD_KEY = "IsShieldActive";

    private static readonly Parameter IsShieldActiveHashKey = SHIELD_KEY, RunHashKey = "IsRunning", AttackHashKey = "Attack";

    /// <summary>Of the gun itself; the unit's own is the gunner's.</summary>
    public Animator? machineGunAnimator;

    /// <summary>The gunner, and where he stands at the gun.</summary>
    public Node? soldierModelTransform;
    public Node transformToPlaceSoldier = null!;

    /// <summary>His chest: it goes on looking at the gun while his legs run aside.</summary>
    public Node soldierRotationController = null!;

    /// <summary>Degrees.</summary>
    public float runLegAngle;

    /// <summary>Degrees that the gun turns in a step without him moving his feet.</summary>
    public float minDeltaRotationForEnableAnimation = 1;

    private float previousEulerY;

    public override void Initialize()
    {
        base.Initialize();
        Animator?.SetBool(IsShieldActiveHashKey, true);
    }

    public override void SetEnemy(BaseUnit? enemy) => SetEnemyInSector(enemy);

    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        base.SetBodyRotation(direction, isInstance);
        if (soldierModelTransform is not null)
            MoveGunner(soldierModelTransform);
    }

    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        base.Fire(targetUnit, direction);
        machineGunAnimator?.SetTrigger(AttackHashKey);
    }

    private void MoveGunner(Node gunner)
    {
        var yaw = RotationTransform!.Angles.Y;
        var turned = Turning.Shortest(previousEulerY, yaw);
        previousEulerY = yaw;
        var isRunning = MathF.Abs(turned) > minDeltaRotationForEnableAnimation;
        Animator?.SetBool(RunHashKey, isRunning);
        var aside = isRunning ? MathF.CopySign(runLegAngle, turned) : 0;
        soldierRotationController.LocalAngles = new Vector3(0, aside, 0);
        gunner.SetPose(transformToPlaceSoldier.Position, transformToPlaceSoldier.Rotation * Turning.FromYaw(-aside));
    }
}
