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
        Open().showEnemiesWindowButton.Click();
        Frames(50);
        var window = Scenes.Find<DebugUnitWindow>()!;
        var place = new Vector3(0, 0, 30);
        window.characterTypes.Chosen = Array.IndexOf(Enum.GetValues<EnemyUnitType>(), EnemyUnitType.Miner);
        window.TrackEvent(place); // nothing is placed yet
        Assert.Empty(Scenes.FindAll<Enemy>());
        window.screenOptions.Chosen = (int)DebugUnitWindow.ScreenOptions.Spawn;
        window.TrackEvent(place);
        window.TrackEvent(place + Vector3.UnitX * 5);
        Frames(5);
        Assert.Equal(2, Scenes.FindAll<Enemy>().Count(static enemy => enemy is { IsAlive: true, characterType: EnemyUnitType.Miner }));
        window.screenOptions.Chosen = (int)DebugUnitWindow.ScreenOptions.Despawn;
        window.TrackEvent(place);
        var left = Assert.Single(Scenes.FindAll<Enemy>(), static enemy => enemy.IsAlive);
        window.closeButton.Click();
        var before = left.Position;
        Frames(100);
        Assert.True(left.Position.Z < before.Z - 0.5f);
    }

    [Fact]
    public void TheSquadIsRebuiltFromItsRows()
    {
        Open().changeSquadButton.Click();
        Frames(1);
        var popUp = Scenes.Find<ChangeSquadDebugPopup>()!;
        popUp.AddElement(PlayerUnitType.Sniper, 4, RarityType.Rare);
        popUp.addButton.Click();
        popUp.applyButton.Click();
        Assert.Equal([(PlayerUnitType.Soldier, 1), (PlayerUnitType.Sniper, 4), (PlayerUnitType.Sniper, 4)],
            UnitCardsStorage.UnitsCards.Select(static card => (card.characterType, card.cardLevel)));
        Assert.Equal([0, 1, 2], UnitCardsStorage.UnitsCards.Select(static card => card.fieldPlaceIndex));
        Frames(2);
        Until(static () => IsSquadFree, 15);
        Assert.Equal(3, PlayerController.Instance.AllCharacters.Count);
    }

    /// <summary>Rounds that are no number start nothing. Each noted round begins with targets in full health, and a tower adds only to what they lose.</summary>
    [Fact]
    public void ATestOfDamageNotesEachRound()
    {
        var window = Open();
        window.testLevel.Chosen = window.testLevel.Options.Count - 1;
        window.ReloadGameScene();
        Until(static () => Level is { LevelKey: "damage_test" } && IsSquadFree, 15);
        var screen = Scenes.Find<DamageTestUIController>()!;
        screen.iterationsInput.Text = "many";
        screen.autoTestButton.Click();
        Assert.Equal("", screen.loopStatusText.Text);
        screen.iterationsInput.Text = "2";
        screen.autoTestButton.Click();
        Until(() => screen.loopStatusText.Text == "ITERATION 2", 40);
        Until(() => screen.loopStatusText.Text == "COMPLETED", 40);
        var rounds = Scenes.FindAll<DamageInfoView>().Where(view => view.Node.Parent == screen.resultDamageContent).ToArray();
        Assert.Equal(["InitialHealth: 10000", "InitialHealth: 10000"], rounds.Select(static round => round.initialHealthText.Text));
        Assert.DoesNotContain(rounds, static round => round.receivedDamageText.Text == "ReceivedDamage: 0");

        PlayerController.Instance.AllCharacters[0].Damage = 0;
        screen.resetButton.Click();
        screen.towersTextButton.Click();
        Level!.CreateAllUnitsDebug();
        Frames(500);
        Assert.Equal("TotalDamage: 0", screen.totalDamageText.Text);
        Assert.DoesNotContain(Scenes.FindAll<DamageInfoView>(), static view => view.receivedDamageText.Text == "ReceivedDamage: 0");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void TheSquadCanBePutIntoAnyVehicle(int index)
    {
        var window = Open();
        Assert.Equal(7, window.vehicleTypeDropDown.Options.Count);
        window.vehicleTypeDropDown.Chosen = index;
        window.spawnVehicle.Click();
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
        var editor = Scenes.Find<ChangeConfigDataComponent>()!;
        Write("respawn_delay", "soon");
        editor.saveButton.Click();
        Assert.Equal("respawn_delay takes a number, not \"soon\".", editor.answer.Text);
        Write("respawn_delay", "7");
        Write("ranks_data_list", "[");
        editor.saveButton.Click();
        Assert.StartsWith("ranks_data_list", editor.answer.Text);
        Assert.NotEqual(7, AbTestController.RespawnDelay);
        Write("ranks_data_list", PlexaDefaultConfig.Config.ranks_data_list!);
        editor.saveButton.Click();
        Assert.Equal(7, AbTestController.RespawnDelay);
        Until(() => !editor.Exists() && IsSquadFree, 15);

        static void Write(string name, string value) =>
            Scenes.FindAll<Label>().First(label => label.Text == name).Node.Parent!.GetBelow<TextField>()!.Text = value;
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
}
