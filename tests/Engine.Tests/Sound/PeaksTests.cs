namespace Engine.Tests;

public class PeaksTests
{
    /// <summary>Four samples a turn, none of them at its top.</summary>
    [Fact]
    public void TheCurveBetweenSamplesCounts()
    {
        var peaks = new Peaks();
        var heights = Enumerable.Range(0, 100).Select(i => peaks.Next((float)Math.Sin(Math.PI / 2 * (i + 0.5)))).ToArray();
        Assert.InRange(heights[50..].Max(), 0.98f, 1.02f);
    }
}
