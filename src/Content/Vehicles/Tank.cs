namespace Content;

public static partial class Vehicles
{
    /// <summary>Not fast, but nothing stops it.</summary>
    public static readonly Template<WithSoldierVehicleActivator> Tank = new("Vehicles/TankPlace", static () => Tracked(TankFigures.Ours, VehicleType.Tank,
        new TankUnit { vehicleKey = "tank", fireRate = 0.9f, bulletDamage = 80 },
        new BulletController { bulletPrefab = SquadShots.Shell }, MuzzleEffects.Howitzer));

    /// <summary>The same with a gun that never cools down.</summary>
    public static readonly Template<WithSoldierVehicleActivator> ModernTank = new("Vehicles/ModernTankPlace", static () => Tracked(TankFigures.OursModern,
        VehicleType.ModernTank,
        new TankUnit { vehicleKey = "modern_tank", fireRate = 3, bulletDamage = 40 },
        new BulletController { bulletPrefab = SquadShots.Plasma }, MuzzleEffects.Plasma));

    private static Node Tracked(Figure figure, VehicleType type, TankUnit tank, BaseBulletController weapon, ITemplate<EffectHandler> flash)
    {
        var ride = new Coach(figure, 1.9f, 1.4f);
        var turret = ride.Turret(TankFigures.Turret, TankFigures.TurretAt);
        var gun = new Node("Gun")
        {
            LocalPosition = TankFigures.BarrelAt - TankFigures.TurretAt,
            Components = { new Joint { Bone = TankFigures.Barrel, Mode = JointMode.CarriesBone } },
        };
        turret.Children.Add(gun);
        tank.canBreakObjectsOnCollision = true;
        tank.damageOnCollision = 500;
        tank.grip = 0.85f;
        tank.vehicleSpeed = 6000;
        tank.healthSettings = HealthOf(1000);
        tank.bulletRange = 15;
        tank.AimAhead();
        tank.criticalDamageCoefficient = 2;
        tank.rotationSpeed = 3.5f;
        tank.bodyRotationSpeed = 7;
        ride.Rider(TankFigures.Hatch - TankFigures.TurretAt - new Vector3(0, 0.75f, 0), SoldierKinds.Soldier.Figures.In(LevelManager.Weather).Moves, turret);
        ride.Tracks(0.88f, -1.2f, 0.5f);
        var place = new WithSoldierVehicleActivator
        {
            vehicleSoldiers = ride.Seats,
            showSoldierAmplitude = 1, showSoldierTime = 0.4f, shouldDisableGunOnStart = false,
        };
        var muzzle = Chassis.Muzzle(gun, figure.Muzzle - TankFigures.BarrelAt, weapon, flash);
        var node = ride.Build(tank, turret, muzzle, MachineSounds.Tank, new CapsuleCollider(1.35f, 2.8f), sight: 10, fuelSeconds: 45);
        return Parking.Of(place, type, ride, node, halfWidth: 1.2f, halfLength: 1.6f);
    }
}
