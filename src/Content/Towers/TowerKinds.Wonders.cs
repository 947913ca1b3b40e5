namespace Content;

/// <summary>Those that no army ever had.</summary>
public static partial class TowerKinds
{
    /// <summary>Lightning that jumps on, farther with each star.</summary>
    public static readonly Template<BaseUnit> TeslaGun = new("Towers/TeslaGun", static () =>
    {
        var post = new Emplacement(TowerUnitType.TeslaGun);
        var turret = post.SideTurret();
        var coil = new TeslaBulletController
        {
            bulletPrefab = TowerShots.Tesla, isNeedHaptic = false,
            chainsCount = 2, delayToFire = 0.12f, percentOfDamageInChain = 0.5f, checkNextUnitRadius = 3.5f,
        };
        var muzzle = post.Muzzle(turret.Children[0], coil, MuzzleEffects.Tesla);
        post.Shimmer(0x6CD4FF);
        var sparks = TowerEffects.IdleSparks.Alive();
        muzzle.Children.Add(sparks);
        var node = post.Stand(new TeslaGunUnit { idleParticleSystems = sparks.GetAllBelow<Particles>(), isForceAttackWithoutRotation = true }, turret, muzzle);
        node.Need<AngledTower>().checkYPositionForRange = true; // from high above
        return node;
    });

    /// <summary>Hurts little, but sends everybody back where he came from.</summary>
    public static readonly Template<BaseUnit> KnockBackTower = new("Towers/KnockBackTower", static () =>
    {
        var post = new Emplacement(TowerUnitType.KnockBackTower);
        var ram = new ForcedZoneBulletController { explosionForce = 8000, newThreshHoldForMovableUnits = 2, checkCollisionsMask = LayerMask.Foes };
        var tower = new KnockBackTowerUnit
        {
            isForceAttackWithoutRotation = true, headTransform = post.Part(post.Body, TowerFigures.Extra),
            shotEffectGenerationInfo = TowerEffects.ShockWave.Once(post.Model),
            yHeadAttackKickDurationPercent = 0.3f, yHeadOffsetForAttack = 0.6f, headUpLocalEulerAngles = new Vector3(0, 120, 0),
            yHeadAttackCurve = Curve.Through((0, 0), (0.8f, 0.9f), (1, 1)),
            yHeadAttackDownAnimationInfo = new(0.12f, 0) { ease = Ease.InQuad }, yHeadAttackDownRotateAnimationInfo = new(0.12f, 0) { ease = Ease.InQuad },
        };
        return post.Stand(tower, post.SideTurret(), post.Muzzle(post.Body, ram));
    });

    /// <summary>Two light guns that look down on everybody.</summary>
    public static readonly Template<BaseUnit> DroneGun = new("Towers/DroneGun", static () =>
    {
        const int Propellers = 4;
        var post = new Emplacement(TowerUnitType.DroneGun);
        var turret = post.SideTurret();
        var gun = post.Part(turret, TowerFigures.Gun);
        var barrels = new Node("Barrels") { LocalAngles = new Vector3(0, -90, 0) };
        gun.Children.Add(barrels);
        var guns = new GunBulletController { bulletPrefab = TowerShots.Drone, isNeedHaptic = false, delayBetweenBullets = 0.06f };
        var muzzle = post.Muzzle(barrels, guns, MuzzleEffects.DroneGun);
        foreach (var side in Both.Sides)
        {
            var barrel = new Node("Barrel") { LocalPosition = new Vector3(0.12f * side, 0, 0) };
            muzzle.Children.Add(barrel);
            guns.bulletPoints.Add(barrel);
        }
        var propellers = Enumerable.Range(TowerFigures.Extra, Propellers).Select(bone => post.Part(turret.Children[0], bone)).ToList();
        var tower = new DroneGunUnit
        {
            gunTransform = gun, dronePropellersByUpgrades = { [0] = new DronePropeller(propellers) }, droneRotatePropellersSpeed = 1500,
        };
        var node = post.Stand(tower, turret, muzzle);
        tower.checkYPositionForRange = true;
        post.Body.Components.Add(new Speaker { Sound = MachineSounds.Drone, Loops = true, InWorld = 1, StartsByItself = true });
        return node;
    });

    /// <summary>Never misses, and never lets go.</summary>
    public static readonly Template<BaseUnit> LaserGun = new("Towers/LaserGun", static () =>
    {
        var post = new Emplacement(TowerUnitType.LaserGun);
        var turret = post.Turret();
        var laser = post.Part(turret, TowerFigures.Gun);
        var tower = new LaserGunUnit
        {
            transformForXRotation = laser, bladesTransform = post.Part(laser, TowerFigures.Extra),
            rotateBladesSpeed = 900, speedForStartBladesTwist = 90, startStopRotateBladesInfo = new(0.8f, 0) { ease = Ease.InOutSine },
        };
        var node = post.Stand(tower, turret, post.Muzzle(laser, new LaserBulletController { laserBulletPrefab = TowerShots.Laser }, MuzzleEffects.Laser));
        tower.checkYPositionForRange = true;
        return node;
    });
}
