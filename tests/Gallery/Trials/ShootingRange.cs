namespace Gallery;

/// <summary>One shooter and a row of targets who do not mind: each weapon alone.</summary>
internal static class ShootingRange
{
    private const float TargetDistance = 5;

    public static IEnumerable<Exhibit> All { get; } =
    [
        Of("rifle", SoldierFigures.Soldier.In, MuzzleEffects.Rifle, 2, static _ => new BulletController { bulletPrefab = SquadShots.Bullet }),
        Of("sniper", SoldierFigures.Sniper.In, MuzzleEffects.Sniper, 0.7f, static _ => new BulletController { bulletPrefab = SquadShots.SniperBullet }),
        Of("shotgun", SoldierFigures.Shotgun.In, MuzzleEffects.Shotgun, 1,
            static _ => new BulletController { bulletPrefab = SquadShots.Pellet, bulletsCount = 5, scatterAngle = 30 }),
        Of("minigun", SoldierFigures.MiniGun.In, MuzzleEffects.Minigun, 7, static _ => new BulletController { bulletPrefab = SquadShots.MinigunBullet }),
        Of("rocket", SoldierFigures.RocketBomber.In, MuzzleEffects.Rocket, 0.5f, static _ => new BulletController { bulletPrefab = SquadShots.Rocket }),
        Of("plasma", SoldierFigures.PlasmaGun.In, MuzzleEffects.Plasma, 1, static _ => new BulletController { bulletPrefab = SquadShots.Plasma }),
        Of("grenade", SoldierFigures.GrenadeBomber.In, MuzzleEffects.Grenade, 0.5f,
            static _ => new GrenadeController { grenadePrefab = SquadShots.Grenade, yControlPointsOffset = 0.35f, defaultGrenadesOffsets = { Vector3.Zero } }),
        Of("tesla", SoldierFigures.PlasmaGun.In, MuzzleEffects.Tesla, 0.9f, static _ => new TeslaBulletController
        {
            bulletPrefab = TowerShots.Tesla, chainsCount = 3, percentOfDamageInChain = 0.5f, delayToFire = 0.12f, checkNextUnitRadius = 3.5f,
        }),
        Of("missiles", SoldierFigures.RocketBomber.In, MuzzleEffects.Missile, 0.5f, static _ => new GrenadeController
        {
            grenadePrefab = TowerShots.Missile, yControlPointsOffset = 0.35f, defaultGrenadesCount = 4, delayBetweenGrenades = 0.12f,
            defaultGrenadesOffsets = { new(-1, 0, 0), new(1, 0, 0), new(-1, 0, 2), new(1, 0, 2) },
        }),
        Of("howitzer", SoldierFigures.RocketBomber.In, MuzzleEffects.Howitzer, 0.4f,
            static _ => new GrenadeController { grenadePrefab = TowerShots.Howitzer, yControlPointsOffset = 0.5f, defaultGrenadesOffsets = { Vector3.Zero } }),
        Of("boomerang", SoldierFigures.BoomerangThrower.In, MuzzleEffects.Boomerang, 0.8f,
            static muzzle => new BoomerangController { boomerangPrefab = SquadShots.Boomerang, catchTransform = muzzle, fireDelay = 0.1f }),
        Of("laser", SoldierFigures.PlasmaGun.In, MuzzleEffects.Laser, 5, static _ => new LaserBulletController { laserBulletPrefab = TowerShots.Laser }),
        Of("flame", SoldierFigures.PlasmaGun.In, FireEffects.FlameJet, 1, static muzzle => new FlameController
        {
            connectedGun = muzzle.Get<Gun>(), flameOffset = new(0, 0, 2.5f), flameSize = new(1.6f, 1.5f, 4.5f), flameMask = LayerMask.Foes,
            maxActiveTime = 1.4f, delayForDamage = 0.25f, poisonEffectGenerationInfo = new EffectGenerationInfo { effect = FireEffects.Burning, isFromPool = true, isLoop = true, loopAll = true },
        }),
    ];

    /// <param name="arm">gets the node of the muzzle, for whatever hangs there besides the weapon</param>
    private static Exhibit Of(string weapon, Func<WeatherType, Figure> figure, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm) =>
        new("trial", $"Range, {weapon}", () => Build(figure(WeatherType.Default), flash, shotsPerSecond, arm)) { BestMoment = 1.2f };

    private static IEnumerable<Node> Build(Figure figure, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm)
    {
        yield return new Node("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(60, 2, 60) { Centre = new Vector3(0, -1, 0) } } };
        yield return new Node("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } };
        yield return new Node("Camera") { LocalPosition = new Vector3(0, 17, -12.5f), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } } };
        yield return new Node("Squad") { Components = { new PlayerController { canReceiveDamage = true } } };
        yield return new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } };
        yield return Shooter(figure, flash, shotsPerSecond, arm);
        for (var i = -2; i <= 2; i++)
            yield return Target(new Vector3(i * 1.4f, 0, TargetDistance + Math.Abs(i) * 0.5f));
    }

    private static Node Shooter(Figure figure, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm)
    {
        var fighter = new Fighter(figure, flash, null);
        fighter.Muzzle.Components.Add(arm(fighter.Muzzle));
        var sight = new PlayerActivator();
        var unit = fighter.Lead(new BasePlayer
        {
            playerActivator = sight, isInitializeOnStart = true, maxGravityApplyDistance = 0.1f, healthSettings = new HealthSettings { healthPoints = 100 },
            fireRate = shotsPerSecond, bulletDamage = 12, bulletRange = 16, criticalChance = 0.1f, criticalDamageCoefficient = 2,
        });
        return new Node("Shooter")
        {
            Layer = Layer.Squad,
            LocalPosition = new Vector3(0, 0, -3),
            Components = { new Body { Drag = 20 }, new CapsuleCollider(0.35f, 1.8f), unit },
            Children = { fighter.Model, new Node("Sight") { Layer = Layer.SquadSight, Components = { new SphereCollider(12) { IsTrigger = true }, sight } } },
        };
    }

    public static Node Target(Vector3 place)
    {
        var fighter = new Fighter(EnemyFigures.Soldier, null, HealthBars.Enemy);
        var sight = new EnemyActivator();
        var unit = fighter.Lead(new Enemy
        {
            enemyActivator = sight, parachutePrefab = Parachutes.Enemy,
            healthSettings = new HealthSettings { healthPoints = 400, canHeal = false, respawnTime = 3 },
        });
        return new Node("Target")
        {
            Layer = Layer.Enemy,
            LocalPosition = place,
            LocalRotation = Turning.FromYaw(180),
            Components = { new Body { Drag = 15.3f, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), unit, new Ready(unit) },
            Children = { fighter.Model, new Node("Sight") { Layer = Layer.EnemySight, Components = { new SphereCollider(1) { IsTrigger = true }, sight } } },
        };
    }
}
