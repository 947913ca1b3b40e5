namespace Engine.Tests;

/// <summary>Everything at once: units, bullets, pickups, figures, zones, things that come and go.</summary>
public class BattleTests
{
    private sealed class Battle : Component, IPhysicsStep
    {
        private readonly Random dice = new(7);
        private readonly Body[] units, bullets, things;
        private int step;

        public Battle()
        {
            new Yard().Ground.Destroy(); // a witness there would write texts
            Add(Yard.Floor, new Vector3(0, -0.5f, 0), new BoxCollider(100, 1, 100));
            for (var i = 0; i < 30; i++)
                Add(Yard.Thing, Anywhere(1), new BoxCollider(2, 2, 1)).Angles = new Vector3(0, i * 57, 0);
            units = Make(100, i => new Body { Drag = 15.3f }, _ => new CapsuleCollider(0.35f, 1.8f), Yard.Unit, 0);
            foreach (var unit in units)
                unit.Node.Children.Add(new Node { Layer = Yard.Zone, Components = { new SphereCollider(8) { IsTrigger = true }, new Ear(this) } });
            bullets = Make(60, _ => new Body { IsSwept = true }, _ => new SphereCollider(0.08f), Yard.Bullet, 1);
            things = Make(40, _ => new Body { HasGravity = true, Turns = Axes.All },
                i => i % 2 == 0 ? new SphereCollider(0.2f) : new BoxCollider(0.5f, 0.3f, 0.4f), Yard.Thing, 5);
            for (var i = 0; i < 5; i++)
                new Figure(Anywhere(1)).FallLimp();
            Add(Yard.Floor, Vector3.Zero, this);
        }

        public int News { get; private set; }

        public string State => string.Join(" ", units.Concat(bullets).Concat(things).Select(body => $"{body.Position} {body.Rotation}")) + News;

        public void PhysicsStep()
        {
            step++;
            foreach (var unit in units)
                unit.AddVelocity(Vector3.Normalize(new Vector3(MathF.Sin(step * 0.003f) * 20, 0, 5) - unit.Position) * 0.6f);
            var bullet = bullets[step % bullets.Length];
            bullet.Position = Anywhere(1);
            bullet.Velocity = new Vector3(dice.NextSingle() - 0.5f, 0, dice.NextSingle() - 0.5f) * 60;
            var thing = things[step % things.Length];
            if (step % 3 == 0)
                thing.Node.IsOn = !thing.Node.IsOn;
            if (step % 20 == 0)
                Fell(units[step / 20 % units.Length]);
            if (step % 50 == 0)
                thing.AddBlast(thing.Position - Vector3.UnitY, 300, 2);
        }

        private sealed class Ear(Battle battle) : Component, ITouched, ICollided
        {
            public void Entered(Collider own, Collider other) => battle.News++;
            public void Left(Collider own, Collider other) => battle.News++;
            public void Struck(in Collision collision) => battle.News++;
        }

        private Vector3 Anywhere(float height) => new(dice.NextSingle() * 40 - 20, height, dice.NextSingle() * 40 - 20);

        private Body[] Make(int count, Func<int, Body> body, Func<int, Collider> shape, int layer, float height) =>
            Enumerable.Range(0, count).Select(i => Add(layer, Anywhere(height), body(i), shape(i), new Ear(this)).Need<Body>()).ToArray();

        /// <summary>Whoever stands falls limp, and whoever lies gets up.</summary>
        private static void Fell(Body unit)
        {
            var falls = unit.Turns == Axes.None;
            unit.Turns = falls ? Axes.All : Axes.None;
            unit.HasGravity = falls;
            if (!falls)
                unit.Node.SetPose(unit.Position with { Y = 0 }, Quaternion.Identity);
        }

        private static Node Add(int layer, Vector3 place, params ReadOnlySpan<Component> components)
        {
            var node = new Node { Layer = layer, Position = place };
            node.Components.Add(components);
            Scenes.Active.Add(node);
            return node;
        }
    }

    [Fact]
    public void TheSameBattleEndsTheSameWayAndAllocatesNothingOnItsWay()
    {
        var battle = new Battle();
        Yard.Run(80);
        var state = battle.State;
        Assert.DoesNotContain("NaN", state);
        Assert.True(battle.News > 10_000);

        battle = new Battle();
        Yard.Run(80);
        Assert.Equal(state, battle.State);
        Assert.InRange(Memory.CostOf(static () => Yard.Run(10)), 0, 100); // the runtime's own crumbs
    }
}
