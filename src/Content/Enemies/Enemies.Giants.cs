namespace Content;

/// <summary>Heavier than infantry: one of them is a fight of its own.</summary>
public static partial class Enemies
{
    /// <summary>Quick on its legs, and soon among the squad.</summary>
    public static readonly Template<Enemy> SpiderRobot = new("Enemies/SpiderRobot", static () =>
    {
        const float Size = 1.5f;
        var machine = new Machine(SpiderRobotFigure.Figure, 1.6f, 1);
        var turret = machine.SideTurret(SpiderRobotFigure.Gun, new Vector3(0, 0.80f, 0.16f) * Size);
        var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0.16f, 0.42f) * Size,
            new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
        var spider = machine.Lead(new Enemy { characterType = EnemyUnitType.SpiderRobot, ragdoll = machine.FallingBody(0.5f) }, turret, muzzle);
        return Recruit.Enlist(spider, Strength.SpiderRobot, machine.Model, Layer.Enemy, new CapsuleCollider(0.8f, 1.7f));
    });

    /// <summary>Fires four guns at once.</summary>
    public static readonly Template<Enemy> Robot = new("Enemies/Robot", static () =>
    {
        var robot = new EnemyRobot { characterType = EnemyUnitType.Robot };
        var node = Recruit.OnFoot(robot, RobotFigures.Enemy, Strength.Robot,
            new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle,
            new TornOff(robot.allControllers));
        robot.deathEffectPrefab = BlastEffects.ExplosionLarge;
        var size = RobotFigures.Enemy.Skeleton.Size;
        robot.allControllers.Add(ShoulderGun(robot, RobotFigures.ShoulderGunR, new Vector3(0.30f, 1.16f, -0.10f) * size, 0.5f * size));
        robot.allControllers.Add(ShoulderGun(robot, RobotFigures.ShoulderGunL, new Vector3(-0.30f, 1.16f, -0.10f) * size, 0.5f * size));
        robot.allControllers.Add(ShoulderGun(robot, null, new Vector3(-0.36f, 0.9f, 0.2f) * size, 0.4f * size));
        return node.Heard("Step", MachineSounds.IronStep);
    });

    /// <summary>Throws soldiers into the air: keep your distance.</summary>
    public static readonly Template<Enemy> Hammer = new("Enemies/Hammer", static () =>
    {
        var hammer = new EnemyHammer
        {
            characterType = EnemyUnitType.Hammer, isNeedStopOnFight = true, shouldRotateToPlayerOnFight = true, mainAttackChance = 0.4f,
            attackSettingsList =
            {
                new()
                {
                    attackType = EnemyHammer.AttackType.MainAttack, damage = 60, damageDelay = 0.5f, radius = 1.5f, delayToEnableMoving = 1.2f,
                    offset = Before, effectGenerateInfo = EnemyEffects.Slam.Once(),
                },
                new()
                {
                    attackType = EnemyHammer.AttackType.SideAttack, damage = 30, damageDelay = 0.5f, radius = 1.5f, delayToEnableMoving = 1.2f,
                    offset = Before,
                },
            },
        };
        return Recruit.Striking(Recruit.OnFoot(hammer, BruteFigures.Hammer, Strength.Hammer)).Heard("Blow", GunSounds.Melee);
    });

    public static readonly Template<Enemy> PolarBear = new("Enemies/PolarBear", static () =>
    {
        var machine = new Machine(PolarBearFigure.Figure, 2, 0.9f);
        var bear = machine.Lead(new EnemyPolarBear
        {
            characterType = EnemyUnitType.PolarBear, isNeedStopOnFight = true, shouldRotateToPlayerOnFight = true,
            attackSettingsList =
            {
                new() { attackType = EnemyPolarBear.AttackType.LeftSwipe, damage = 25, damageDelay = 0.5f, radius = 1.4f, offset = Before },
                new() { attackType = EnemyPolarBear.AttackType.RightSwipe, damage = 25, damageDelay = 0.5f, radius = 1.4f, offset = Before },
                new()
                {
                    attackType = EnemyPolarBear.AttackType.Slap, damage = 45, damageDelay = 0.55f, radius = 1.8f, offset = Before,
                    effectGenerateInfo = EnemyEffects.Slam.Once(),
                },
            },
        });
        bear.deathEffectPrefab = EnemyEffects.BearDies;
        return Recruit.Striking(Recruit.Enlist(bear, Strength.PolarBear, machine.Model, Layer.Enemy, new CapsuleCollider(0.8f, 2)))
            .Heard("Blow", GunSounds.Melee);
    });

    /// <summary>Steals a soldier every few seconds. It turns slowly: get behind it.</summary>
    public static readonly Template<Enemy> HarpoonSoldier = new("Enemies/HarpoonSoldier", static () =>
    {
        var back = new TriggerEventsTracker();
        var harpoon = new EnemyHarpoon
        {
            characterType = EnemyUnitType.HarpoonSoldier, backLocalTrigger = back, useFirstShotDelay = true, firstShotDelay = 1, // or he has walked by
        };
        var node = Recruit.OnFoot(harpoon, EnemyFigures.HarpoonSoldier, Strength.HarpoonSoldier,
            new BoomerangController { boomerangPrefab = EnemyShots.Harpoon, fireDelay = 0.2f },
            MuzzleEffects.EnemyHarpoon);
        node.Children.Add(new Node("Back")
        {
            Layer = Layer.EnemySight, LocalPosition = new Vector3(0, 1, -2), Components = { new SphereCollider(2) { IsTrigger = true }, back },
        });
        return node;
    });

    /// <summary>Digs in when he is hit, and comes up behind your line.</summary>
    public static readonly Template<Enemy> Miner = new("Enemies/Miner", static () =>
    {
        var (trail, hole) = (Recruit.Attached(EnemyEffects.Burrow), Recruit.Attached(EnemyEffects.Hole));
        var miner = new EnemyMiner
        {
            characterType = EnemyUnitType.Miner, buriedSpeedMultiplayer = 1.6f, minMaxPathAdditionalFactor = new MinMaxValue(0.3f, 0.5f),
            digTrail = trail, digVfx = hole,
            showGunAnimation = new TweenAnimationInfo(0.3f, 0) { ease = Ease.OutBack },
        };
        var node = Recruit.OnFoot(miner, BruteFigures.Miner, Strength.Miner, new BulletController { bulletPrefab = EnemyShots.Bullet });
        miner.drill = miner.weapon!;
        var pistol = new Node("Pistol")
        {
            LocalPosition = Human.Wrist * BruteFigures.Miner.Skeleton.Size, LocalAngles = new Vector3(90, 0, 0),
            Components =
            {
                new Joint { Bone = Human.ForearmR }, new ModelView { Model = GearModels.Pistol },
                new Gun { usePhysicsGun = false, isResetLocalTransform = false, shotEffectPrefab = MuzzleEffects.EnemyRifle },
            },
        };
        miner.weapon = pistol.Need<Gun>();
        miner.animatorOverrider = new AnimatorOverrider
        {
            animator = miner.unitDataBehaviour!.Animator!, animatorOverrideController = BruteFigures.MinerWithPistol,
        };
        foreach (var part in (Node[])[pistol, trail.Node, hole.Node])
            miner.model!.Children.Add(part);
        return node;
    });

    /// <summary>Now and then it fires all around.</summary>
    public static readonly Template<Enemy> SpinningRobot = new("Enemies/SpinningRobot", static () =>
    {
        const int Guns = 4;
        var guns = new MultipleGunsBulletsController();
        var robot = new EnemySpinningRobot
        {
            characterType = EnemyUnitType.SpinningRobot, specialAttackChance = 0.25f, attacksPerSpin = 4, spinsCount = 2, specialAttackBulletDamage = 10,
            specialAttackBulletPrefab = EnemyShots.Plasma, specialAttackRotateAnimation = new TweenAnimationInfo(2, 0),
        };
        var node = Recruit.OnFoot(robot, RobotFigures.SpinningEnemy, Strength.SpinningRobot with { Damage = Strength.SpinningRobot.Damage / Guns },
            guns, MuzzleEffects.EnemyRattle, new LoopOfLife { loop = EnemyEffects.Blades });
        robot.deathEffectPrefab = BlastEffects.ExplosionLarge;
        var size = RobotFigures.SpinningEnemy.Skeleton.Size;
        for (var i = 0; i < Guns; i++)
        {
            var at = new Vector3(0, 0.88f, 0) + Vector3.Transform(new Vector3(0, 0, 0.42f), Turning.FromYaw(90 * i));
            guns.allControllers.Add(ShoulderGun(robot, null, at * size, 0.46f * size, 90 * i));
        }
        return node.Heard("Step", MachineSounds.IronStep);
    });

    /// <summary>Shakes the ground, each time farther: end it soon.</summary>
    public static readonly Template<Enemy> EarthShaker = new("Enemies/EarthShaker", static () =>
    {
        var machine = new Machine(EarthShakerFigure.Figure, 2.9f, 1.4f);
        var zone = EnemyEffects.QuakeZone();
        machine.Model.Children.Add(zone.Node);
        var shaker = machine.Lead(new EnemyEarthShaker
        {
            characterType = EnemyUnitType.EarthShaker,
            earthShakingDamage = Strength.EarthShaker.Damage, earthShakingDamageInterval = 0.5f, earthShakingDuration = 3,
            rechargingTime = 4, earthShakingRadius = new MinMaxValue(2, 5), earthShakingRadiusIncreaseStep = 1, damagedZoneEffect = zone,
        });
        return Recruit.Enlist(shaker, Strength.EarthShaker, machine.Model, Layer.Enemy, new CapsuleCollider(1.4f, 3),
            new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck());
    });

    /// <summary>Harmless itself, and full of riflemen.</summary>
    public static readonly Template<Enemy> TrojanHorse = new("Enemies/TrojanHorse", Horse);

    /// <summary>The middle of a blow, seen from the one who strikes.</summary>
    private static readonly Vector3 Before = new(0, -0.2f, 1.3f);

    private static Node Horse()
    {
        var machine = new Machine(TrojanHorseFigure.Figure, 3.2f, 1.3f);
        var (belly, left, right) = (Place("Belly", TrojanHorseFigure.Door), Place("Left", new Vector3(-1.2f, 0, -3)), Place("Right", new Vector3(1.2f, 0, -3)));
        var horse = machine.Lead(new EnemyTrojanHorse
        {
            characterType = EnemyUnitType.TrojanHorse, spawnInterval = new MinMaxValue(3.5f, 4.5f), randomEnemiesToSpawn = [Soldier],
            spawnPlace = belly, leftDoorTargetSpawnPoint = left, rightDoorTargetSpawnPoint = right, yControlPointOffset = 1.6f,
            scaleUnitsAnimationInfo = new TweenAnimationInfo(0.4f, 0) { ease = Ease.OutBack },
            moveUnitAnimation = new TweenAnimationInfo(0.6f, 0) { ease = Ease.Linear },
            enemiesOnDeath =
            {
                new(Soldier, new Vector3(-1.6f, 0, 0)), new(Soldier, new Vector3(1.6f, 0, 0)),
                new(Soldier, new Vector3(-0.8f, 0, -2.2f)), new(Soldier, new Vector3(0.8f, 0, -2.2f)),
            },
        });
        return Recruit.Enlist(horse, Strength.TrojanHorse, machine.Model, Layer.Enemy, new CapsuleCollider(1.3f, 3.2f),
            new LoopOfLife { loop = EnemyEffects.Creak }, new DyingMove(), new BurntWreck()).Heard("Open", EnemySounds.FlapOpens);

        Node Place(string name, Vector3 at)
        {
            var place = new Node(name) { LocalPosition = at };
            machine.Body.Children.Add(place);
            return place;
        }
    }

    /// <summary>A gun on a chest. It aims with its up, and fires from a muzzle at its end.</summary>
    /// <param name="at">on the figure</param>
    private static GunBulletController ShoulderGun(Enemy enemy, int? bone, Vector3 at, float length, float yaw = 0)
    {
        var muzzle = new Node("Muzzle") { LocalPosition = new Vector3(0, length, 0), LocalAngles = new Vector3(-90, 0, 0) };
        var controller = new GunBulletController { bulletPrefab = EnemyShots.HeavyBullet, bulletPoints = { muzzle } };
        var chest = enemy.rotationTransform!;
        var gun = new Node("Gun")
        {
            LocalPosition = at - chest.Parent!.LocalPosition, LocalAngles = new Vector3(90, yaw, 0),
            Components = { controller }, Children = { muzzle },
        };
        if (bone is { } turned)
            gun.Components.Add(new Joint { Bone = turned, Mode = JointMode.LeadsBone });
        chest.Children[0].Children.Add(gun);
        return controller;
    }
}
