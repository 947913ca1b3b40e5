namespace Gallery;

/// <summary>One shooter and a row of targets: everybody who fights for the player, and the weapons of towers in a soldier's hands.</summary>
internal static class ShootingRange
{
    private const float Nearest = 5, Near = 3.5f;

    private static readonly Template<Arrow> arrow = new("Gallery/Arrow", static () => new Node
    {
        Layer = Layer.SquadShot,
        Components =
        {
            new Body { IsSwept = true, IsBlended = true }, new SphereCollider(0.08f), new ModelView { Model = ShotModels.Arrow },
            new Arrow { speed = 16, hitEffectPrefab = ShotEffects.Hit },
        },
    });

    public static IEnumerable<Exhibit> Exhibits { get; } =
    [
        .. Assets.All<ITemplate<BaseDefender>>()
            .Where(static kind => kind is not ITemplate<FollowerPlayer> || kind.Name.StartsWith("Soldiers/Default/"))
            .Select(static kind => Of(kind.ShortName, Nearest, kind.Build)),
        Of("Tesla chain", Nearest, MuzzleEffects.Tesla, 0.9f, static _ => new TeslaBulletController
        {
            bulletPrefab = TowerKinds.TeslaBolt, chainsCount = 4, percentOfDamageInChain = 0.5f, delayToFire = 0.12f, checkNextUnitRadius = 3.5f,
        }),
        Of("Missiles", Nearest, MuzzleEffects.Missile, 0.5f, static _ => Mortar(TowerKinds.Missile, new(-1, 0, 0), new(1, 0, 0), new(-1, 0, 2), new(1, 0, 2))),
        Of("Arrow", Nearest, MuzzleEffects.Boomerang, 1.2f, static _ => new ArrowController { arrowPrefab = arrow, controlPointYOffset = 0.2f }),
        Of("Blow by hand", Near, MuzzleEffects.Boomerang, 1.2f, static _ => new MeleeBulletController { damageDelay = 0.15f }),
        Of("Flying member", Nearest, SquadDrone.Template.Build),
        Of("Howitzer shell", Nearest, MuzzleEffects.Howitzer, 0.4f, static _ => Mortar(TowerKinds.HowitzerShell, Vector3.Zero)),
        Of("Laser beam", Nearest, MuzzleEffects.Laser, 5, static _ => new LaserBulletController { laserBulletPrefab = TowerKinds.LaserBeam }),
        Of("Flame", Near, FireEffects.FlameJet, 1, static muzzle => new FlameController
        {
            connectedGun = muzzle.Get<Gun>(), flameOffset = new(0, 0, 2.5f), flameSize = new(1.6f, 1.5f, 4.5f), flameMask = LayerMask.Foes,
            maxActiveTime = 1.4f, delayForDamage = 0.25f,
            poisonEffectGenerationInfo = new EffectGenerationInfo { effect = FireEffects.Burning, isFromPool = true, isLoop = true, loopAll = true },
        }),
    ];

    /// <summary>He only bears it.</summary>
    public static Node Target(Vector3 place)
    {
        var fighter = new Fighter(Foes.Riflemen.Figure, null, HealthBars.Enemy);
        var sight = new EnemyActivator();
        var target = Stand(fighter, new Enemy { enemyActivator = sight, parachutePrefab = Parachutes.Enemy }, Layer.Enemy, sight, Layer.EnemySight, 1);
        target.LocalPosition = place;
        target.LocalRotation = Turning.FromYaw(180);
        return target;
    }

    private static GrenadeController Mortar(ITemplate<Grenade> grenade, params Vector3[] places) => new()
    {
        grenadePrefab = grenade, yControlPointsOffset = 0.35f, defaultGrenadesCount = places.Length, delayBetweenGrenades = 0.12f,
        defaultGrenadesOffsets = [.. places],
    };

    /// <param name="arm">gets the node of the muzzle, where the gun is</param>
    private static Exhibit Of(string name, float distance, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm) =>
        Of(name, distance, () =>
        {
            var fighter = new Fighter(SoldierKinds.PlasmaGun.Figures.In(WeatherType.Default), flash, null);
            fighter.Muzzle.Components.Add(arm(fighter.Muzzle));
            var sight = new PlayerActivator();
            var soldier = new BasePlayer { playerActivator = sight, fireRate = shotsPerSecond, bulletDamage = 12, bulletRange = 16 };
            return Stand(fighter, soldier, Layer.Squad, sight, Layer.SquadSight, 12);
        });

    private static Exhibit Of(string name, float distance, Func<Node> build) => new("trial", $"Range/{name}", () =>
    {
        var shooter = build();
        shooter.LocalPosition = new Vector3(0, 0, -3);
        if (shooter.Get<Ready>() is null)
            shooter.Components.Add(new Ready(shooter.Need<BaseUnit>()));
        return
        [
            new Node("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(60, 2, 60) { Centre = new Vector3(0, -1, 0) } } },
            new Node("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new Node("Camera")
            {
                LocalPosition = new Vector3(0, 17, -12.5f), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
            },
            new Node("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            shooter,
            .. Enumerable.Range(-2, 5).Select(place => Target(new Vector3(place * 1.4f, 0, distance - 3 + Math.Abs(place) * 0.5f))),
        ];
    }) { BestMoment = 2.3f };

    private static Node Stand(Fighter fighter, BaseCharacter unit, int layer, CharacterActivator sight, int sightLayer, float sightRadius)
    {
        fighter.Lead(unit);
        unit.healthSettings = new HealthSettings { healthPoints = 400, canHeal = false, respawnTime = 3 };
        unit.maxGravityApplyDistance = 0.1f;
        return new Node
        {
            Layer = layer,
            Components = { new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), unit, new Ready(unit) },
            Children =
            {
                fighter.Model, new Node("Sight") { Layer = sightLayer, Components = { new SphereCollider(sightRadius) { IsTrigger = true }, sight } },
            },
        };
    }
}
