namespace Game.Tests;

/// <summary>Level ground, a squad's controller, and units with nothing to them but what they do.</summary>
internal static class Field
{
    public static PlayerController Open()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Layers.MeetAll();
        Layers.MeetOnly(Layer.SquadSight, Layer.Enemy);
        Layers.MeetOnly(Layer.EnemySight, Layer.Squad);
        Layers.MeetOnly(Layer.Ground);
        Place(Layer.Ground, Vector3.Zero, new BoxCollider(100, 2, 100) { Centre = new Vector3(0, -1, 0) }, new BatchRaycastManager());
        var squad = new PlayerController { canReceiveDamage = true };
        Place(Layer.Default, Vector3.Zero, squad);
        return squad;
    }

    public static Node Wall(Vector3 at) => Place(Layer.Obstacle, at, new BoxCollider(3, 4, 0.5f));

    public static BasePlayer Soldier(Vector3 at = default, Action<BasePlayer>? author = null)
    {
        var sight = new PlayerActivator();
        var unit = new BasePlayer { playerActivator = sight };
        return Enlist(unit, author, Layer.Squad, at, sight, Layer.SquadSight);
    }

    public static Enemy Enemy(Vector3 at, Action<Enemy>? author = null) => Enemy<Enemy>(at, author);

    public static T Enemy<T>(Vector3 at, Action<T>? author = null) where T : Enemy, new()
    {
        var sight = new EnemyActivator();
        var unit = new T { enemyActivator = sight };
        Enlist(unit, author, Layer.Enemy, at, sight, Layer.EnemySight);
        unit.Rigidbody!.Drag = 15.3f;
        return unit;
    }

    public static void Run(float seconds, float frameSeconds = Clock.PhysicsStep)
    {
        for (var frames = MathF.Round(seconds / frameSeconds); frames > 0; frames--)
            App.Frame(frameSeconds);
    }

    /// <summary>Points of a route.</summary>
    public static List<Node> Way(params ReadOnlySpan<Vector3> places)
    {
        var points = new List<Node>();
        foreach (var place in places)
            points.Add(Place(Layer.Default, place));
        return points;
    }

    private static T Enlist<T>(T unit, Action<T>? author, int layer, Vector3 at, CharacterActivator sight, int sightLayer) where T : BaseCharacter
    {
        var chest = new Node("Chest");
        var barrel = new Node("Barrel") { LocalPosition = Vector3.UnitY };
        var model = new Node("Model") { Components = { new UnitDataBehaviour() }, Children = { chest, barrel } };
        barrel.Components.Add(new Weapon());
        unit.model = model;
        unit.bulletController = barrel.Get<Weapon>();
        unit.useCustomTransformForCheckBulletDirection = true;
        unit.customTransformForCheckBulletDirection = barrel;
        unit.healthSettings = new HealthSettings { healthPoints = 100, canHeal = false, respawnTime = 1 };
        unit.fireRate = 2;
        unit.bulletDamage = 10;
        unit.rotationSpeed = 12;
        author?.Invoke(unit);
        Scenes.Active.Add(new Node(typeof(T).Name)
        {
            Layer = layer,
            LocalPosition = at,
            Components = { new Body { Drag = 20 }, new CapsuleCollider(0.35f, 1.8f), unit },
            Children = { model, new Node("Sight") { Layer = sightLayer, Components = { new SphereCollider(8) { IsTrigger = true }, sight } } },
        });
        unit.Initialize();
        return unit;
    }

    private static Node Place(int layer, Vector3 at, params Component[] components)
    {
        var node = new Node { Layer = layer, LocalPosition = at };
        node.Components.Add(components);
        Scenes.Active.Add(node);
        return node;
    }
}
