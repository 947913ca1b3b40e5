namespace Content;

public static partial class Vehicles
{
    /// <summary>Slides through every curve, and is faster than all others.</summary>
    public static readonly Template<MotorcycleVehicleActivator> Snowmobile = new("Vehicles/SnowmobilePlace", static () =>
    {
        var ride = new Coach(TransportFigures.Snowmobile, 1.7f, 0.8f);
        var figure = SoldierKinds.Soldier.Figures.In(LevelManager.Weather);
        var driver = ride.Rider(new Vector3(0, 0.34f, -0.12f), HumanMoves.Steering);
        var gunner = ride.Rider(new Vector3(0, 0.42f, -0.66f), HumanMoves.Sitting(figure));
        var gun = ride.Riders[1];
        var snowmobile = new MotorcycleUnit
        {
            vehicleKey = "snow_mobile", canBreakObjectsOnCollision = true, damageOnCollision = 250, grip = 0.2f, vehicleSpeed = 8700,
            healthSettings = HealthOf(600), fireRate = 5, bulletDamage = 16, bulletRange = 13, criticalChance = 0.05f, criticalDamageCoefficient = 2,
            rotationSpeed = 6, bodyRotationSpeed = 14,
            vehicleSoldier = driver, additionalRagdolls = { gunner }, soldierDieForce = new Vector3(0, 160, 120),
            forwardWheels = [ride.Wheel(TransportFigures.Gun, TransportFigures.Skis)],
            maxWheelAngle = 28, bodyAngleToMaxWheelRotation = 30, wheelRotationSpeed = 10,
        };
        ride.Track(0, -0.7f, 0.44f);
        ride.Tracks(0.5f, 0.3f, 0.14f);
        var place = new MotorcycleVehicleActivator
        {
            soldiersTransforms = ride.Seats, scaleSoldiersAnimationInfo = new TweenAnimationInfo(0.35f, 0) { curve = Springs.Overshoot },
        };
        var muzzle = Chassis.Arm(gun.Muzzle, new BulletController { bulletPrefab = SquadShots.HeavyBullet }, MuzzleEffects.Minigun);
        return Parking.Of(place, VehicleType.SnowMobile, ride,
            ride.Build(snowmobile, gun.Spine, muzzle, MachineSounds.Motorcycle, new CapsuleCollider(0.85f, 1.8f), sight: 9, fuelSeconds: 40), 0.6f, 1.1f);
    });
}
