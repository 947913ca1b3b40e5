namespace Content;

/// <summary>On wheels, treads and rotors: quicker or tougher than infantry, and never held by a web.</summary>
public static partial class Enemies
{
    /// <summary>Flies over every trap.</summary>
    public static readonly Template<Enemy> Drone = new("Enemies/DroneUnit", static () =>
    {
        const float Hover = 2;
        var machine = new Machine(AircraftFigures.EnemyDrone, 0.5f, 0.5f, Hover);
        var turret = machine.SideTurret(AircraftFigures.DroneGun, new Vector3(0, -0.16f, 0.22f));
        var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0, 0.44f),
            new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
        var drone = machine.Lead(new EnemyDrone { characterType = EnemyUnitType.DroneUnit, ragdoll = machine.FallingBody(0.3f) }, turret, muzzle);
        (drone.respawnOffset, drone.respawnFlyDuration, drone.deathEffectPrefab) = (5, 3, BlastEffects.ExplosionSmall);
        return Recruit.Enlist(drone, Strength.Drone, machine.Model, Layer.Enemy, new CapsuleCollider(0.45f, 2.6f),
            new LoopOfLife { loop = EnemyEffects.Rotors });
    });

    /// <summary>Past you before you have turned round.</summary>
    public static readonly Template<Enemy> Motorcycle = new("Enemies/Motorcycle", static () =>
    {
        var machine = new Machine(BikeFigures.Motorcycle, 1.6f, 0.6f);
        var (driver, gunner) = (new ArmedPerson(EnemyFigures.Soldier), new ArmedPerson(EnemyFigures.Soldier));
        var muzzle = Chassis.Arm(gunner.Muzzle, new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
        var bike = machine.Lead(new EnemyMotorcycle
        {
            characterType = EnemyUnitType.Motorcycle, soldierDieForce = new Vector3(0, 160, 120),
            vehicleSoldier = machine.Seat(driver, BikeFigures.Driver, HumanMoves.Steering),
            additionalRagdolls = { machine.Seat(gunner, BikeFigures.Gunner, HumanMoves.Sitting(EnemyFigures.Soldier)) },
            forwardWheels = [machine.SteeredWheel(BikeFigures.Fork, new Vector3(0, 0.95f, 0.56f))],
            maxWheelAngle = 25, bodyAngleToMaxWheelRotation = 30, wheelRotationSpeed = 6, canBreakObjectsOnCollision = true,
        }, gunner.Spine, muzzle);
        bike.ragdoll = machine.FallingBody(0.35f);
        return Recruit.Enlist(bike, Strength.Motorcycle, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(0.6f, 1.7f),
            new LoopOfLife { loop = EnemyEffects.Bike });
    });

    /// <summary>Breaks fences, and sprays everybody beside its road.</summary>
    public static readonly Template<Enemy> Car = new("Enemies/Car", static () =>
    {
        var machine = new Machine(CarFigures.Enemy, 1.8f, 1.2f);
        var turret = machine.SideTurret(CarFigures.Gun, new Vector3(0, 1.5f, -0.45f));
        var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0.09f, 1.02f),
            new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
        var car = machine.Lead(new EnemyMachine
        {
            characterType = EnemyUnitType.Car, soldierDieForce = new Vector3(0, 220, 40), canBreakObjectsOnCollision = true,
            vehicleSoldier = machine.Seat(new ArmedPerson(EnemyFigures.Soldier), CarFigures.Driver, HumanMoves.Driving),
            forwardWheels =
            [
                machine.SteeredWheel(CarFigures.FrontLeft, new Vector3(-0.64f, 0.37f, 0.86f)),
                machine.SteeredWheel(CarFigures.FrontRight, new Vector3(0.64f, 0.37f, 0.86f)),
            ],
            maxWheelAngle = 25, bodyAngleToMaxWheelRotation = 30, wheelRotationSpeed = 6,
        }, turret, muzzle);
        return Recruit.Enlist(car, Strength.Car, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(1.1f, 2.2f),
            new LoopOfLife { loop = EnemyEffects.Engine }, new BurntWreck());
    });

    /// <summary>Outranges the squad: come closer, or leave it to the towers.</summary>
    public static readonly Template<Enemy> Tank = new("Enemies/Tank", static () =>
        RollingTank(new EnemyTank { characterType = EnemyUnitType.Tank, isNeedStopOnFight = true }, TankFigures.Tank, Strength.Tank,
            new BulletController { bulletPrefab = EnemyShots.Shell }, MuzzleEffects.EnemyCannon));

    public static readonly Template<Enemy> PlasmaTank = new("Enemies/PlasmaTank", static () =>
        RollingTank(
            new EnemyPlasmaTank
            {
                characterType = EnemyUnitType.PlasmaTank, isNeedStopOnFight = true, trackRotateSpeed = 4, trackRotateFactorOnBodyRotate = 0.9f,
            },
            TankFigures.PlasmaTank, Strength.PlasmaTank, new BulletController { bulletPrefab = EnemyShots.Plasma }, MuzzleEffects.EnemyPlasma));

    public static readonly Template<Enemy> TeslaTank = new("Enemies/TeslaTank", static () =>
        RollingTank(new EnemyTank { characterType = EnemyUnitType.TeslaTank }, TankFigures.TeslaTank, Strength.TeslaTank,
            new TeslaBulletController
            {
                bulletPrefab = EnemyShots.Tesla, chainsCount = 2, percentOfDamageInChain = 0.5f, checkNextUnitRadius = 3.5f, checkMask = LayerMask.Friends,
            },
            MuzzleEffects.EnemyTesla));

    /// <summary>Bombs whoever is near, from time to time.</summary>
    public static readonly Template<Enemy> TankShootingAround = new("Enemies/TankShootingAround", static () =>
    {
        var machine = new Machine(TankFigures.TankShootingAround, 1.9f, 1.4f);
        var burst = new BurstBulletController { bulletPrefab = EnemyShots.Bomb, fireForce = 350, bulletLifeTime = 1.4f };
        for (var i = 0; i < 6; i++)
        {
            var mortar = new Node($"Mortar {i}") { LocalAngles = new Vector3(-40, i * 60, 0) };
            mortar.LocalPosition = new Vector3(0, 1.7f, -0.1f) + Vector3.Transform(new Vector3(0, 0, 1.15f), Turning.FromYaw(i * 60));
            machine.Body.Children.Add(mortar);
            burst.firePlaces.Add(mortar);
        }
        var muzzle = Chassis.Muzzle(machine.Body, new Vector3(0, 1.5f, 0), burst, null);
        var tank = machine.Lead(new EnemyShootingAround
        {
            characterType = EnemyUnitType.TankShootingAround, fireInterval = new MinMaxValue(3, 5),
            fireEffect = MuzzleEffects.EnemyCannon.Once(),
        }, null, muzzle);
        return Recruit.Enlist(tank, Strength.TankShootingAround, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(1.3f, 2.6f),
            new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck());
    });

    private static Node RollingTank(EnemyTank tank, Figure figure, Strength strength, BaseBulletController weapon, ITemplate<EffectHandler> flash)
    {
        var machine = new Machine(figure, 1.9f, 1.4f);
        var turret = machine.Turret(TankFigures.Turret, TankFigures.TurretAt);
        var gun = new Node("Gun")
        {
            LocalPosition = TankFigures.BarrelAt - TankFigures.TurretAt, Components = { new Joint { Bone = TankFigures.Barrel, Mode = JointMode.CarriesBone } },
        };
        turret.Children.Add(gun);
        var muzzle = Chassis.Muzzle(gun, figure.Muzzle - TankFigures.BarrelAt, weapon, flash);
        machine.Lead(tank, turret, muzzle);
        (tank.gunTransform, tank.towerCenterTransform, tank.gunRotationSpeed) = (gun, turret, 5);
        return Recruit.Enlist(tank, strength, machine.Model, Layer.EnemyVehicle, new CapsuleCollider(1.3f, 2.6f),
            new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck());
    }
}
