namespace Gallery;

/// <summary>One shooter and a row of targets who do not shoot back: each weapon alone.</summary>
internal static class ShootingRange
{
    private const float FarAway = 8;

    private static readonly EffectGenerationInfo burning = new() { effect = FireEffects.Burning, isFromPool = true, isLoop = true, loopAll = true };

    public static IEnumerable<Exhibit> Exhibits { get; } =
    [
        .. Assets.All<ITemplate<BaseDefender>>().Where(static kind => kind is not ITemplate<FollowerPlayer> || kind.Name.StartsWith("Soldiers/Default/"))
            .Select(static kind => Of(kind.ShortName, FarAway - 2, () => Ready(kind.Build()), static () => Enemy(EnemyFigures.Soldier, null, 0, null))),
        Squad("tesla", SoldierFigures.PlasmaGun, MuzzleEffects.Tesla, 0.9f, static _ => new TeslaBulletController
        {
            bulletPrefab = TowerShots.Tesla, chainsCount = 4, percentOfDamageInChain = 0.5f, delayToFire = 0.12f, checkNextUnitRadius = 3.5f,
        }),
        Squad("missiles", SoldierFigures.RocketBomber, MuzzleEffects.Missile, 0.5f,
            static _ => Mortar(TowerShots.Missile, new(-1, 0, 0), new(1, 0, 0), new(-1, 0, 2), new(1, 0, 2))),
        Squad("howitzer", SoldierFigures.RocketBomber, MuzzleEffects.Howitzer, 0.4f, static _ => Mortar(TowerShots.Howitzer, Vector3.Zero)),
        Squad("laser", SoldierFigures.PlasmaGun, MuzzleEffects.Laser, 5, static _ => new LaserBulletController { laserBulletPrefab = TowerShots.Laser }),
        Squad("flame", SoldierFigures.PlasmaGun, FireEffects.FlameJet, 1, static muzzle => new FlameController
        {
            connectedGun = muzzle.Get<Gun>(), flameOffset = new(0, 0, 2.5f), flameSize = new(1.6f, 1.5f, 4.5f), flameMask = LayerMask.Foes,
            maxActiveTime = 1.4f, delayForDamage = 0.25f, poisonEffectGenerationInfo = burning,
        }, 4),

        Enemies("fire bomb", EnemyFigures.Soldier, MuzzleEffects.EnemyCannon, 0.2f, static _ => new BulletController { bulletPrefab = EnemyShots.FireBomb }),
    ];

    private static GrenadeController Mortar(ITemplate<Grenade> grenade, params Vector3[] places) => new()
    {
        grenadePrefab = grenade, yControlPointsOffset = 0.35f, defaultGrenadesCount = places.Length, delayBetweenGrenades = 0.12f, defaultGrenadesOffsets = [.. places],
    };

    private static Exhibit Squad(string weapon, WeatherFigures shooter, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm, float metres = FarAway) =>
        Of(weapon, metres, () => Soldier(shooter.In(WeatherType.Default), flash, shotsPerSecond, arm), static () => Enemy(EnemyFigures.Soldier, null, 0, null));

    private static Exhibit Enemies(string weapon, Figure shooter, Template<EffectHandler> flash, float shotsPerSecond, Func<Node, BaseBulletController> arm, float metres = FarAway) =>
        Of(weapon, metres, () => Enemy(shooter, flash, shotsPerSecond, arm), static () => Soldier(SoldierFigures.Soldier.In(WeatherType.Default), null, 0, null));

    private static Exhibit Of(string name, float metres, Func<Node> shooter, Func<Node> target) => new("trial", $"Range/{name}", () =>
    {
        var first = shooter();
        first.LocalPosition = new Vector3(0, 0, -3);
        return
        [
            new Node("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(60, 2, 60) { Centre = new Vector3(0, -1, 0) } } },
            new Node("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new Node("Camera") { LocalPosition = new Vector3(0, 17, -12.5f), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } } },
            new Node("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            first,
            .. Enumerable.Range(-2, 5).Select(place =>
            {
                var one = target();
                one.LocalPosition = new Vector3(place * 1.4f, 0, metres - 3 + Math.Abs(place) * 0.5f);
                one.LocalRotation = Turning.FromYaw(180);
                return one;
            }),
        ];
    }) { BestMoment = 1.2f };

    private static Node Ready(Node one)
    {
        one.Components.Add(new Ready(one.Need<BaseUnit>()));
        return one;
    }

    /// <summary>He does not mind.</summary>
    public static Node Target(Vector3 place)
    {
        var target = Enemy(EnemyFigures.Soldier, null, 0, null);
        (target.LocalPosition, target.LocalRotation) = (place, Turning.FromYaw(180));
        return target;
    }

    /// <param name="arm">gets the node of the muzzle, for whatever hangs there besides the weapon</param>
    private static Node Soldier(Figure figure, Template<EffectHandler>? flash, float shotsPerSecond, Func<Node, BaseBulletController>? arm)
    {
        var sight = new PlayerActivator();
        return Stand(new BasePlayer { playerActivator = sight }, figure, flash, shotsPerSecond, arm, HealthBars.Squad, Layer.Squad, sight, Layer.SquadSight);
    }

    private static Node Enemy(Figure figure, Template<EffectHandler>? flash, float shotsPerSecond, Func<Node, BaseBulletController>? arm)
    {
        var sight = new EnemyActivator();
        return Stand(new Enemy { enemyActivator = sight }, figure, flash, shotsPerSecond, arm, HealthBars.Enemy, Layer.Enemy, sight, Layer.EnemySight);
    }

    private static Node Stand(BaseCharacter unit, Figure figure, Template<EffectHandler>? flash, float shotsPerSecond, Func<Node, BaseBulletController>? arm,
        ITemplate<UiHealthBar> healthBar, int layer, CharacterActivator sight, int sightLayer)
    {
        var fighter = new Fighter(figure, flash, healthBar);
        if (arm?.Invoke(fighter.Muzzle) is { } weapon)
            fighter.Muzzle.Components.Add(weapon);
        fighter.Lead(unit);
        unit.healthSettings = new HealthSettings { healthPoints = 400, canHeal = false, respawnTime = 3 };
        (unit.maxGravityApplyDistance, unit.fireRate, unit.bulletDamage, unit.bulletRange) = (0.1f, shotsPerSecond, 12, 16);
        (unit.criticalChance, unit.criticalDamageCoefficient) = (0.1f, 2);
        return new Node(unit.GetType().Name)
        {
            Layer = layer,
            Components = { new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), unit, new Ready(unit) },
            Children = { fighter.Model, new Node("Sight") { Layer = sightLayer, Components = { new SphereCollider(arm is null ? 0.1f : 12) { IsTrigger = true }, sight } } },
        };
    }
}
