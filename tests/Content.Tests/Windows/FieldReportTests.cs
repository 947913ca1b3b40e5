namespace Content.Tests;

public class FieldReportTests
{
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void WhoWatchesToTheEndHasEarnedHisReward(bool leavesEarly, bool isEarned)
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, Draw = static () => { } });
        var answers = new List<bool>();
        PlexaController.ShowRewarded(PlexaApp.RewardedRevive, answers.Add);
        Watch(4.9f);
        Assert.Empty(answers);
        if (leavesEarly)
            Touches.Press(0, View.CanvasSize - new Vector2(80, 80));
        Watch(0.6f);
        Assert.Equal([isEarned], answers);
        Assert.Null(App.Guest);
    }

    private static void Watch(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.02f)
            App.Frame(0.02f);
    }
}
