namespace Content;

/// <summary>All that hangs below a vehicle or a beast: its figure, what turns on it, who sits in it, and the places over it.</summary>
internal sealed class Machine
{
    private const float BoneMass = 0.4f;

    private readonly ModelView view;
    private readonly GlowComponent glow;

    /// <param name="size">metres that others keep away from its middle</param>
    /// <param name="hover">metres over the ground</param>
    public Machine(Figure figure, float height, float size, float hover = 0)
    {
        view = new ModelView { Model = figure.Model };
        glow = new GlowComponent { renderer = view };
        Data = new UnitDataBehaviour
        {
            mainMesh = view, unitSize = size, yOffsetForCenterObject = hover + height / 2, baseUiUnitHealthBar = HealthBars.Enemy,
            lowHpEffectHandler = FireEffects.BlackSmoke, healthBarScaleMultiplier = 1.4f,
        };
        Body = new Node("Body") { LocalPosition = new Vector3(0, hover, 0), Components = { view, new Animator { Figure = figure }, Data, glow } };
        Data.healthbarPositionTransform = Place("HealthBar", height + 0.4f);
        Data.damageNotificationTransform = Place("Damage", height + 0.5f);
        Data.notificationsTransform = Place("Notifications", height + 0.6f);
        Data.effectPositionTransform = Place("Effects", height / 2);
        Model = new Node("Model") { Children = { Body } };

        Node Place(string name, float above)
        {
            var place = new Node(name) { LocalPosition = new Vector3(0, above, 0) };
            Body.Children.Add(place);
            return place;
        }
    }

    public Node Model { get; }

    /// <summary>Carries the figure.</summary>
    public Node Body { get; }
    public UnitDataBehaviour Data { get; }

    /// <summary>Turns a bone by a node whose +z lies along the gun.</summary>
    public Node Turret(int bone, Vector3 at)
    {
        var turret = new Node("Turret") { LocalPosition = at, Components = { new Joint { Bone = bone, Mode = JointMode.TurnsBone } } };
        Body.Children.Add(turret);
        return turret;
    }

    /// <summary>The same by a node whose −x lies along the gun. What goes with it hangs on the node below, which looks ahead.</summary>
    /// <param name="bone">null if what is drawn turns by itself</param>
    public Node SideTurret(int? bone, Vector3 at)
    {
        var turret = new Node("Turret") { Children = { new Node("Ahead") { LocalAngles = new Vector3(0, -90, 0) } } };
        if (bone is { } turned)
            turret.Components.Add(new Joint { Bone = turned, Mode = JointMode.TurnsBone });
        Body.Children.Add(new Node("TurretFrame") { LocalPosition = at, LocalAngles = new Vector3(0, 90, 0), Children = { turret } });
        return turret;
    }

    /// <summary>A wheel, or a fork, that steers about its own z.</summary>
    public Node SteeredWheel(int bone, Vector3 at)
    {
        var wheel = new Node("Wheel") { LocalPosition = at, LocalAngles = new Vector3(90, 0, 0), Components = { new Joint { Bone = bone, Mode = JointMode.TurnsBone } } };
        Body.Children.Add(wheel);
        return wheel;
    }

    /// <summary>Somebody who is thrown out when it is over.</summary>
    /// <param name="moves">how he sits</param>
    public ObjectRagdoll Seat(ArmedPerson person, Vector3 at, Moves moves)
    {
        var hips = Fighter.Hips(person.Animator.Figure.Skeleton.Size);
        var ragdoll = new ObjectRagdoll { bones = { hips.Need<ObjectBone>() }, mainBone = hips.Need<ObjectBone>(), limp = person.Limp };
        person.Animator.Moves = moves;
        person.Model.LocalPosition = at;
        person.Model.Components.Add(ragdoll);
        person.Model.Children.Add(hips);
        Body.Children.Add(person.Model);
        return ragdoll;
    }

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
        (enemy.model, enemy.glowComponent, enemy.unitDataBehaviour, enemy.rotationTransform) = (Model, glow, Data, turret);
        enemy.bulletController = muzzle?.Get<BaseBulletController>();
        enemy.weapon = muzzle?.Get<Gun>();
        (enemy.rotationSpeed, enemy.bodyRotationSpeed, enemy.isNeedRotateByXAxis) = (5, 6, Body.LocalPosition.Y > 0);
        (enemy.respawnOffset, enemy.respawnFlyDuration, enemy.respawnRotationStrength) = (8, 1.5f, 6);
        (enemy.deathEffectPrefab, enemy.flyCurve) = (BlastEffects.ExplosionLarge, Curve.Through((0, 0), (0.5f, 0.25f), (1, 1)));
        enemy.canShowDamageNotifications = true;
        return enemy;
    }
}
