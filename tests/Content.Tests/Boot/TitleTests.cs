namespace Content.Tests;

public class TitleTests
{
    private readonly Store store = new();

    private OwnSdk Start()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1, Store = store });
        var publisher = new OwnSdk();
        QanApp.Begin(() => publisher);
        Scenes.Load(Title.Scene);
        App.Frame(0.02f);
        return publisher;
    }

    private static void Run(float seconds)
    {
        for (var i = 0; i < seconds * 50; i++)
            App.Frame(0.02f);
    }

    [Fact]
    public void TheGameIsLoadedBehindItAndThenItGivesWay()
    {
        var heard = new List<string>();
        var publisher = Start();
        SplashScreen.OnSplashEndLoading += () => heard.Add("fades");
        SplashScreen.OnGameSceneLoad += () => heard.Add("gone");
        var splash = Scenes.Find<SplashScreen>()!;
        Run(0.9f);
        Assert.Equal((1, "0%"), (Scenes.Loaded.Count, splash.progressText!.Text));
        Run(2);
        Assert.Equal((LoadFirstSceneByAbTest.GAME_SCENE_INDEX, Scenes.Loaded[1]), (Scenes.Active.Index, Scenes.Active));
        Assert.False(TouchManager.Instance.MainEventSystem!.IsOn);
        Assert.Empty(heard);
        Assert.Equal(0, Scenes.Find<LevelTimingController>()!.LevelTime); // nothing is missed
        Run(0.3f);
        Assert.Equal("96%", splash.progressText.Text);
        Assert.Equal(["fades"], heard);
        Run(0.5f);
        Assert.Equal(["fades", "gone"], heard);
        Assert.False(splash.canvas.Node.IsOn);
        Assert.Equal(["start_loading", "finish_loading"], from report in publisher.Reports where report.Name == "tutorial_step" select report.More);
        Assert.True(store.Has(SplashScreen.IS_FIRST_LOADING));
    }

    [Theory]
    [InlineData(0, LoadFirstSceneByAbTest.GAME_SCENE_INDEX)]
    [InlineData(1, LoadFirstSceneByAbTest.MENU_SCENE_INDEX)]
    public void WhoHasWonALevelBeginsInTheMenu(int level, int scene)
    {
        store.Set("last_completed_level", level);
        Start();
        Assert.Equal(scene, LoadFirstSceneController.firstSceneIndex);
    }

    [Fact]
    public void SavingIsSwitchedOffForOneRunOnly()
    {
        store.Set(CustomPrefs.IS_SAVINGS_ENABLED_KEY, 0);
        Start();
        Assert.True(CustomPrefs.IsSavingEnabled);
    }

    [Fact]
    public void TheLettersOfThePlayersLanguageAreAskedFirst()
    {
        store.Set("qan_app_language", (int)QanLanguage.Arabic);
        Start();
        Assert.Equal([ScriptFonts.Arabic], Fonts.Fallbacks);
        FontManager.ChangeLanguage(QanLanguage.Hindi);
        FontManager.ChangeLanguage(QanLanguage.English);
        Assert.Equal([ScriptFonts.Devanagari, ScriptFonts.Arabic], Fonts.Fallbacks);
    }
}
