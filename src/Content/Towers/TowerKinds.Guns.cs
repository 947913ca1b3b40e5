namespace Content;

/// <summary>What is built on the spots. Their numbers stand with their cards, as the live balance changes them.</summary>
public static partial class TowerKinds
{
    /// <summary>The first one: never wrong, never great.</summary>
    public static readonly Template<BaseUnit> MachineGun = new("Towers/MachineGun", static () =>
    {
        var post = new Emplacement(TowerUnitType.MachineGun);
        var turret = post.SideTurret();
        var (ahead, gunner) = (turret.Children[0], new ArmedPerson(SoldierFigures.Gunner.In(LevelManager.Weather)));
        var gun = post.Part(ahead, TowerFigures.Gun);
        var tower = new MachineGunUnit
        {
            machineGunAnimator = post.Data.Animator, soldierModelTransform = gunner.Model, soldierRotationController = gunner.Spine,
            transformToPlaceSoldier = post.Place(ahead, GunTowers.GunnerAt), runLegAngle = 70, ragdoll = post.Man(gunner, GunTowers.GunnerAt),
        };
        post.Data.animator = gunner.Animator;
        return post.Stand(tower, turret, post.Muzzle(gun, Gun(TowerShots.MachineGun), MuzzleEffects.MachineGun), gun);
    });

    /// <summary>Sees farthest and kills with one shot, but nobody below his feet.</summary>
    public static readonly Template<BaseUnit> WatcherTower = new("Towers/WatcherTower", static () =>
    {
        var post = new Emplacement(TowerUnitType.WatcherTower);
        var (turret, sniper) = (post.SideTurret(), new ArmedPerson(SoldierKinds.Sniper.Figures.In(LevelManager.Weather)));
        var fall = post.Man(sniper, default);
        sniper.Model.SetParent(turret.Children[0], keepWorldPose: false);
        Chassis.Arm(sniper.Muzzle, Gun(TowerShots.Watcher), MuzzleEffects.Watcher);
        post.Data.animator = sniper.Animator;
        var node = post.Stand(new WatchTowerSniperUnit { ragdoll = fall }, turret, sniper.Muzzle, sniper.Spine);
        node.Need<AngledTower>().aimRotateAxis = Vector3.UnitZ; // his rifle lies along −x
        return node;
    });

    /// <summary>Three bullets at a time for whoever comes near.</summary>
    public static readonly Template<BaseUnit> PillBox = new("Towers/PillBox", static () =>
    {
        var post = new Emplacement(TowerUnitType.PillBox);
        var turret = post.SideTurret();
        var gun = post.Part(turret.Children[0], TowerFigures.Gun);
        var fan = Gun(TowerShots.PillBox);
        (fan.bulletsCount, fan.scatterAngle) = (3, 24);
        return post.Stand(new MachineGunUnit(), turret, post.Muzzle(gun, fan, MuzzleEffects.PillBox), gun);
    });

    /// <summary>Burns all in its flame at once, and they go on burning.</summary>
    public static readonly Template<BaseUnit> FlameThrower = new("Towers/FlameThrower", static () =>
    {
        var post = new Emplacement(TowerUnitType.FlameThrower);
        var turret = post.SideTurret();
        var gun = post.Part(turret.Children[0], TowerFigures.Gun);
        var flame = new FlameController
        {
            flameMask = LayerMask.Foes, flameSize = new Vector3(1.6f, 1.5f, 4.5f), flameOffset = new Vector3(0, 0, 2.25f),
            maxActiveTime = 1.4f, delayForDamage = 0.5f,
            poisonsCount = 1, poisonEffectGenerationInfo = FireEffects.Burning.Lasting(),
        };
        var muzzle = post.Muzzle(gun, flame, FireEffects.FlameJet);
        flame.connectedGun = muzzle.Get<Gun>();
        var node = post.Stand(new FlameThrowerGunUnit(), turret, muzzle, gun);
        node.Need<AngledTower>().fireVariation = 0; // or the flame stutters
        return node;
    });

    /// <summary>In the order in which the campaign brings them.</summary>
    public static Template<BaseUnit>[] All =>
    [
        MachineGun, WatcherTower, GrenadeLauncher, FlameThrower, SoldierBarrack, PillBox, HowitzerCannon, TeslaGun,
        KnockBackTower, DroneGun, MissileLauncher, LaserGun,
    ];

    private static BulletController Gun(ITemplate<Bullet> bullet) => new() { bulletPrefab = bullet, isNeedHaptic = false };
}
