namespace Content.Tests;

/// <summary>What a game that was started for developers offers them.</summary>
public class DeveloperTests : FlowTest
{
    public DeveloperTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        PlexaApp.init(new OwnSdk());
        DeveloperMode.IsOn = true;
        Scenes.Load(GameScene.Scene);
        Until(static () => IsSquadFree, 15);
        Frames(2);
    }

    [Fact]
    public void AJumpPaysForTheLevelsBetweenAndStaysWithinTheCampaign()
    {
        Open().SetLevel(4);
        Assert.Equal((3, true, true), (ProgressManager.LastCompletedLevel, SaveManager.IsGameTutorialCompleted, RankManager.RankPoints > 0));
        var money = SaveManager.GetCurrency(CurrencyType.Money);
        Assert.True(money > 0);
        Until(static () => Level is { LevelKey: "meadow_04" } && IsSquadFree, 15);
        Open().SetLevel(-7);
        Assert.Equal((0, false, money), (ProgressManager.LastCompletedLevel, SaveManager.IsGameTutorialCompleted, SaveManager.GetCurrency(CurrencyType.Money)));
        Until(static () => Level is { LevelKey: "meadow_01" }, 15);
        Open().SetLevel(int.MaxValue);
        Assert.InRange(ProgressManager.LastCompletedLevel, 6, Campaign.Paths.Count * 2);
    }

    [Fact]
    public void EnemiesArePlacedAndTakenAwayByHand()
    {
        Open();
        Press("Place enemies");
        Frames(50);
        var window = Scenes.Find<DebugUnitWindow>()!;
        var place = new Vector3(0, 0, 30);
        window.Choose(DebugUnitWindow.ScreenOptions.Move, EnemyUnitType.Miner);
        window.TrackEvent(place); // nothing is placed yet
        Assert.Empty(Scenes.FindAll<Enemy>());
        window.Choose(DebugUnitWindow.ScreenOptions.Spawn, EnemyUnitType.Miner);
        window.TrackEvent(place);
        window.TrackEvent(place + Vector3.UnitX * 5);
        Frames(5);
        Assert.Equal(2, Scenes.FindAll<Enemy>().Count(static enemy => enemy is { IsAlive: true, characterType: EnemyUnitType.Miner }));
        window.Choose(DebugUnitWindow.ScreenOptions.Despawn, EnemyUnitType.Miner);
        window.TrackEvent(place);
        var left = Assert.Single(Scenes.FindAll<Enemy>(), static enemy => enemy.IsAlive);
        Press("Close");
        var before = left.Position;
        Frames(100);
        Assert.True(left.Position.Z < before.Z - 0.5f);
    }

    [Fact]
    public void TheSquadIsRebuiltFromItsRows()
    {
        Open();
        Press("Change squad");
        Frames(1);
        var popUp = Scenes.Find<ChangeSquadDebugPopup>()!;
        popUp.AddElement(PlayerUnitType.Sniper, 4, RarityType.Rare);
        Press("Add one");
        Press("Apply");
        Assert.Equal([(PlayerUnitType.Soldier, 1), (PlayerUnitType.Sniper, 4), (PlayerUnitType.Sniper, 4)],
            UnitCardsStorage.UnitsCards.Select(static card => (card.characterType, card.cardLevel)));
        Assert.Equal([0, 1, 2], UnitCardsStorage.UnitsCards.Select(static card => card.fieldPlaceIndex));
        Frames(2);
        Until(static () => IsSquadFree, 15);
        Assert.Equal(3, PlayerController.Instance.AllCharacters.Count);
    }

    /// <summary>Somebody has to bring the others back.</summary>
    [Fact]
    public void HiddenWindowsLeaveTheDevelopersOwnInSight()
    {
        Open();
        Keys.Set(Key.F2, true);
        Frames(2);
        WindowManager.IsNeedDisableUi = true;
        Assert.Equal([typeof(GameWindow)], Hidden());
        WindowManager.Instance.ShowWindow(WindowType.ShopMenu); // fades in
        Frames(30);
        Assert.Equal([typeof(GameWindow), typeof(ShopMenuWindow)], Hidden());

        static IEnumerable<Type> Hidden() =>
            Scenes.FindAll<BaseWindow>().Where(static window => window.Node.Get<Group>() is { Alpha: 0 }).Select(static window => window.GetType());
    }

    /// <summary>
    /// Rounds that are no number start nothing. Each noted round begins with targets in full health, and a tower adds only to what they lose.
    /// </summary>
    [Fact]
    public void ATestOfDamageNotesEachRound()
    {
        var window = Open();
        var level = Beside<Choice>("Instead of the campaign's level");
        level.Chosen = level.Options.Count - 1;
        window.ReloadGameScene();
        Until(static () => Level is { LevelKey: "damage_test" } && IsSquadFree, 15);
        Beside<TextField>("Auto test").Text = "many";
        Press("Auto test");
        Assert.Empty(Figures("ITERATION"));
        Beside<TextField>("Auto test").Text = "2";
        Press("Auto test");
        Until(static () => Figures("ITERATION 2").Length > 0, 40);
        Until(static () => Figures("COMPLETED").Length > 0, 40);
        Press("Results");
        Assert.Equal(["InitialHealth: 10000", "InitialHealth: 10000", "InitialHealth: 10000"], Figures("InitialHealth"));
        Assert.DoesNotContain("ReceivedDamage: 0", Figures("ReceivedDamage")[..2]);

        PlayerController.Instance.AllCharacters[0].Damage = 0;
        Press("Results");
        Press("Reset");
        Press("Tower test");
        Frames(500);
        Assert.Equal(["TotalDamage: 0"], Figures("TotalDamage"));
        Assert.DoesNotContain("ReceivedDamage: 0", Figures("ReceivedDamage"));

        static string[] Figures(string what) =>
            [.. Scenes.FindAll<Label>().Select(static label => label.Text).Where(text => text.StartsWith(what, StringComparison.Ordinal))];
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void TheSquadCanBePutIntoAnyVehicle(int index)
    {
        Open();
        var vehicles = Beside<Choice>("Get in");
        Assert.Equal(7, vehicles.Options.Count);
        vehicles.Chosen = index;
        Press("Get in");
        Frames(60);
        var vehicle = Assert.IsAssignableFrom<VehicleUnit>(Assert.Single(PlayerController.Instance.AliveFriendlyCharacters));
        var start = vehicle.Position;
        Keys.Set(Key.W, true);
        Frames(100);
        Keys.Set(Key.W, false);
        Assert.True(Vector3.Distance(start, vehicle.Position) > 2);
    }

    [Fact]
    public void AWrongValueIsRefusedWithASentenceAndARightOneIsPlayedWith()
    {
        Keys.Set(Key.F2, true);
        Frames(2);
        Press("VALUES");
        Frames(1);
        Write("respawn_delay", "soon");
        Press("Play with these");
        Assert.Contains(Scenes.FindAll<Label>(), static label => label.Text == "respawn_delay takes a number, not \"soon\".");
        Write("respawn_delay", "7");
        Write("ranks_data_list", "[");
        Press("Play with these");
        Assert.Contains(Scenes.FindAll<Label>(), static label => label.Text.StartsWith("ranks_data_list: ", StringComparison.Ordinal));
        Assert.NotEqual(7, AbTestController.RespawnDelay);
        Write("ranks_data_list", PlexaDefaultConfig.Config.ranks_data_list!);
        var editor = Scenes.Find<ChangeConfigDataComponent>()!;
        Press("Play with these");
        Assert.Equal(7, AbTestController.RespawnDelay);
        Until(() => !editor.Exists() && IsSquadFree, 15);

        static void Write(string name, string value) => Beside<TextField>(name).Text = value;
    }

    /// <summary>It is written from the game, changed by hand, and read at the next start: as a whole, or not at all.</summary>
    [Fact]
    public void ATableBesideTheProgramIsPlayedWithIfItCanBe()
    {
        Keys.Set(Key.F2, true);
        Frames(2);
        Press("VALUES");
        Frames(1);
        try
        {
            Assert.True(Press("Write balance.csv"));
            var table = File.ReadAllText(PlexaApp.ChangedBalance);
            Assert.Equal(9, RespawnDelayWith("9"));
            Assert.Equal(5, RespawnDelayWith("-5"));
            ExpectErrors(1);

            float RespawnDelayWith(string value)
            {
                File.WriteAllText(PlexaApp.ChangedBalance, table.Replace("respawn_delay,FLOAT,5,", $"respawn_delay,FLOAT,{value},"));
                Start(MenuScene.Scene);
                return AbTestController.RespawnDelay;
            }
        }
        finally
        {
            File.Delete(PlexaApp.ChangedBalance);
        }
    }

    [Fact]
    public void NobodyElseGetsIn()
    {
        StartLevel();
        foreach (var key in (Key[])[Key.F1, Key.F2, Key.LeftShift, Key.Digit1])
            Keys.Set(key, true);
        Frames(30);
        Assert.Null(Scenes.Find<BaseDebugWindow>());
        Assert.All(Level!.UpgradedDefenceUnits, static spot => Assert.False(spot.IsSpawned));
    }

    private static MainSceneDebugWindow Open()
    {
        Keys.Set(Key.F1, true);
        Frames(2);
        Keys.Set(Key.F1, false);
        return Scenes.Find<MainSceneDebugWindow>()!;
    }

    /// <summary>In the same line.</summary>
    private static T Beside<T>(string caption) where T : class
    {
        var node = Scenes.FindAll<Label>().First(label => label.Text == caption).Node;
        while (node.GetBelow<T>() is null)
            node = node.Parent!;
        return node.GetBelow<T>()!;
    }
}
