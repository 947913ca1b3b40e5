namespace Game.Tests;

public class TimeTests : DataTest
{
    private readonly TimeManager time = new();

    public TimeTests() => Scenes.Active.Add(new Node { Components = { time } });

    /// <summary>A settings window opens while the base falls in slow motion.</summary>
    [Fact]
    public void AStopInTheMidstOfAChangeOnlyHoldsItUp()
    {
        time.ChangeTimeScale(0.5f, 0);
        Frame(5);
        var between = Clock.TimeScale;
        Assert.InRange(between, 0.51f, 0.99f);
        time.StopGame();
        Frame(20);
        Assert.Equal(0, Clock.TimeScale);
        time.ResumeGame();
        time.ResumeGame();
        Frame();
        Assert.InRange(Clock.TimeScale, 0.5f, between);
        Frame(20);
        Assert.Equal(0.5f, Clock.TimeScale, 3);
        time.StopGame();
        time.ResumeGame();
        Assert.Equal(0.5f, Clock.TimeScale, 3);
    }

    [Fact]
    public void SlowMotionEndsInRealTimeAndWithItsScene()
    {
        time.ChangeTimeScale(0.25f, 1);
        Frame(40);
        Assert.Equal(0.25f, Clock.TimeScale, 3);
        Frame(30);
        Assert.Equal(1, Clock.TimeScale, 3);
        time.ChangeTimeScale(0.25f);
        Frame(5);
        time.Node.Destroy();
        Frame(5);
        Assert.Equal(1, Clock.TimeScale);
    }
}
