namespace Content;

/// <summary>All that hangs below an enemy's vehicle or beast: its figure, what turns on it, who sits in it, and the places over it.</summary>
/// <param name="size">metres that others keep away from its middle</param>
/// <param name="hover">metres over the ground</param>
internal sealed class Machine(Figure figure, float height, float size, float hover = 0) : Chassis(figure, height, size, HealthBars.Enemy, hover)
{
    private const float BoneMass = 0.4f;

    /// <summary>A wheel, or a fork, that steers about its own z.</summary>
    public Node SteeredWheel(int bone, Vector3 at) =>
        Hang(new Node("Wheel")
        {
            LocalPosition = at, LocalAngles = new Vector3(90, 0, 0), Components = { new Joint { Bone = bone, Mode = JointMode.TurnsBone } },
        });

    /// <summary>It falls to the ground as a whole.</summary>
    public ObjectRagdoll FallingBody(float radius)
    {
        var bone = new Node("Wreck")
        {
            Layer = Layer.Debris,
            Components =
            {
                new Joint { Bone = 0 }, new Body { Mass = BoneMass, Drag = 0.5f, SpinDrag = 1, Turns = Axes.All, IsKinematic = true },
                new SphereCollider(radius), new ObjectBone(),
            },
        };
        Body.Children.Add(bone);
        var ragdoll = new ObjectRagdoll { bones = { bone.Need<ObjectBone>() }, mainBone = bone.Need<ObjectBone>() };
        Body.Components.Add(ragdoll);
        return ragdoll;
    }

    /// <summary>Makes the enemy look and aim like this. Its strength remains to be set.</summary>
    public T Lead<T>(T enemy, Node? turret = null, Node? muzzle = null) where T : Enemy
    {
        enemy.model = Model;
        enemy.glowComponent = Glow;
        enemy.unitDataBehaviour = Data;
        enemy.rotationTransform = turret;
        enemy.bulletController = muzzle?.Get<BaseBulletController>();
        enemy.weapon = muzzle?.Get<Gun>();
        enemy.rotationSpeed = 5;
        enemy.bodyRotationSpeed = 6;
        enemy.isNeedRotateByXAxis = Body.LocalPosition.Y > 0;
        enemy.respawnOffset = 8;
        enemy.respawnFlyDuration = 1.5f;
        enemy.respawnRotationStrength = 6;
        enemy.deathEffectPrefab = BlastEffects.ExplosionLarge;
        enemy.flyCurve = Curve.Through((0, 0), (0.5f, 0.25f), (1, 1));
        enemy.yAdditionalHideModel = -2 * Data.YOffsetForCenterObject; // all of it, before it vanishes
        enemy.canShowDamageNotifications = true;
        if (enemy is EnemyVehicle vehicle)
            vehicle.trails = Trails;
        return enemy;
    }
}
