namespace Content.Tests;

public class FieldReportTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("cross", false)]
    [InlineData("Escape", false)]
    public void WhoWatchesToTheEndHasEarnedHisReward(string leavesBy, bool isEarned)
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        var answers = new List<bool>();
        PlexaController.ShowRewarded(PlexaApp.RewardedRevive, answers.Add);
        Watch(4.9f);
        Assert.Empty(answers);
        if (leavesBy == "cross")
            Touches.Press(0, View.CanvasSize - new Vector2(80, 80));
        else if (leavesBy == "Escape")
            Keys.Set(Key.Escape, true);
        Watch(0.6f);
        Assert.Equal([isEarned], answers);
        Assert.Null(App.Guest);
    }

    [Fact]
    public void NoReportComesTwiceRunning()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        for (var (count, last) = (0, ""); count < 20; count++)
        {
            PlexaController.ShowRewarded(PlexaApp.RewardedRevive, static _ => { });
            Assert.NotEqual(last, SaveManager.LastFieldReport);
            last = SaveManager.LastFieldReport;
            Watch(6);
        }
    }

    private static void Watch(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.02f)
            App.Frame(0.02f);
    }
}
