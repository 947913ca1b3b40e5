namespace Content.Tests;

/// <summary>The way of a player from scene to scene, played without a window. Levels end by order; he closes whatever window opens.</summary>
public class RoundTripTests
{
    private static readonly WindowType[] battle = [WindowType.Game, WindowType.GameMenu, WindowType.MainMenu];

    private readonly int errorsBefore = Log.ErrorCount;

    public RoundTripTests()
    {
        AllContent.Register();
        App.Start(new AppOptions { Seed = 1 }, Title.Scene);
        PlexaApp.init(new OwnSdk());
    }

    private static SaveBaseLevel? Level => LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;

    private static float Cover => Scenes.Find<MapTransitionWindow>()?.Cover ?? 0;

    [Fact]
    public void AWinLeadsThroughTheMenuIntoTheNextLevel()
    {
        Until(() => Pointers.Work && Level is not null && IsSquadFree, 15);
        Assert.Equal(("meadow_01", true), (Level!.LevelKey, SaveManager.LevelSavedInfo.levelName == Level.LevelKey));

        Level.ForceEndLevel(isComplete: true, isWithDelay: true);
        Assert.Equal((1, ""), (ProgressManager.LastCompletedLevel, SaveManager.LevelSavedInfo.levelName));
        Until(() => IsLoaded(ScenesNames.MENU_SCENE_NAME), 20);
        Assert.Equal(1, Cover);
        Until(() => Cover == 0, 2);
        Assert.True(Pointers.Work);

        PressPlay();
        Until(() => Level is not null, 5);
        Assert.Equal((1, false), (Cover, SceneLoader.IsComeFromMap));
        Until(() => Cover == 0 && IsSquadFree, 15);
        Assert.Equal(errorsBefore, Log.ErrorCount);
    }

    [Fact]
    public void ALossThatIsAcceptedLeadsIntoTheMenuAndTheLevelBeginsAfresh()
    {
        Until(() => IsSquadFree, 15);
        LevelManager.CurrentLevelSavedInfo!.waveIndex = 1;
        LevelManager.SaveCurrentLevelInfo();
        Level!.MainBase.KillInstant();
        Assert.False(Pointers.Work);
        Until(() => IsLoaded(ScenesNames.MENU_SCENE_NAME), 20);
        Until(() => Cover == 0, 2);
        PressPlay();
        Until(() => Level is not null, 5);
        Assert.Equal((0, 0), (ProgressManager.LastCompletedLevel, LevelManager.CurrentLevelSavedInfo!.waveIndex));
        Assert.Equal(errorsBefore, Log.ErrorCount);
    }

    private static bool IsSquadFree => PlayerController.IsInstanceExist && PlayerController.Instance.MainPointToFollow is { CanMove: true } && Pointers.Work;

    private static bool IsLoaded(string scene) => Scenes.Loaded is [{ } only] && only.Name == scene;

    private static void PressPlay() => Press(Scenes.Find<GameMenuController>()!);

    private static void Press(GameMenuController menu) => menu.LoadScene();

    private static void Until(Func<bool> isReached, float seconds)
    {
        for (var frames = seconds / Clock.PhysicsStep; !isReached(); frames--)
        {
            Assert.True(frames > 0, $"Nothing came of it. Loaded: {string.Join(", ", Scenes.Loaded)}; covered: {Cover}; touches work: {Pointers.Work}.");
            App.Frame(Clock.PhysicsStep);
            CloseWindows();
        }
    }

    private static void CloseWindows()
    {
        foreach (var window in Scenes.FindAll<BaseWindow>())
        {
            if (!battle.Contains(window.WindowType) && window is not MapTransitionWindow && WindowManager.Instance.IsWindowActive(window.WindowType))
                WindowManager.Instance.Hide(window.WindowType);
        }
    }
}
