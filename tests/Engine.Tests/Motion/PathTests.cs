namespace Engine.Tests;

public class PathTests : EngineTest
{
    private static readonly Vector3 start = Vector3.Zero, top = new(1, 3, 0), end = new(6, 0, 0);

    private readonly Node node = new("Flyer");

    public PathTests() => Scenes.Active.Add(node);

    public static TheoryData<Path> Paths => [new Path().Straight(start, top, end), new Path().Smooth(start, top, end), new Path().Bezier(start, end, top, top)];

    [Theory]
    [MemberData(nameof(Paths))]
    public void ItRunsFromStartToEndAtConstantSpeed(Path path)
    {
        Near(start, path.At(0));
        Near(end, path.At(1));
        var step = path.Length / 100;
        for (var i = 0; i < 100; i++)
            Assert.InRange(Vector3.Distance(path.At(i / 100f), path.At((i + 1) / 100f)), step * 0.6f, step * 1.001f); // less only across a corner
    }

    [Fact]
    public void SmallPathsDoNoHarm()
    {
        Near(Vector3.Zero, new Path().At(0.5f));
        Near(top, new Path().Smooth(top).At(0.5f));
        Near(top, new Path().Straight(top, top).At(0.5f));
        Near(Vector3.Zero, new Path().Straight(top, top).DirectionAt(0.5f));
    }

    [Fact]
    public void AFlyerFacesItsWayAndTellsItsPoints()
    {
        var points = new List<int>();
        var path = new Path().Straight(start, new Vector3(2, 0, 0), new Vector3(2, 0, 2));
        node.Follow(path, 0.4f, faces: true, atPoint: points.Add);
        App.Frame(0.02f);
        Assert.Equal([0], points);
        Near(Vector3.UnitX, node.Forward);
        for (var i = 0; i < 20; i++)
            App.Frame(0.02f);
        Assert.Equal([0, 1, 2], points);
        Near(Vector3.UnitZ, node.Forward);
        Near(new Vector3(2, 0, 2), node.Position);
    }

    [Fact]
    public void AKeptFlightTakesANewPath()
    {
        var path = new Path().Straight(start, end);
        var flight = node.FollowLocally(path, 0.1f).Keep();
        App.Frame(0.1f);
        path.Smooth(top, end, start);
        flight.Restart();
        Near(top, node.Position);
        App.Frame(0.1f);
        Near(start, node.Position);
    }

    [Fact]
    public void AShakeEndsWhereItBegan()
    {
        node.LocalAngles = new Vector3(10, 20, 30);
        var (before, most) = (node.LocalRotation, 0f);
        node.ShakeRotation(1, 30, vibrato: 3);
        for (var i = 0; i < 50; i++)
        {
            App.Frame(0.02f);
            most = MathF.Max(most, 1 - MathF.Abs(Quaternion.Dot(before, node.LocalRotation)));
        }
        Assert.Equal(before, node.LocalRotation);
        Assert.InRange(most, 0.002f, 0.04f); // 7 to 32 degrees
    }

    [Fact]
    public void AnglesAreWalkedTheShortWay()
    {
        node.LocalAngles = new Vector3(0, 350, 0);
        node.TurnLocallyThrough([new Vector3(0, 10, 0), new Vector3(0, 350, 0)], 0.4f);
        for (var i = 0; i < 5; i++)
            App.Frame(0.02f);
        Assert.Equal(0, Turning.Shortest(0, node.LocalAngles.Y), 0.1f);
        for (var i = 0; i < 15; i++)
            App.Frame(0.02f);
        Assert.Equal(350, node.LocalAngles.Y, 0.1f);
    }

    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(1, 1)]
    [InlineData(9, 1)]
    public void ACurveHoldsItsEndsAndGoesThroughItsKeys(float time, float value) =>
        Assert.Equal(value, Curve.Through((0, 2), (0.5f, 3), (1, 1)).At(time), 1e-5f);

    [Fact]
    public void EveryEaseGoesFromNothingToAll()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 1e-5f);
            Assert.Equal(1, ease.At(1), 1e-5f);
            Assert.InRange(MathF.Abs(ease.At(0.501f) - ease.At(0.499f)), 0, 0.02f); // no jump in the middle
        }
    }
}
