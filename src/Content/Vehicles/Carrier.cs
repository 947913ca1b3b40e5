namespace Content;

public static partial class Vehicles
{
    /// <summary>Takes everybody along.</summary>
    public static readonly Template<WithSoldierVehicleActivator> Carrier = new("Vehicles/CarrierPlace", static () =>
    {
        var ride = new Coach(TransportFigures.Carrier, 2.1f, 1.4f);
        var turret = ride.Turret(TransportFigures.Gun, TransportFigures.CarrierGun);
        var muzzle = Chassis.Muzzle(turret, new Vector3(0, 0, 1.35f), new BulletController { bulletPrefab = SquadShots.HeavyBullet }, MuzzleEffects.MachineGun);
        var carrier = new WheeledTransportUnit
        {
            vehicleKey = "carrier", canBreakObjectsOnCollision = true, damageOnCollision = 350, grip = 0.75f, vehicleSpeed = 6900,
            healthSettings = HealthOf(1400), fireRate = 5, bulletDamage = 30, bulletRange = 14, criticalChance = 0.05f, criticalDamageCoefficient = 2,
            rotationSpeed = 4, bodyRotationSpeed = 10, isNeedRotateWheels = false,
            isNeedRotateByXAxis = true, aimRotateAxis = Vector3.UnitX, checkYPositionForRange = true,
        };
        ride.Rider(new Vector3(0, -0.8f, -0.75f), SoldierKinds.Soldier.Figures.In(LevelManager.Weather).Moves, turret);
        ride.Tracks(0.84f, -1.15f, 0.3f);
        var place = new WithSoldierVehicleActivator
        {
            vehicleSoldiers = ride.Seats,
            showSoldierAmplitude = 1, showSoldierTime = 0.4f, shouldDisableGunOnStart = false,
        };
        return Parking.Of(place, VehicleType.Carrier, ride,
            ride.Build(carrier, turret, muzzle, MachineSounds.Tank, new CapsuleCollider(1.3f, 3), sight: 10, fuelSeconds: 45), 1.1f, 1.9f);
    });
}
