namespace Engine.Tests;

public class TweenTests
{
    private readonly Node node = new("Mover");
    private readonly List<string> heard = [];

    public TweenTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(node);
    }

    private static void Frame(int count = 1)
    {
        for (var i = 0; i < count; i++)
            App.Frame(Clock.PhysicsStep);
    }

    private string Heard
    {
        get
        {
            var all = string.Join(" ", heard);
            heard.Clear();
            return all;
        }
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, -1)]
    [InlineData(0, 0)]
    public void NothingCompletesInsideTheCallThatMadeIt(float delay, float length)
    {
        Tweens.Delay(delay, () => heard.Add("delay"));
        node.MoveTo(Vector3.One, length).SetDelay(delay).OnDone(() => heard.Add("move"));
        Tweens.Sequence().OnDone(() => heard.Add("sequence"));
        Assert.Equal("", Heard);
        Frame();
        Assert.Equal("delay move sequence", Heard);
        Assert.Equal(Vector3.One, node.Position);
    }

    [Fact]
    public void ADelayCountsItsFrames()
    {
        Tweens.Delay(0.1f, () => heard.Add("now"));
        Frame(4);
        Assert.Equal("", Heard);
        Frame();
        Assert.Equal("now", Heard);
    }
}
