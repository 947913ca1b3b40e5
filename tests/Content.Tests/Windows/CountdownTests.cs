namespace Content.Tests;

public class CountdownTests : InterfaceTest
{
    private readonly Label text = new("", new TextStyle(30, Colour.White));
    private readonly ScaleAnimation pop = Moving(0);

    public CountdownTests() => Scenes.Active.Add(new Node { Components = { new UpdateController() } });

    [Theory]
    [InlineData(75, "01:14")]
    [InlineData(3725, "02:04")] // hours are left out
    [InlineData(0.5f, "00:00")]
    public void ARushCountsDownInMinutesAndSeconds(float seconds, string shown)
    {
        var timer = new UiTimer { timeText = text, timerFill = new Image(), animations = { pop } };
        Root.Components.Add(timer);
        Root.Components.Add(pop);
        timer.StartTimer(seconds);
        Frame();
        Assert.Equal((shown, true), (text.Text, pop.IsShow));
        Pass(0.6f);
        Assert.Equal(seconds > 1, pop.IsShow);
    }

    [Fact]
    public void ASquadThatComesBackAtOnceNeedsNoCountdown()
    {
        var ring = new Image();
        var respawn = new RespawnTimerUiController { respawnText = text, timerImage = ring, showHideAnimations = { pop } };
        Root.Children.Add(new Node("Respawn") { Rect = new Rect(), Components = { respawn, pop } });
        respawn.StartRespawnTime(0);
        Assert.False(respawn.Node.IsOn);
        respawn.StartRespawnTime(3);
        Assert.Equal(("3", 1), (text.Text, ring.Fill));
        Pass(1);
        Assert.Equal("2", text.Text);
        Pass(2.1f);
        Assert.False(respawn.Node.IsOn);
    }

    [Fact]
    public void TheRedRimStaysAsLongAsHitsKeepComing()
    {
        var rim = new Vignette { showHideAnimation = pop };
        Root.Children.Add(new Node("Rim") { Rect = new Rect(), Components = { rim, pop } });
        Frame();
        Assert.False(rim.Node.IsOn);
        for (var hit = 0; hit < 3; hit++)
        {
            rim.TryShow(isAutoHide: true);
            Pass(1.5f);
        }
        Assert.True(rim.Node.IsOn);
        Pass(0.6f);
        Assert.False(rim.Node.IsOn);
    }
}
