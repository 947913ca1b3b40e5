namespace Content.Tests;

/// <summary>Where marks lie for places in and out of view.</summary>
public class MarkTests
{
    private readonly BossPointersPanel panel = new() { uiAlertAnnouncerPrefab = null! };

    [Theory]
    [InlineData(0.75f, 0.25f, 20, 270, -480)] // in view
    [InlineData(0.5f, 3, 20, 0, 864)] // straight above
    [InlineData(2, 0.5f, 20, 486, 0)] // level with the middle
    [InlineData(-1, 0.5f, 20, -486, 0)]
    [InlineData(1.5f, 1.5f, 20, 486, 864)] // towards the corner
    [InlineData(0.4f, 0.5f, -20, 486, 0)] // behind on the right, which is seen on the left
    [InlineData(0.5f, 0.5f, -20, -486, -864)] // straight behind
    public void TheyLieInTheirPlaceOrOnTheEdgeTowardsIt(float x, float y, float depth, float left, float up)
    {
        var place = panel.FindPlace(new Vector3(x, y, depth), out _);
        Assert.Equal((left, up), (MathF.Round(place.X), MathF.Round(place.Y)));
    }

    [Fact]
    public void TheyKeepClearOfBarsAboveAndOfKeysBelow()
    {
        panel.isNeedSpecialYBound = true;
        panel.ySpecialBoundTop = 0.7f;
        panel.ySpecialBoundBottom = 0.5f;
        Assert.Equal(672, panel.FindPlace(new Vector3(0.5f, 2, 20), out _).Y, 0.1f);
        Assert.Equal(-480, panel.FindPlace(new Vector3(0.5f, -2, 20), out _).Y, 0.1f);
    }
}
