using static Game.BossTank.BossAttackType;

namespace Content;

/// <summary>The last of a wave, before his own camera.</summary>
public static partial class Enemies
{
    /// <summary>Marks where its shells will fall: watch the ground.</summary>
    public static readonly Template<Enemy> BossTank = new("Enemies/BossTank", static () =>
    {
        var figure = BossTankFigure.Figure;
        var machine = new Machine(figure, 3.4f, 2.4f);
        var turret = machine.Turret(BossTankFigure.Turret, BossTankFigure.TurretAt);
        var mortars = new Node("Mortars")
        {
            LocalPosition = figure.Muzzle - BossTankFigure.TurretAt, LocalAngles = new Vector3(-78, 0, 0),
        };
        turret.Children.Add(mortars);
        turret.Children.Add(new Node("MortarBone")
        {
            LocalPosition = BossTankFigure.MortarsAt - BossTankFigure.TurretAt,
            Components = { new Joint { Bone = BossTankFigure.Mortars, Mode = JointMode.CarriesBone } },
        });
        var flash = Recruit.Attached(MuzzleEffects.EnemyVolley);
        mortars.Children.Add(flash.Node);
        var boss = machine.Lead(new BossTank
        {
            characterType = EnemyUnitType.BossTank, minMaxAngleForBodyRotation = new MinMaxValue(-180, 180),
            turret = turret, bulletPosition = mortars, shootEffect = flash,
            bullet = EnemyShots.BossShell, targetEffect = EnemyEffects.ShellMark,
            bulletForce = 20, bulletDestroyDelay = 1, bulletSpawnDelay = 0.6f, bulletSpawnHeight = 12,
            firstAttackDelay = 2, attacksDelay = 3, fireDelay = 0.35f, attacksOffset = 2,
            verticalAttacksCount = 5, horizontalAttacksCount = 5, rectangleAttacksCount = 6,
            randomAttackBorders = new MinMaxVector3(new Vector3(-5, 0, 4), new Vector3(5, 0, 12)),
            meleeAttackRange = 4, meleeAttackPoints = [.. Circle(6, 3.5f)], attackPoints = [.. Circle(4, 7), .. Circle(4, 9, 45)],
            attackWeights =
            {
                new() { bossAttackType = VerticalAttack, weight = 2 }, new() { bossAttackType = HorizontalAttack, weight = 2 },
                new() { bossAttackType = RectangleAttack, weight = 2 }, new() { bossAttackType = AttackByPoints, weight = 1 },
            },
        });
        boss.deathEffectPrefab = BlastEffects.ExplosionBoss;
        var node = Recruit.Enlist(boss, Strength.BossTank, machine.Model, Layer.Enemy, new CapsuleCollider(2.1f, 4.2f),
            new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck());
        return Boss(node, 13);
    });

    /// <summary>Fire in front, a tail behind, and never still.</summary>
    public static readonly Template<Enemy> Dragon = new("Enemies/Dragon", static () =>
    {
        var machine = new Machine(DragonFigure.Figure, 4, 2);
        var neck = new Vector3(0, DragonFigure.Mouth.Y, 1.6f);
        var gaze = machine.SideTurret(null, neck);
        var flame = new FlameController
        {
            flameMask = LayerMask.Friends, flameOffset = new Vector3(0, -1, 3.2f), flameSize = new Vector3(2.4f, 4, 7),
            maxActiveTime = 1.3f, delayForDamage = 0.25f, poisonsCount = 1,
            poisonEffectGenerationInfo = FireEffects.Burning.Once(),
        };
        var aim = Chassis.Muzzle(gaze.Children[0], DragonFigure.Mouth - neck, flame, null);
        flame.connectedGun = new Gun { usePhysicsGun = false, isResetLocalTransform = false, shotEffectPrefab = FireEffects.DragonFire };
        var mouth = new Node("Mouth") { LocalPosition = DragonFigure.Mouth, Components = { new Joint { Bone = Beast.Head }, flame.connectedGun } };
        machine.Body.Children.Add(mouth);
        var tail = new AreaMeleeBulletController { attackMask = LayerMask.Friends, damageDelay = 0.6f, radius = 3, offset = new Vector3(0, 0, 2.5f) };
        var near = new TriggerEventsTracker();
        var look = new Node("LookAt") { LocalPosition = neck + new Vector3(0, -1, 8) };
        var blow = new Node("Tail") { LocalPosition = Vector3.UnitY, Components = { tail } };
        var gazes = new IkLookComponent { lookAtPoint = look, lookAtSpeed = 5, lookAtConstraints = [new Aim { Bone = Beast.Neck, Target = look }] };
        machine.Body.Components.Add(gazes.lookAtConstraints[0]);
        machine.Body.Components.Add(gazes);
        machine.Body.Children.Add(look);
        var dragon = machine.Lead(new EnemyDragon
        {
            characterType = EnemyUnitType.Dragon, comboRandomInterval = new MinMaxValue(8, 12), ikLookComponent = gazes, meleeAttackLocalTrigger = near,
            fakeFlameEffectInfo = FireEffects.DragonFire.Once(mouth),
            flameAttackInfo = new()
            {
                damage = 3, attackAngleVariation = 0.4f, shouldRotateNeck = true,
                bulletController = flame, checkDirectionTransform = aim,
            },
            meleeAttackInfo = new()
            {
                damage = 70, attackAngleVariation = 2, shouldStopOnAttack = true, shouldStopMoveAnimation = true,
                bulletController = tail, checkDirectionTransform = blow,
            },
            comboAttackInfo = new() { shouldStopMoveAnimation = true, bulletController = flame, checkDirectionTransform = aim },
        }, gaze, aim);
        (dragon.weapon, dragon.deathEffectPrefab, dragon.respawnFlyDuration) = (flame.connectedGun, BlastEffects.ExplosionBoss, 2.5f);
        var node = Recruit.Enlist(dragon, Strength.Dragon, machine.Model, Layer.Enemy, new CapsuleCollider(1.8f, 4), new DyingMove());
        node.Children.Add(blow);
        node.Children.Add(new Node("Near") { Layer = Layer.EnemySight, Components = { new SphereCollider(4.2f) { IsTrigger = true }, near } });
        return Boss(node, 16).Heard("Roar", EnemySounds.DragonRoars).Heard("Blow", GunSounds.Melee);
    });

    /// <summary>He is used once, and his death has a camera.</summary>
    private static Node Boss(Node node, float metres)
    {
        var camera = new Node("DeathCamera")
        {
            LocalPosition = new Vector3(0, 0.7f, 1) * metres, LocalAngles = new Vector3(30, 180, 0),
            Components =
            {
                new VirtualCamera { Lens = 50, IsOn = false, Priority = 100 }, // near, or trees hide him, and wide, or he is cut off
                new VirtualCameraScale(),
            },
        };
        node.Children.Add(camera);
        node.Components.Add(new BossEnemyComponent { dieCamera = camera.Need<VirtualCamera>() });
        node.Need<Enemy>().healthSettings.shouldAddToPool = false;
        return node;
    }

    private static IEnumerable<Vector3> Circle(int count, float radius, float from = 0) =>
        Enumerable.Range(0, count).Select(i => Vector3.Transform(new Vector3(0, 0, radius), Turning.FromYaw(from + 360f * i / count)));
}
