namespace Engine.Tests;

/// <summary>A floor at height 0, somebody who writes down what happens, and the few calls that most tests of the physics share.</summary>
internal sealed class Yard
{
    public const int Floor = 0, Unit = 1, Zone = 2, Bullet = 3, Bone = 4, Thing = 5;

    /// <summary>What the components on all nodes have heard, as "Node verb other".</summary>
    private readonly List<string> heard = [];

    public Yard()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Layers.MeetAll();
        Layers.MeetOnly(Bone, Floor, Zone);
        Layers.Meet(Zone, Floor, false);
        Ground = Add("Ground", Floor, new Vector3(0, -0.5f, 0), new BoxCollider(100, 1, 100));
    }

    public Node Ground { get; }

    /// <summary>All news since the last look.</summary>
    public string Heard
    {
        get
        {
            var all = string.Join(", ", heard);
            heard.Clear();
            return all;
        }
    }

    /// <summary>A component that writes down what its node hears.</summary>
    public Component Listen() => new Witness(heard);

    public Node Add(string name, int layer, Vector3 place, params ReadOnlySpan<Component> components)
    {
        var node = new Node(name) { Layer = layer, Position = place };
        foreach (var component in components)
            node.Components.Add(component);
        node.Components.Add(Listen());
        Scenes.Active.Add(node);
        return node;
    }

    public Body AddThing(Collider shape, Vector3 place, string name = "Thing")
    {
        var body = new Body { HasGravity = true, Turns = Axes.All };
        Add(name, Thing, place, body, shape);
        return body;
    }

    /// <summary>Upright, without gravity, slowed by drag, with its place at its feet: like every unit of the game.</summary>
    public Body AddUnit(Vector3 place, string name = "Unit", float drag = 15.3f)
    {
        var body = new Body { Drag = drag };
        Add(name, Unit, place, body, new CapsuleCollider(0.35f, 1.8f));
        return body;
    }

    public Body AddBullet(Vector3 place, float speed)
    {
        var body = new Body { IsSwept = true, Velocity = new Vector3(speed, 0, 0) };
        Add("Bullet", Bullet, place, body, new SphereCollider(0.08f));
        return body;
    }

    public Node AddZone(Collider shape, Vector3 place, string name = "Zone")
    {
        shape.IsTrigger = true;
        return Add(name, Zone, place, shape);
    }

    public static void Step() => App.Frame(Clock.PhysicsStep);

    public static void Run(float seconds, Action? eachStep = null)
    {
        for (var step = 0; step < MathF.Round(seconds / Clock.PhysicsStep); step++)
        {
            eachStep?.Invoke();
            Step();
        }
    }

    public static void Near(Vector3 expected, Vector3 actual, float metres = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) <= metres, $"expected {expected}, got {actual}");

    private sealed class Witness(List<string> heard) : Component, ITouched, ICollided
    {
        public void Entered(Collider own, Collider other) => heard.Add($"{own.Node.Name} entered {other.Node.Name}");
        public void Left(Collider own, Collider other) => heard.Add($"{own.Node.Name} left {other.Node.Name}");
        public void Struck(in Collision collision) => heard.Add($"{collision.Own.Node.Name} struck {collision.Other.Node.Name}");
        public void Parted(in Collision collision) => heard.Add($"{collision.Own.Node.Name} parted from {collision.Other.Node.Name}");
    }
}
