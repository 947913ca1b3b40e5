namespace Content.Tests;

public class ModesTests : InterfaceTest
{
    private const ModeType Farm = ModeType.FarmMode;

    private readonly ModeSharedInfo shared = new() { mainMenuManager = new MainMenuManager() };

    public ModesTests()
    {
        var cover = new Template<MapTransitionWindow>("Tests/Cover", static () => new MapTransitionWindow());
        Scenes.Active.Add(new Node
        {
            Components = { new UpdateController(), new TouchManager(), new Pointers(), new SceneLoader { transitionWindow = cover } },
        });
        Config.mode_remote_infos = """
            {"isModesAvailable":true,"modesAvailableLevel":5,"availableModes":[2],
            "farmModeRemoteInfo":{"attemptsCount":3,"hoursToReload":8,"levelPathInfos":[{"levelPath":"a"},{"levelPath":"b"},{"levelPath":"c"}]}}
            """;
    }

    private static int Attempts => SaveManager.GetModeSavedInfo(Farm).remainingAttemptsCount;

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void ModesOpenWithTheirLevel(int completed, bool isOpen)
    {
        ProgressManager.LastCompletedLevel = completed;
        Assert.Equal(isOpen, ModesUtility.IsModesAvailable);
    }

    [Fact]
    public void TheFarmGoesRoundItsLevelsAlsoWhenTheyHaveBecomeFewer()
    {
        SaveManager.SetModeSavedInfo(Farm, new ModeSavedInfo { currentSceneIndex = 5 });
        Assert.Equal("c", ModesUtility.GetCurrentModeLevel<FarmModeLevelRemoteInfo>(Farm)!.levelPath);
        ModesUtility.IncreaseModeLevelIndex(Farm);
        Assert.Equal("a", ModesUtility.GetCurrentModeLevel<FarmModeLevelRemoteInfo>(Farm)!.levelPath);
    }

    /// <summary>A second press while the view still widens costs nothing.</summary>
    [Fact]
    public void AStartCostsOneAttemptAndNoneStartsWithoutAny()
    {
        var farm = NewVisit();
        farm.LoadScene();
        farm.LoadScene();
        Assert.Equal((2, Farm), (Attempts, ModesUtility.CurrentMode));
        SaveManager.SetModeSavedInfo(Farm, new ModeSavedInfo());
        SaveManager.ModeSavedInfos = new ModeSavedInfos();
        NewVisit().LoadScene();
        Assert.Equal((0, ModeType.TowerDefenceMode), (Attempts, ModesUtility.CurrentMode));
    }

    [Fact]
    public void AttemptsComeBackAllTogetherWhetherTheMenuIsOpenOrNot()
    {
        var refills = 0;
        NewVisit();
        SpendOne();
        QanDateTime.AddTime(TimeSpan.FromHours(7.9));
        NewVisit();
        Assert.Equal(2, Attempts);
        QanDateTime.AddTime(TimeSpan.FromHours(0.2));
        var farm = NewVisit();
        Assert.Equal(3, Attempts);
        SpendOne();
        farm.OnTimerEnded += () => refills++;
        QanDateTime.AddTime(TimeSpan.FromHours(8));
        Frame(150);
        Assert.Equal((3, 1), (Attempts, refills));
    }

    private static void SpendOne() => SaveManager.SetModeSavedInfo(Farm, new ModeSavedInfo { remainingAttemptsCount = Attempts - 1 });

    private FarmModeMenuState NewVisit()
    {
        shared.IsModeStarting = false;
        var state = new FarmModeMenuState(new FarmModeMenuInfo(), shared);
        state.Initialize();
        return state;
    }
}
