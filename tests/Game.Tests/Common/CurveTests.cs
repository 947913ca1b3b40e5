namespace Game.Tests;

public class CurveTests
{
    private static readonly Vector3[] hill = [new(0, 0, 0), new(1, 2, 0), new(2, 0, 0)], corner = [new(0, 0, 0), new(10, 0, 0), new(10, 0, 10)];

    [Theory]
    [InlineData(0.5f, 1, 1)]
    [InlineData(1.7f, 2, 0)]
    [InlineData(-0.5f, -1, -3)]
    public void ACurveEndsAtItsLastPointAndGoesOnBeforeItsFirst(float time, float x, float y) =>
        Assert.Equal(new Vector3(x, y, 0), BezierCurveHelper.GetBezierPositionForTime(time, hill));

    [Fact]
    public void SamplesReachBothEndsAndNeverRunForEver()
    {
        var samples = BezierCurveHelper.GetPositionsByBezierPoints(hill, 0.1f);
        Assert.Equal((11, hill[0], hill[2]), (samples.Count, samples[0], samples[^1]));
        Assert.Single(BezierCurveHelper.GetPositionsByBezierPoints(hill, 0));
        Assert.Equal(new Vector3(12, 0, 0), BezierCurveHelper.GetBezierPositionForTime(0.5f, [.. Enumerable.Range(0, 13).Select(x => new Vector3(x, 0, 0))]));
        var rounded = BezierCurveHelper.RoundLine(corner[1], corner[2], corner[0], 2, 0.5f);
        Assert.Equal((new Vector3(8, 0, 0), new Vector3(10, 0, 8)), (rounded[0], rounded[^1]));
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1.5f, 10, 5, 2)]
    [InlineData(3, 10, 10, 2)]
    public void AWalkerKnowsThePointAheadOfHim(float time, float x, float z, int ahead)
    {
        Assert.Equal(new Vector3(x, 0, z), PathHelper.PositionByTime(corner, time, 10, out var index));
        Assert.Equal(ahead, index);
    }

    [Fact]
    public void AnEllipseClosesAndARayHasItsLength()
    {
        var ellipse = new Lines { isEllipse = true, a = 2, b = 1, rotationAngle = 90, step = 25, yPosition = 3 }.GetPositions();
        Vector3[] wanted = [new(0, 3, 2), new(-1, 3, 0), new(0, 3, -2), new(1, 3, 0), new(0, 3, 2)];
        Assert.All(wanted.Zip(ellipse), static pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < 1e-5f));
        var ray = new Lines { useAngle = true, angle = 90, magnitude = 5, beziePoints = [Vector3.UnitX], step = 20 }.GetPositions();
        Assert.True(Vector3.Distance(new Vector3(1, 0, 5), ray[^1]) < 1e-5f && ray.Count == 6);
    }
}
