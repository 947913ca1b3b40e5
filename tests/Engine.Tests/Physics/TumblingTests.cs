namespace Engine.Tests;

public class TumblingTests
{
    private readonly Yard yard = new();

    public static TheoryData<string, float> Falling => new() { { "ball", 0.3f }, { "capsule", 0.2f }, { "crate", 0.3f }, { "plank", 0.05f } };

    private static Collider Shape(string name) => name switch
    {
        "ball" => new SphereCollider(0.3f),
        "capsule" => new CapsuleCollider(0.2f, 1) { Centre = default },
        "crate" => new BoxCollider(0.6f, 0.6f, 0.6f),
        _ => new BoxCollider(1.6f, 0.1f, 0.3f),
    };

    [Theory]
    [MemberData(nameof(Falling))]
    public void WhatFallsComesToRestOnTheFloorAndOnOpenGround(string name, float restingHeight)
    {
        yard.Add("Land", Yard.Floor, new Vector3(60, 0, 0), new LandCollider(new Vector2(0, 0), new Vector2(20, 20), 1, (_, _) => 0));
        foreach (var x in new[] { 0f, 70 })
        {
            var thing = yard.AddThing(Shape(name), new Vector3(x, 3, 10), name);
            thing.Node.Rotation = Quaternion.CreateFromYawPitchRoll(0.5f, 0.7f, 1.1f);
            thing.Velocity = new Vector3(2, 0, 1);
            thing.SpinDrag = thing.Drag = 0.5f;
            var weightless = new SphereCollider(4) { IsTrigger = true };
            thing.Node.Children.Add(new Node { Layer = Yard.Zone, LocalPosition = Vector3.UnitX, Components = { weightless } });
            Yard.Run(8);
            Assert.True(thing.IsAsleep, $"the {name} at {x} still moves at {thing.Velocity} with a spin of {thing.Spin}");
            Assert.Equal(restingHeight, thing.Position.Y, 0.02f);
        }
    }

    [Fact]
    public void AThingHasStruckOnceUntilItIsThrownUp()
    {
        var crate = yard.AddThing(new BoxCollider(1, 1, 1), new Vector3(0, 0.6f, 0), "Crate");
        Yard.Run(3);
        Assert.Equal("Ground struck Crate, Crate struck Ground", yard.Heard);
        crate.Velocity = 5 * Vector3.UnitY;
        Yard.Run(0.2f);
        Assert.Equal("Ground parted from Crate, Crate parted from Ground", yard.Heard);
    }

    [Fact]
    public void AStackStandsSleepsAndFallsWhenItsFootIsTakenAway()
    {
        var stack = Enumerable.Range(0, 5).Select(i => yard.AddThing(new BoxCollider(1, 1, 1), new Vector3(0, 0.52f + i * 1.02f, 0))).ToArray();
        Yard.Run(4);
        for (var i = 0; i < stack.Length; i++)
        {
            Assert.True(stack[i].IsAsleep);
            Yard.Near(new Vector3(0, 0.5f + i, 0), stack[i].Position, 0.05f);
        }

        stack[0].Node.Destroy();
        Yard.Run(3);
        Assert.Equal(3.5f, stack[4].Position.Y, 0.1f);
        stack[1].Node.Position = new Vector3(20, 0.5f, 0);
        Yard.Run(3);
        Assert.Equal(2.5f, stack[4].Position.Y, 0.1f);
    }

    [Fact]
    public void ASleeperIsWokenByAPushABlowAndABlast()
    {
        var crate = yard.AddThing(new BoxCollider(1, 1, 1), new Vector3(0, 0.5f, 0));
        var wakers = new Action[]
        {
            () => crate.AddVelocity(new Vector3(2, 0, 0)),
            () => yard.AddThing(new SphereCollider(0.3f), crate.Position + new Vector3(-2, 0, 0)).Velocity = new Vector3(8, 0, 0),
            () => crate.AddBlast(crate.Position - Vector3.UnitX, 300, 3),
        };
        foreach (var wake in wakers)
        {
            Yard.Run(4);
            Assert.True(crate.IsAsleep);
            var before = crate.Position.X;
            wake();
            Yard.Run(1);
            Assert.True(crate.Position.X > before + 0.05f);
        }
    }

    [Fact]
    public void ABallRollsDownASlopeWithoutFallingThrough()
    {
        yard.Add("Land", Yard.Floor, Vector3.Zero, new LandCollider(new Vector2(0, 0), new Vector2(40, 40), 1, (x, z) => 10 - x * 0.25f + MathF.Sin(z) * 0.1f));
        var ball = yard.AddThing(new SphereCollider(0.2f), new Vector3(2, 10, 20));
        Yard.Run(6, () => Assert.True(ball.Position.Y > 10 - ball.Position.X * 0.25f, $"it is at {ball.Position}"));
        Assert.True(ball.Position.X > 7);
    }

    [Fact]
    public void AForceBesideTheMiddleTurnsWhatCanTurn()
    {
        var crate = yard.AddThing(new BoxCollider(1, 1, 1), new Vector3(0, 5, 0));
        crate.AddForce(new Vector3(0, 0, 10), crate.Position + Vector3.UnitX);
        Yard.Step();
        Assert.True(crate.Spin.Y < -0.1f);
        crate.AddSpin(new Vector3(0, 99, 0));
        Yard.Step();
        Assert.Equal(crate.MostSpin, crate.Spin.Length(), 0.01f);
    }

    [Fact]
    public void FiguresThrownInAllDirectionsHoldTogetherLieStillSoonAndStandUpAgain()
    {
        var dice = new Random(5);
        var lastMoves = new List<float>();
        for (var thrown = 0; thrown < 60; thrown++)
        {
            var figure = new Figure(new Vector3(thrown % 8 * 6 - 24, 0.1f, thrown / 8 * 6 - 24));
            Yard.Run(0.1f);
            Assert.All(figure.Bones, bone => Assert.Equal(0, bone.Number)); // stiff, they cost nothing
            figure.FallLimp();
            figure.Bones[dice.Next(figure.Bones.Length)].AddVelocity(
                new Vector3(dice.NextSingle() * 20 - 10, dice.NextSingle() * 10, dice.NextSingle() * 20 - 10));
            var lastMove = 0f;
            for (var seconds = 0f; !figure.Bones.All(bone => bone.IsAsleep); seconds += Clock.PhysicsStep)
            {
                Yard.Step();
                Assert.True(seconds < 8, $"figure {thrown} never sleeps");
                Assert.All(
                    figure.Bones,
                    bone => Assert.True(Vector3.Distance(bone.Position, figure.Bones[0].Position) < 1, $"figure {thrown} is torn after {seconds} s"));
                if (figure.Bones.Any(bone => bone.Velocity.Length() > 0.2f))
                    lastMove = seconds;
            }
            Assert.All(figure.Bones, bone => Assert.InRange(bone.Position.Y, 0, 0.7f));
            lastMoves.Add(lastMove);

            figure.StandUp();
            Yard.Step();
            Assert.Equal(figure.Root.Position + new Vector3(0, 1, 0), figure.Bones[0].Position);
            figure.Root.Destroy();
        }
        Assert.True(lastMoves.Count(seconds => seconds <= 2) > 48, "most lie still after 2 s, their flight included");
    }
}
