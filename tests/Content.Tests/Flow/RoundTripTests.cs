namespace Content.Tests;

/// <summary>From scene to scene. Levels end by order.</summary>
public class RoundTripTests : FlowTest
{
    [Fact]
    public void AWinLeadsThroughTheMenuIntoTheNextLevel()
    {
        Start(Title.Scene);
        Until(() => IsSquadFree, 15);
        Assert.Equal(("meadow_01", "meadow_01"), (Level!.LevelKey, SaveManager.LevelSavedInfo.levelName));

        Level.ForceEndLevel(isComplete: true, isWithDelay: true);
        Assert.Equal((1, ""), (ProgressManager.LastCompletedLevel, SaveManager.LevelSavedInfo.levelName));
        Until(() => IsOnlyLoaded(ScenesNames.MENU_SCENE_NAME), 20);
        Assert.Equal(1, Cover);
        Until(() => Cover == 0, 2);
        PressPlay();
        Until(() => Level is not null, 5);
        Assert.Equal(1, Cover);
        Until(() => Cover == 0 && IsSquadFree, 15);
    }

    [Fact]
    public void ALossThatIsAcceptedLeadsIntoTheMenuAndTheLevelBeginsAfresh()
    {
        StartLevel();
        Saved.waveIndex = 1;
        Level!.MainBase.KillInstant();
        Assert.False(Pointers.Work);
        Until(() => IsOnlyLoaded(ScenesNames.MENU_SCENE_NAME), 20);
        Until(() => Cover == 0, 2);
        PressPlay();
        Until(() => Level is not null, 5);
        Assert.Equal((0, 0), (ProgressManager.LastCompletedLevel, Saved.waveIndex));
    }
}
