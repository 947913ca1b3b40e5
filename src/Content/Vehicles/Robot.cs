namespace Content;

public static partial class Vehicles
{
    /// <summary>Metres between its two guns.</summary>
    private const float Hands = 1.9f;

    /// <summary>The ground shakes when it runs. Whoever steers it looks out of its head.</summary>
    public static readonly Template<WithSoldierVehicleActivator> Robot = new("Vehicles/RobotPlace", static () =>
    {
        var figure = RobotFigures.Vehicle;
        var ride = new Coach(figure, 3.4f, 1.1f);
        var size = figure.Skeleton.Size;
        var waist = Human.Waist * figure.Skeleton.Size;
        var turret = ride.SideTurret(Human.Torso, waist);
        var muzzle = new Node("Muzzle") { LocalPosition = figure.Muzzle - waist };
        turret.Children[0].Children.Add(muzzle);
        var guns = SoldierKinds.Arms(muzzle, Hands);
        guns.meetAtTarget = true;
        Chassis.Arm(muzzle, guns, MuzzleEffects.TwinCannon);
        var robot = new RobotUnit
        {
            vehicleKey = "robot", canBreakObjectsOnCollision = true, damageOnCollision = 400, grip = 0.3f, vehicleSpeed = 6600,
            healthSettings = HealthOf(1200), fireRate = 3, bulletDamage = 45, bulletRange = 14, criticalChance = 0.05f, criticalDamageCoefficient = 2,
            rotationSpeed = 7, bodyRotationSpeed = 10,
            isNeedRotateByXAxis = true, checkYPositionForRange = true, barrelHeight = muzzle.LocalPosition.Y, // it bends down to whoever is smaller
            velocityThresholdToEnableCameraShake = 2, shakeCameraTime = 0.1f, shakeCameraAmplitude = 0.35f,
        };
        var head = ride.Place(new Vector3(0, 1.02f, 0) * size);
        head.Components.Add(new Joint { Bone = Human.Head, Mode = JointMode.FollowsBone });
        ride.Rider(new Vector3(0, -0.45f, 0), SoldierKinds.Soldier.Figures.In(LevelManager.Weather).Moves, head);
        var place = new WithSoldierVehicleActivator
        {
            vehicleSoldiers = ride.Seats,
            showSoldierAmplitude = 0.8f, showSoldierTime = 0.4f, shouldDisableGunOnStart = false,
        };
        var node = ride.Build(robot, turret, muzzle, MachineSounds.Tank, new CapsuleCollider(1, 3.2f), sight: 10, fuelSeconds: 45);
        robot.playerActivator!.MinRadius = 1.6f; // whoever is nearer stands under its guns, and is trampled
        return Parking.Of(place, VehicleType.Robot, ride, node, 0.9f, 0.9f);
    });
}
