namespace Content;

public static partial class Foes
{
    /// <summary>Fires four guns at once.</summary>
    public static readonly EnemyKind Robots = new("Robot", EnemyUnitType.Robot)
    {
        Figure = RobotFigures.Enemy,
        Strength = new(Health: 1300, Speed: 0.03f, Sight: 7, Damage: 6, Rate: 1.5f, Steel: 80, Coins: 34),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.25f,
        Recipe = static kind =>
        {
            var robot = new EnemyRobot();
            var node = Recruit.OnFoot(robot, kind,
                new BulletController { bulletPrefab = EnemyShots.HeavyBullet }, MuzzleEffects.EnemyRattle,
                new TornOff(robot.allControllers));
            robot.deathEffectPrefab = BlastEffects.ExplosionLarge;
            var size = kind.Figure.Skeleton.Size;
            robot.allControllers.Add(ShoulderGun(robot, RobotFigures.ShoulderGunR, new Vector3(0.30f, 1.16f, -0.10f) * size, 0.5f * size));
            robot.allControllers.Add(ShoulderGun(robot, RobotFigures.ShoulderGunL, new Vector3(-0.30f, 1.16f, -0.10f) * size, 0.5f * size));
            robot.allControllers.Add(ShoulderGun(robot, null, new Vector3(-0.36f, 0.9f, 0.2f) * size, 0.4f * size));
            var chest = robot.rotationTransform!;
            var shoulder = new Vector3(0.55f, 1.04f, 0) * size - chest.Parent!.LocalPosition;
            node.Components.Add(Plate.Hang(chest.Children[0], new(shoulder, 0, 0.6f), new(shoulder with { X = -shoulder.X }, 180, 0.3f)));
            return Recruit.HeavierLater(node, kind.Strength).Heard("Step", MachineSounds.IronStep);
        },
    };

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
