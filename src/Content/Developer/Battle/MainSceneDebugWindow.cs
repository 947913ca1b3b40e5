namespace Content;

/// <summary>What developers change in a battle.</summary>
public sealed class MainSceneDebugWindow : BaseDebugWindow
{
    public required Choice testLevel, modesDropdown, vehicleTypeDropDown;
    public required Toggle canReceiveDamage, isNeedShowNukeWindow;
    public required Button skipWaveButton, nextLevelButton, spawnVehicle, showEnemiesWindowButton, loadMenuSceneButton;
    public required Button changeSquadButton, combatPowerInfoButton;
    public required TextField timeScaleInputField;
    public required ITemplate<ChangeSquadDebugPopup> changeSquadDebugPopupPrefab;

    protected override string SceneName => ScenesNames.MAIN_SCENE_NAME;

    protected override void Wake()
    {
        base.Wake();
        TouchManager.ForceEnableInput();
        timeScaleInputField.Changed += static text =>
        {
            if (float.TryParse(text, out var scale) && float.IsFinite(scale))
                Clock.TimeScale = scale;
        };
        skipWaveButton.Clicked += _ => SkipWave();
        nextLevelButton.Clicked += _ => FinishLevel();
        loadMenuSceneButton.Clicked += static _ => LevelManager.Instance.LoadMenuScene();
        changeSquadButton.Clicked += _ => ChangeSquad_OnClick();
        combatPowerInfoButton.Clicked += static _ => DebugLevelController.Instance.ShowCombatPowerInfoWindow();
        Link(isNeedShowNukeWindow, WindowManager.Instance.IsWindowActive(WindowType.Nuke), ShowNukeWindow);
        OfferModes();
        OfferTestLevels();
        if (PlayerController.IsInstanceExist)
            OfferSquad(PlayerController.Instance);
    }

    private void OfferSquad(PlayerController squad)
    {
        Link(canReceiveDamage, squad.CanReceiveDamage, isOn => squad.CanReceiveDamage = isOn);
        vehicleTypeDropDown.Options = squad.VehicleUnitNames;
        spawnVehicle.Clicked += _ =>
        {
            if (vehicleTypeDropDown.Chosen >= 0)
                squad.ChangeCharactersToVehicle(vehicleTypeDropDown.Chosen);
            Hide();
        };
        showEnemiesWindowButton.Clicked += _ =>
        {
            Hide();
            WindowManager.Instance.ShowWindow(WindowType.DebugUnit);
        };
    }

    private void OfferModes()
    {
        modesDropdown.Options = Enum.GetNames<ModeType>();
        modesDropdown.Chosen = (int)SaveManager.ModeSavedInfos.modeType;
        modesDropdown.Changed += static index =>
        {
            var modes = SaveManager.ModeSavedInfos;
            modes.modeType = index == (int)ModeType.None ? ModeType.TowerDefenceMode : (ModeType)index; // without one there is no level
            SaveManager.ModeSavedInfos = modes;
        };
    }

    private void OfferTestLevels()
    {
        var paths = DebugLevelController.Instance.TestLevelsPaths;
        testLevel.Options = ["No test level", .. paths.Select(NameOf)];
        testLevel.Chosen = paths.IndexOf(LevelManager.TestLevelPath) + 1;
        testLevel.Changed += index => LevelManager.TestLevelPath = index > 0 ? paths[index - 1] : "";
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
        Close();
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

    private void ChangeSquad_OnClick()
    {
        var popUp = changeSquadDebugPopupPrefab.Create(Node);
        popUp.OnClosed += isChanged =>
        {
            popUp.Node.Destroy();
            if (isChanged)
                ReloadGameScene();
        };
    }
}
