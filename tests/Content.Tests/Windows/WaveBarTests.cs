namespace Content.Tests;

public class WaveBarTests : InterfaceTest
{
    private readonly MiniWaveProgressBar bar = new(number: 1, isBoss: false);

    public WaveBarTests() => Root.Children.Add(bar);

    [Fact]
    public void ItRunsAfterItsProgressAndNeverGoesBack()
    {
        bar.ChangeProgress(0.4f, isImmediate: false);
        bar.ChangeProgress(0.3f, isImmediate: false);
        Pass(0.1f);
        Assert.Equal(0.3f, bar.CurrentFillAmount, 0.001f);
        Pass(0.1f);
        Assert.Equal(0.4f, bar.CurrentFillAmount, 0.001f);
    }

    [Theory]
    [InlineData(1 - 8f / 10, "20%")] // a little less in single precision
    [InlineData(0.999f, "99%")]
    [InlineData(1, "100%")]
    public void OnlyAllOfItIsAHundredPercent(float progress, string text)
    {
        bar.ChangeProgress(progress, isImmediate: true);
        Assert.Equal(text, bar.Percents);
    }
}
