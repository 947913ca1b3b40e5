namespace Content.Tests;

public class FirstTrapTests : FlowTest
{
    [Fact]
    public void ThePlayerIsShownWhereTrapsAreSoldAndGoesOn()
    {
        StartLevel(AfterLevel(1));
        BuildFirstTower();
        ClearWave();
        Until(static () => Clock.TimeScale == 0, 3);
        Assert.Equal((true, false), (SaveManager.WasTrapShown, Pointers.Work));
        Until(static () => Scenes.Find<WaveAlertAnnouncer>() is { IsShown: false }, 1); // the next wave's marks belong to the squad's view
        Until(static () => IsSquadFree && Clock.TimeScale == 1, 4);
        Until(static () => Scenes.Find<WaveAlertAnnouncer>() is { IsShown: true }, 2);
        ClearWave();
        Frames(150);
        Assert.Equal(1, Clock.TimeScale);
    }

    private static void ClearWave()
    {
        Level!.WaveController.ForceStartWave();
        Frames(5);
        Level.WaveController.ForceSkipCurrentWave();
    }
}
