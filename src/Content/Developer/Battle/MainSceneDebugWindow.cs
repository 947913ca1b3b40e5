using System.Globalization;

namespace Content;

/// <summary>What developers change in a battle.</summary>
public sealed class MainSceneDebugWindow : BaseDebugWindow
{
    private readonly Choice testLevel = new(), vehicles = new(), modes = new(Enum.GetNames<ModeType>());
    private readonly TextField timeScale = new() { Text = string.Create(CultureInfo.InvariantCulture, $"{Clock.TimeScale}") };

    public MainSceneDebugWindow() : base("Battle") { }

    protected override string SceneName => ScenesNames.MAIN_SCENE_NAME;

    private static PlayerController? Squad => PlayerController.IsInstanceExist ? PlayerController.Instance : null;

    protected override void Wake()
    {
        TouchManager.ForceEnableInput();
        Add(
            Sheet.Line(Sheet.Key("Skip wave", SkipWave), Sheet.Key("Finish level", FinishLevel)),
            Sheet.Line(Sheet.Key("Place enemies", PlaceEnemies), Sheet.Key("Change squad", ChangeSquad)),
            Sheet.Line(
                Sheet.Key("Combat power", static () => DebugLevelController.Instance.ShowCombatPowerInfoWindow()),
                Sheet.Key("To the menu", static () => LevelManager.Instance.LoadMenuScene())),
            Sheet.Line(
                Sheet.Switch("Units can be hurt", Squad?.CanReceiveDamage == true, static isOn => Squad?.CanReceiveDamage = isOn),
                Sheet.Switch("Bomb key", WindowManager.Instance.IsWindowActive(WindowType.Nuke), ShowNukeWindow)),
            Sheet.Line(Sheet.Caption("Time scale, 0 to 20"), timeScale),
            Sheet.Line(vehicles, Sheet.Key("Get in", GetIn)),
            Sheet.Line(Sheet.Caption("Mode of the next level"), modes),
            Sheet.Line(Sheet.Caption("Instead of the campaign's level"), testLevel));
        AddShared();
        timeScale.Ended += SetTimeScale;
        vehicles.Options = Squad?.VehicleUnitNames ?? [];
        OfferModes();
        OfferTestLevels();
    }

    private static void Choose(ModeType mode)
    {
        var modes = SaveManager.ModeSavedInfos;
        modes.modeType = mode == ModeType.None ? ModeType.TowerDefenceMode : mode; // without one there is no level
        SaveManager.ModeSavedInfos = modes;
    }

    private void OfferModes()
    {
        modes.Chosen = (int)SaveManager.ModeSavedInfos.modeType;
        modes.Changed += static index => Choose((ModeType)index);
    }

    private void OfferTestLevels()
    {
        var paths = DebugLevelController.Instance.TestLevelsPaths;
        testLevel.Options = ["No test level", .. paths.Select(NameOf)];
        testLevel.Chosen = paths.IndexOf(LevelManager.TestLevelPath) + 1;
        testLevel.Changed += index => LevelManager.TestLevelPath = index > 0 ? paths[index - 1] : "";
    }

    private void SetTimeScale(string text)
    {
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var scale) && scale is >= 0 and <= 20)
            Clock.TimeScale = scale;
        else
            Answer($"\"{text}\" is not from 0 to 20");
    }

    private void GetIn()
    {
        if (vehicles.Chosen >= 0)
            Squad?.ChangeCharactersToVehicle(vehicles.Chosen);
        Hide();
    }

    private void PlaceEnemies()
    {
        Hide();
        WindowManager.Instance.ShowWindow(WindowType.DebugUnit);
    }

    private void ShowNukeWindow(bool isOn)
    {
        if (isOn)
            WindowManager.Instance.ShowWindow(WindowType.Nuke);
        else
            WindowManager.Instance.Hide(WindowType.Nuke);
        Hide();
    }

    private void SkipWave()
    {
        var waves = LevelManager.Instance.CurrentLevel!.WaveController;
        if (!waves.IsSpawning)
            waves.ForceStartWave();
        waves.ForceSkipCurrentWave();
        Hide();
    }

    /// <summary>With what it is worth, and without its windows.</summary>
    private void FinishLevel()
    {
        Hide();
        var level = LevelManager.Instance.CurrentLevel!.Node.Get<DebugLevelBehaviour>();
        LevelManager.Instance.ChangeLevel(shouldIncreaseLevel: true, shouldLoadMenuScene: true);
        LevelsSequence.LevelCompleted();
        if (level is not null)
        {
            CurrencyManager.AddCurrency(CurrencyType.Money, level.MoneyCountForCompletedLevel + level.MoneyForOpenedChests, AddingType.PrefsAndUi, null);
            CurrencyManager.AddCurrency(CurrencyType.Gold, level.GoldsCountForCompletedLevel + level.GoldForOpenedChests, AddingType.PrefsAndUi, null);
            RankManager.AddRankPoints(level.RankPointsForCompletedLevel);
        }
        SaveManager.IsGameTutorialCompleted = true;
        CurrencyManager.SetCurrency(CurrencyType.Steel, 0, AddingType.PrefsAndUi);
        LevelManager.ClearLevelSavedInfo();
    }

    private void ChangeSquad()
    {
        var popUp = new ChangeSquadDebugPopup();
        Children.Add(popUp);
        popUp.OnClosed += isChanged =>
        {
            popUp.Node.Destroy();
            if (isChanged)
                ReloadGameScene();
        };
    }
}
