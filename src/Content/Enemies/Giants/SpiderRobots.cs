namespace Content;

public static partial class Foes
{
    /// <summary>Quick on its legs, and soon among the squad. It knows webs.</summary>
    public static readonly EnemyKind SpiderRobots = new("SpiderRobot", EnemyUnitType.SpiderRobot)
    {
        Strength = new(Health: 700, Speed: 0.052f, Sight: 4, Damage: 8, Rate: 3, Steel: 50, Coins: 20),
        Gap = Wide, Sides = ThreeAbreast, Lightness = 0.5f,
        Recipe = static kind =>
        {
            const float Size = 1.5f;
            var machine = new Machine(SpiderRobotFigure.Figure, 1.6f, 1);
            var turret = machine.SideTurret(SpiderRobotFigure.Gun, new Vector3(0, 0.80f, 0.16f) * Size);
            var muzzle = Chassis.Muzzle(turret.Children[0], new Vector3(0, 0.16f, 0.42f) * Size,
                new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle);
            var spider = machine.Lead(new Enemy { ragdoll = machine.FallingBody(0.5f) }, turret, muzzle);
            return Recruit.Enlist(spider, kind.Strength, machine.Model, Layer.Enemy, new CapsuleCollider(0.8f, 1.7f),
                new UntouchableToWebTrapEnemyComponent());
        },
    };
}
