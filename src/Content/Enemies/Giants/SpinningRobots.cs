namespace Content;

public static partial class Foes
{
    /// <summary>Now and then it fires all around.</summary>
    public static readonly EnemyKind SpinningRobots = new("SpinningRobot", EnemyUnitType.SpinningRobot)
    {
        Figure = RobotFigures.SpinningEnemy,
        Strength = new(Health: 1600, Speed: 0.03f, Sight: 7, Damage: 30, Rate: 1, Steel: 90, Coins: 38),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.25f,
        Recipe = static kind =>
        {
            const int Guns = 4;
            var guns = new MultipleGunsBulletsController();
            var robot = new EnemySpinningRobot
            {
                specialAttackChance = 0.25f, attacksPerSpin = 4, spinsCount = 2, specialAttackBulletDamage = 10,
                specialAttackBulletPrefab = EnemyShots.Plasma, specialAttackRotateAnimation = new TweenAnimationInfo(2, 0),
            };
            var node = Recruit.OnFoot(robot, kind, guns, MuzzleEffects.EnemyRattle, new LoopOfLife { loop = EnemyEffects.Blades });
            robot.bulletDamage = kind.Strength.Damage / Guns;
            robot.deathEffectPrefab = BlastEffects.ExplosionLarge;
            var size = kind.Figure.Skeleton.Size;
            for (var i = 0; i < Guns; i++)
            {
                var at = new Vector3(0, 0.88f, 0) + Vector3.Transform(new Vector3(0, 0, 0.42f), Turning.FromYaw(90 * i));
                guns.allControllers.Add(ShoulderGun(robot, null, at * size, 0.46f * size, 90 * i));
            }
            return node.Heard("Step", MachineSounds.IronStep);
        },
    };
}
