namespace Engine.Tests;

public class TriggerTests
{
    private const string Met = "Zone entered Unit, Unit entered Zone", Parted = "Zone left Unit, Unit left Zone";

    /// <summary>A unit stands in a zone; then something happens, and the next step tells this.</summary>
    public static TheoryData<string, string> Changes => new()
    {
        { "nothing", "" },
        { "walks out", Parted },
        { "collider off", "" },
        { "collider off and on", Met },
        { "node off", "" },
        { "node off and on", Met },
        { "body component off", "" },
        { "listeners off, walks out", Parted }, // they have no steps, but contacts reach them
        { "destroyed", "" },
        { "zone destroyed", "" },
        { "pooled", "" },
        { "pooled and taken again", Met },
        { "zone off and on", Met },
        { "zone grows", "" },
        { "zone shrinks", Parted },
        { "zone moves away", Parted },
        { "other layer", "" },
        { "other layer and back", Met },
        { "ignored", "" },
        { "ignored and heeded", Met },
        { "ignored, off and on", Met },
        { "asleep", "" },
        { "asleep, zone off and on", Met },
        { "asleep, zone shrinks", Parted },
        { "body destroyed", "" },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void ATriggerTellsWhoCameAndWhoWalkedOutAndNoMore(string change, string expected)
    {
        var yard = new Yard();
        var template = new Template<Node>("Unit", () => new Node
        {
            Layer = Yard.Unit,
            Components = { new Body { Drag = 15 }, new CapsuleCollider(0.35f, 1.8f), yard.Listen() },
        });
        var sphere = new SphereCollider(3);
        var zone = yard.AddZone(sphere, new Vector3(0, 2, 0));
        var place = new Vector3(0, 0.5f, 1);
        var unit = Pool.Take(template, place);
        Yard.Step();
        Assert.Equal(Met, yard.Heard);
        var collider = unit.Need<Collider>();

        if (change.StartsWith("asleep"))
        {
            Yard.Run(2);
            Assert.True(unit.Need<Body>().IsAsleep);
        }
        switch (change)
        {
            case "walks out": unit.Position += new Vector3(0, 0, 4); break;
            case "collider off": collider.IsOn = false; break;
            case "collider off and on": collider.IsOn = false; collider.IsOn = true; break;
            case "node off": unit.IsOn = false; break;
            case "node off and on": unit.IsOn = false; unit.IsOn = true; break;
            case "body component off": unit.Need<Body>().IsOn = false; break;
            case "listeners off, walks out": unit.Components[^1].IsOn = zone.Components[^1].IsOn = false; unit.Position += new Vector3(0, 0, 4); break;
            case "destroyed": unit.Destroy(); break;
            case "zone destroyed": zone.Destroy(); break;
            case "pooled": Pool.Return(unit); break;
            case "pooled and taken again": Pool.Return(unit); Assert.Same(unit, Pool.Take(template, place)); break;
            case "zone off and on" or "asleep, zone off and on": zone.IsOn = false; zone.IsOn = true; break;
            case "zone grows": sphere.Radius = 6; break;
            case "zone shrinks" or "asleep, zone shrinks": sphere.Radius = 0.1f; break;
            case "zone moves away": zone.Position += new Vector3(9, 0, 0); break;
            case "other layer": unit.Layer = Yard.Floor; break;
            case "other layer and back": unit.Layer = Yard.Floor; unit.Layer = Yard.Unit; break;
            case "ignored": Physics.Ignore(sphere, collider); break;
            case "ignored and heeded": Physics.Ignore(sphere, collider); Yard.Step(); Physics.Ignore(sphere, collider, false); break;
            case "ignored, off and on": Physics.Ignore(sphere, collider); collider.IsOn = false; collider.IsOn = true; break;
            case "body destroyed": unit.Need<Body>().Destroy(); break;
        }
        Yard.Step();
        Assert.Equal(expected, yard.Heard);
        Yard.Step();
        Assert.Equal("", yard.Heard);
    }

    [Fact]
    public void EachColliderOfABodyEntersAndLeavesForItself()
    {
        var yard = new Yard();
        yard.AddZone(new BoxCollider(2, 9, 2), Vector3.Zero);
        var unit = yard.AddUnit(new Vector3(-4, 0.5f, 0));
        unit.Node.Children.Add(new Node("Belt") { Layer = Yard.Zone, Components = { new SphereCollider(1) { IsTrigger = true }, yard.Listen() } });
        Yard.Run(4, () => unit.AddVelocity(new Vector3(1, 0, 0)));
        Assert.Equal("Zone entered Belt, Belt entered Zone, Zone entered Unit, Unit entered Zone, " +
            "Zone left Unit, Unit left Zone, Zone left Belt, Belt left Zone", yard.Heard);
    }

    [Theory]
    [InlineData(true, true, "entered")] // trigger with trigger counts
    [InlineData(false, true, "entered")]
    [InlineData(false, false, "struck")]
    public void TwoMeetIfOneOfThemHasABody(bool trigger, bool otherTrigger, string verb)
    {
        var yard = new Yard();
        yard.Add("One", Yard.Thing, new Vector3(0, 3, 0), new SphereCollider(1) { IsTrigger = trigger });
        var other = yard.Add("Other", Yard.Thing, new Vector3(1, 3, 0), new SphereCollider(1) { IsTrigger = otherTrigger });
        Yard.Step();
        Assert.Equal("", yard.Heard);
        other.Components.Add(new Body { IsKinematic = true });
        Yard.Step();
        Assert.Equal($"One {verb} Other, Other {verb} One", yard.Heard);
        Yard.Step();
        Assert.Equal("", yard.Heard);
    }

    /// <summary>Zones of all forms against units, balls and turned boxes: near misses and near hits.</summary>
    public static TheoryData<Collider, Vector3, Collider, Vector3, bool> Shapes => new()
    {
        { new SphereCollider(2), default, new SphereCollider(0.5f), new Vector3(2.4f, 1, 0), false },
        { new SphereCollider(2), default, new SphereCollider(0.5f), new Vector3(2.2f, 1, 0), true },
        { new SphereCollider(1), default, new CapsuleCollider(0.35f, 1.8f), new Vector3(0, 1.1f, 0), false },
        { new SphereCollider(1), default, new CapsuleCollider(0.35f, 1.8f), new Vector3(0, 0.9f, 0), true },
        { new BoxCollider(4, 1, 1), new Vector3(0, 45, 0), new CapsuleCollider(0.35f, 1.8f), new Vector3(1.3f, 0, -1.3f), true },
        { new BoxCollider(4, 1, 1), new Vector3(0, 45, 0), new CapsuleCollider(0.35f, 1.8f), new Vector3(1.3f, 0, 1.3f), false },
        { new BoxCollider(4, 1, 1), new Vector3(0, 0, 60), new SphereCollider(0.3f), new Vector3(1, 1.7f, 0), true },
        { new BoxCollider(4, 1, 1), new Vector3(0, 0, 60), new SphereCollider(0.3f), new Vector3(1, -1.7f, 0), false },
        { new CapsuleCollider(0.5f, 4) { Centre = default }, new Vector3(90, 0, 0), new SphereCollider(0.3f), new Vector3(0, 0, 2.2f), true },
        { new CapsuleCollider(0.5f, 4) { Centre = default }, new Vector3(90, 0, 0), new SphereCollider(0.3f), new Vector3(0, 2.2f, 0), false },
        { new SphereCollider(1), default, new BoxCollider(2, 2, 2), new Vector3(1.7f, 0, 1.8f), false },
        { new SphereCollider(1), default, new BoxCollider(2, 2, 2), new Vector3(1.7f, 0, 1.6f), true },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void ATriggerFeelsExactlyWhatItsShapeHolds(Collider zone, Vector3 angles, Collider other, Vector3 place, bool isInside)
    {
        var yard = new Yard();
        yard.AddZone(zone, new Vector3(5, 20, 5)).Angles = angles;
        yard.Add("Other", Yard.Thing, new Vector3(5, 20, 5) + place, new Body(), other);
        Yard.Step();
        Assert.Equal(isInside ? "Zone entered Other, Other entered Zone" : "", yard.Heard);
    }

    /// <summary>Most steps need no look at a trigger, since nobody is near its border: none must be missed.</summary>
    [Fact]
    public void NobodySlipsIntoAWanderingTriggerUnheard()
    {
        var yard = new Yard();
        var dice = new Random(1);
        Vector3 Somewhere(float reach) => new(dice.NextSingle() * 2 * reach - reach, 0, dice.NextSingle() * 2 * reach - reach);
        var units = Enumerable.Range(0, 12).Select(_ => yard.AddUnit(Somewhere(6))).ToArray();
        var guests = new Guests();
        var beam = yard.Add("Beam", Yard.Zone, Vector3.Zero, new Body { IsKinematic = true }, new BoxCollider(9, 3, 1) { IsTrigger = true }, guests);
        var found = new Collider[units.Length];
        Yard.Step();
        Yard.Run(20, () =>
        {
            Assert.Equal(Physics.Overlap(beam.Position, new Vector3(9, 3, 1), beam.Rotation, Layers.Mask(Yard.Unit), found), guests.Inside.Count);
            foreach (var unit in units)
                unit.AddVelocity(Somewhere(3));
            beam.Angles += new Vector3(0, dice.NextSingle() * 3, 0);
            beam.Position = new Vector3(MathF.Sin((float)Clock.Seconds), 0, 0);
        });
        Assert.True(guests.Arrivals > 30);
    }

    [Fact]
    public void WhoeverIsKilledByEarlierNewsHearsNoMore()
    {
        var yard = new Yard();
        var unit = yard.AddUnit(Vector3.Zero);
        yard.AddZone(new SphereCollider(2), Vector3.Zero, "First").Components.Add(new Killer());
        yard.AddZone(new SphereCollider(2), Vector3.Zero, "Second");
        Yard.Step();
        Assert.Equal("Unit entered First, First entered Unit", yard.Heard);
        Assert.False(unit.Exists());
    }

    private sealed class Guests : Component, ITouched
    {
        public HashSet<Collider> Inside { get; } = [];
        public int Arrivals { get; private set; }

        public void Entered(Collider own, Collider other)
        {
            Inside.Add(other);
            Arrivals++;
        }

        public void Left(Collider own, Collider other) => Inside.Remove(other);
    }

    private sealed class Killer : Component, ITouched
    {
        public void Entered(Collider own, Collider other) => other.Node.Destroy();
    }
}
