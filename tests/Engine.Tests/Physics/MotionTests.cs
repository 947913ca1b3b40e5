namespace Engine.Tests;

public class MotionTests
{
    private readonly Yard yard = new();

    /// <summary>Pushed in each step, a unit gains speed until its drag takes away as much.</summary>
    [Theory]
    [InlineData(15.3f, 0.1f)]
    [InlineData(5, 0.3f)]
    [InlineData(60, 0.3f)] // more drag than a step can take: it stands
    public void AUnitPushedInEachStepWalksAsFastAsItsDragAllows(float drag, float push)
    {
        var unit = yard.AddUnit(Vector3.Zero, drag: drag);
        Yard.Run(3, () => unit.AddVelocity(new Vector3(push, 0, 0)));
        var kept = MathF.Max(0, 1 - drag * Clock.PhysicsStep);
        Assert.Equal(push * kept / (1 - kept), unit.Velocity.X, 0.001f);
        Assert.Equal(0, unit.Position.Y);
    }

    /// <summary>Whoever has braced himself lets others shove, but not blasts.</summary>
    [Theory]
    [InlineData(false, 3, 9)]
    [InlineData(true, 0, 0.5f)]
    public void AShovedUnitGivesWayUnlessItIsBraced(bool isBraced, float least, float most)
    {
        var unit = yard.AddUnit(new Vector3(0, 0, 1));
        var shoving = yard.AddUnit(Vector3.Zero);
        unit.IsBraced = isBraced;
        Yard.Run(4, () => shoving.AddVelocity(new Vector3(0, 0, 0.8f)));
        Assert.InRange(unit.Position.Z - 1, least, most);
        unit.AddVelocity(new Vector3(0, 0, 20));
        Yard.Step();
        Assert.True(unit.Velocity.Z > 10);
    }

    [Fact]
    public void PushesCountAsTheyAreNamedAndOutlastASetVelocity()
    {
        var body = new Body { Mass = 4 };
        yard.Add("Body", Yard.Thing, new Vector3(0, 5, 0), body);
        body.AddForce(new Vector3(400, 0, 0));
        body.AddAcceleration(new Vector3(0, 100, 0));
        body.AddVelocity(new Vector3(0, 0, 3));
        body.AddBlast(new Vector3(0, 5, 2), 800, 4); // half of it arrives, away from the point
        body.Velocity = new Vector3(1, 0, 0);
        Yard.Step();
        Yard.Near(new Vector3(3, 2, 1), body.Velocity);

        body.AddVelocity(Vector3.One);
        body.IsKinematic = true;
        body.IsKinematic = false;
        Yard.Step();
        Assert.Equal(Vector3.Zero, body.Velocity);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(45, 0)]
    [InlineData(20, 3)] // into the corner of two walls
    public void AUnitSlidesAlongWallsAndNeverEntersThem(float wallDegrees, float secondWall)
    {
        var turn = Turning.FromYaw(wallDegrees);
        yard.Add("Wall", Yard.Thing, Vector3.Transform(new Vector3(0, 1, 1), turn), new BoxCollider(20, 3, 0.4f)).Rotation = turn;
        if (secondWall > 0)
            yard.Add("Wall", Yard.Thing, Vector3.Transform(new Vector3(secondWall, 1, 0), turn), new BoxCollider(0.4f, 3, 20)).Rotation = turn;
        var unit = yard.AddUnit(Vector3.Zero);
        var along = Vector3.Transform(Vector3.UnitX, turn);
        var into = Vector3.Transform(Vector3.UnitZ, turn);
        var deepest = 0f;
        Yard.Run(3, () =>
        {
            unit.AddVelocity((along + into) * 1.5f);
            deepest = MathF.Max(deepest, Vector3.Dot(unit.Position, into));
        });
        var way = Vector3.Dot(unit.Position, along);
        Assert.InRange(deepest, 0.4f, 0.48f);
        if (secondWall > 0)
            Assert.InRange(way, secondWall - 0.6f, secondWall - 0.5f);
        else
            Assert.InRange(way, 8, 12);
    }

    [Fact]
    public void TheHeavierOfTwoUnitsGivesWayLessAndACrowdEndsUpSideBySide()
    {
        Body light = yard.AddUnit(new Vector3(0, 0, 0)), heavy = yard.AddUnit(new Vector3(0.4f, 0, 0));
        heavy.Mass = 9;
        Yard.Run(1);
        Assert.InRange(heavy.Position.X - light.Position.X, 0.68f, 0.72f);
        Assert.InRange(heavy.Position.X - 0.4f, 0, 0.05f);

        var crowd = Enumerable.Range(0, 30).Select(i => yard.AddUnit(new Vector3(10 + i % 6 * 0.3f, 0, i / 6 * 0.3f))).ToArray();
        Yard.Run(10, () => Array.ForEach(crowd, unit => unit.AddVelocity(Vector3.Normalize(new Vector3(20, 0, 0) - unit.Position) * 0.5f)));
        var gaps = from one in crowd from other in crowd where one != other select Vector3.Distance(one.Position, other.Position);
        Assert.True(gaps.Min() > 0.6f, $"two stand {gaps.Min()} m apart");
    }

    [Fact]
    public void ACarriedBodyPushesWhatIsInItsWayAndAFreeOneIsPutThere()
    {
        var ram = yard.AddThing(new BoxCollider(2, 2, 2), new Vector3(0, 1, 0));
        ram.IsKinematic = true;
        var unit = yard.AddUnit(new Vector3(2, 0, 0));
        Yard.Run(2, () => ram.MoveTo(ram.Position + new Vector3(0.04f, 0, 0)));
        Assert.Equal(4, ram.Position.X, 0.001f);
        Assert.InRange(unit.Position.X, 5.3f, 5.45f);

        unit.Drag = 0;
        unit.Velocity = new Vector3(0, 0, 1);
        unit.MoveTo(new Vector3(-20, 0, 0));
        Yard.Step();
        Yard.Near(new Vector3(-20, 0, 0.02f), unit.Position);
    }

    [Fact]
    public void ABarThatTurnsOnTheSpotStrikesWhomItReaches()
    {
        var yard = new Yard();
        var bar = yard.Add("Bar", Yard.Unit, new Vector3(0, 1, 0), new Body { IsKinematic = true }, new BoxCollider(4, 1, 0.4f));
        yard.AddUnit(new Vector3(0, 0.1f, 1));
        Yard.Run(2, () => bar.Angles += new Vector3(0, 1, 0));
        Assert.StartsWith("Bar struck Unit, Unit struck Bar", yard.Heard);
    }

    [Fact]
    public void ASwitchedOffBodyStandsStillAndIsStillMet()
    {
        var unit = yard.AddUnit(Vector3.Zero);
        unit.Velocity = new Vector3(5, 0, 0);
        unit.IsOn = false;
        var other = yard.AddUnit(new Vector3(-2, 0, 0));
        Yard.Run(3, () => other.AddVelocity(new Vector3(1, 0, 0)));
        Assert.Equal(Vector3.Zero, unit.Position);
        Assert.InRange(other.Position.X, -0.8f, -0.69f);
        unit.IsOn = true;
        Yard.Run(1, () => other.AddVelocity(new Vector3(1, 0, 0)));
        Assert.True(unit.Position.X > 0.5f);
    }
}
