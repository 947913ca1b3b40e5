namespace Game;

/// <summary>A gun that flies over its tower.</summary>
public class DroneGunUnit : AngledTower
{
    private const string TAKE_OFF = "TakeOff";

    private static readonly Parameter TakeOff = TAKE_OFF;

    /// <summary>Pitches the gun, whose barrel lies along −x.</summary>
    public required Node gunTransform;

    /// <summary>Degrees a second.</summary>
    public float droneRotatePropellersSpeed;

    /// <summary>From a level on. It needs an entry for 0.</summary>
    public Dictionary<int, DronePropeller> dronePropellersByUpgrades = [];

    private DronePropeller currentDronePropeller;

    public override void Initialize()
    {
        base.Initialize();
        Animator?.SetTrigger(TakeOff);
        currentDronePropeller = dronePropellersByUpgrades[0];
    }

    public override void FrameStep()
    {
        base.FrameStep();
        currentDronePropeller.AddYAngle(droneRotatePropellersSpeed * Clock.FrameSeconds);
    }

    public override void ChangeUpgradeLevel(int upgradeLevel)
    {
        base.ChangeUpgradeLevel(upgradeLevel);
        if (dronePropellersByUpgrades.TryGetValue(upgradeLevel, out var propeller))
            currentDronePropeller = propeller;
    }

    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        base.SetBodyRotation(direction, isInstance);
        if (!IsInFight || enemy is null || BulletController is not { } gun)
            return;
        var way = (gun.Node.Position - GetCenterPositionForUnit(enemy)).ToDirection();
        gunTransform.Angles = gunTransform.Angles with { Z = float.RadiansToDegrees(MathF.Asin(way.Y)) };
    }
}
