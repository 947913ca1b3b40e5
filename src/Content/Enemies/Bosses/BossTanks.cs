using static Game.BossTank.BossAttackType;

namespace Content;

public static partial class Foes
{
    /// <summary>Marks where its shells will fall: watch the ground. Its small turret barks straight at the squad, and throws bombs in the snow.</summary>
    public static readonly EnemyKind BossTanks = new("BossTank", EnemyUnitType.BossTank)
    {
        Strength = new(Health: 6000, Speed: 0.018f, Sight: 12, Damage: 80, Rate: 0, Steel: 250, Coins: 150, Gold: 10),
        Gap = Wide, Sides = [0], Lightness = 0.1f,
        Recipe = static kind =>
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
            var cupola = machine.Turret(BossTankFigure.Cupola, BossTankFigure.CupolaAt);
            var gun = new BulletController { bulletPrefab = EnemyShots.Shell };
            var aiming = Recruit.Attached(EnemyEffects.Charge);
            var bark = Recruit.Attached(MuzzleEffects.EnemyCannon);
            var barrel = new Node("Barrel") { LocalPosition = BossTankFigure.CupolaMuzzle, Components = { gun }, Children = { aiming.Node, bark.Node } };
            cupola.Children.Add(barrel);
            gun.OnBulletFired += _ => bark.PlayEffectWithoutDestroy();
            var boss = machine.Lead(new BossTank
            {
                minMaxAngleForBodyRotation = new MinMaxValue(-180, 180),
                turret = turret, bulletPosition = mortars, shootEffect = flash,
                bullet = EnemyShots.BossShell, targetEffect = EnemyEffects.ShellMark,
                bulletForce = 20, bulletDestroyDelay = 1, bulletSpawnDelay = 0.6f, bulletSpawnHeight = 12,
                firstAttackDelay = 2, attacksDelay = 3, fireDelay = 0.35f, attacksOffset = 2,
                verticalAttacksCount = 5, horizontalAttacksCount = 5, rectangleAttacksCount = 6,
                randomAttackBorders = new MinMaxVector3(new Vector3(-5, 0, 4), new Vector3(5, 0, 12)),
                meleeAttackRange = 4, meleeAttackPoints = [.. Circle(6, 3.5f)], attackPoints = [.. Circle(4, 7), .. Circle(4, 9, 45)],
                canUseForwardAttack = LevelManager.Weather != WeatherType.Winter, canUseBombAttack = true,
                specialTurret = cupola, specialBulletController = gun, specialAttackEffect = aiming, tankBulletRange = 16,
                bombPrefab = EnemyShots.BossShell, bombStartPosition = barrel, specialDamage = 100,
                attackWeights =
                {
                    new() { bossAttackType = VerticalAttack, weight = 2 }, new() { bossAttackType = HorizontalAttack, weight = 2 },
                    new() { bossAttackType = RectangleAttack, weight = 2 }, new() { bossAttackType = AttackByPoints, weight = 1 },
                    new() { bossAttackType = SpecialAttack, weight = 2 },
                },
            });
            boss.deathEffectPrefab = BlastEffects.ExplosionBoss;
            var node = Recruit.Enlist(boss, kind.Strength, machine.Model, Layer.Enemy, new CapsuleCollider(2.1f, 4.2f),
                new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck()).Wrecked(3.8f, 4.8f);
            node.Components.Add(Plate.Hang(
                machine.Body,
                new(new(2.34f, 0.85f, 1.1f), 0, 0.85f, 1.7f), new(new(-2.34f, 0.85f, -1.1f), 180, 0.65f, 1.7f),
                new(new(2.34f, 0.85f, -1.1f), 0, 0.4f, 1.7f), new(new(-2.34f, 0.85f, 1.1f), 180, 0.2f, 1.7f)));
            node.Components.Add(Cracks(machine, figure));
            node.Children.Add(new Node("Ahead")
            {
                Layer = Layer.EnemyZone,
                Components = { new BoxCollider(3.6f, 1, 1.2f) { IsTrigger = true, Centre = new Vector3(0, 2, 2.8f) }, new KeepsDistance { Enough = 6.3f } },
            });
            return Recruit.Boss(Recruit.Showering(node, kind.Strength), 13);
        },
    };

    /// <summary>It bursts with a bang, and fire shows below.</summary>
    private static ChangeSkinByHealthFactorUnitComponent Cracks(Machine machine, Figure figure)
    {
        var skins = new UpgradedSkinComponent();
        for (var stage = 0; stage < figure.Skins.Count; stage++)
            skins.skinsByUpgradeInfo[stage] = new SkinsList { skins = { new SkinInfo { renderer = machine.Data.MainMesh, skinMesh = figure.Skins[stage] } } };
        machine.Body.Components.Add(skins);
        return new ChangeSkinByHealthFactorUnitComponent
        {
            healthFactorsToChangeSkin = [0.75f, 0.5f, 0.25f], upgradedSkinComponent = skins, delayBeforeChangeSkin = 0.1f,
            changeSkinEffect = BlastEffects.ExplosionLarge.Once(machine.Data.EffectPositionTransform),
        };
    }

    private static IEnumerable<Vector3> Circle(int count, float radius, float from = 0) =>
        Enumerable.Range(0, count).Select(i => Vector3.Transform(new Vector3(0, 0, radius), Turning.FromYaw(from + 360f * i / count)));
}
