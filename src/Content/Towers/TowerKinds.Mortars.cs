namespace Content;

/// <summary>Those that throw. They aim at where their target will be.</summary>
public static partial class TowerKinds
{
    private static readonly Template<Node> loadedMissile = new("Towers/LoadedMissile", static () =>
        new Node { Components = { new ModelView { Model = ShotModels.TowerMissile } } });

    /// <summary>One grenade more with each star.</summary>
    public static readonly Template<BaseUnit> GrenadeLauncher = new("Towers/GrenadeLauncher", static () =>
    {
        var post = new Emplacement(TowerUnitType.GrenadeLauncher);
        var (turret, tower) = (post.SideTurret(), new LauncherUnit { shotEffect = TowerEffects.Backblast.Once() });
        var gun = post.Part(turret.Children[0], TowerFigures.Gun);
        var mortar = new GrenadeController
        {
            grenadePrefab = TowerShots.GrenadeLauncher, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.5f, delayBetweenGrenades = 0.14f,
            fireEffectGenerateInfo = MuzzleEffects.GrenadeLauncher.Once(),
        };
        return Lobbing(post.Stand(tower, turret, post.Muzzle(gun, mortar)), turret.Children[0]);
    });

    /// <summary>Rarely, far away, and then nothing stands there any more.</summary>
    public static readonly Template<BaseUnit> HowitzerCannon = new("Towers/HowitzerCannon", static () =>
    {
        var post = new Emplacement(TowerUnitType.HowitzerCannon);
        var turret = post.Turret();
        var cannon = new GrenadeController { grenadePrefab = TowerShots.Howitzer, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.4f };
        return Lobbing(post.Stand(new HowitzerCannonUnit(), turret, post.Muzzle(post.Part(turret, TowerFigures.Gun), cannon, MuzzleEffects.Howitzer)), turret);
    });

    /// <summary>Empties its rack one by one, and fills it again.</summary>
    public static readonly Template<BaseUnit> MissileLauncher = new("Towers/MissileLauncher", static () =>
    {
        var post = new Emplacement(TowerUnitType.MissileLauncher);
        var turret = post.Turret();
        var rack = post.Part(turret, TowerFigures.Gun);
        var missiles = new GrenadeController
        {
            grenadePrefab = TowerShots.Missile, defaultGrenadesCount = MortarTowers.Missiles.Length, delayBetweenGrenades = 0.18f, yControlPointsOffset = 0.4f,
            defaultGrenadesOffsets = { new(-0.9f, 0, -0.9f), new(0.9f, 0, -0.9f), new(-0.9f, 0, 0.9f), new(0.9f, 0, 0.9f) },
            fireEffectGenerateInfo = MuzzleEffects.Missile.Once(),
        };
        foreach (var cell in MortarTowers.Missiles)
            missiles.startGrenadeTransforms.Add(post.Place(rack, MortarTowers.MissileAt + cell));
        var tower = new MissileLauncherUnit
        {
            launcherTransformForXRotation = rack, launcherRocketVisualPrefab = loadedMissile, shotEffect = TowerEffects.Backblast.Once(),
        };
        return Lobbing(post.Stand(tower, turret, post.Muzzle(rack, missiles)), turret);
    });

    /// <param name="front">looks at the target, whatever the barrel's slope is</param>
    private static Node Lobbing(Node node, Node front)
    {
        var tower = node.Need<AngledTower>();
        (tower.useCustomTransformForCheckBulletDirection, tower.customTransformForCheckBulletDirection) = (true, front);
        (tower.isFireTowards, tower.fireTowardsSettings.isPredictedCalculation) = (true, true);
        return node;
    }
}
