namespace Game;

/// <summary>
/// Leads a new player through his first level: chest, tower, wave, pickups, star. Until each is due, the rest of the level waits.
/// A level that he left goes on with the step that he had reached.
/// </summary>
public sealed class FirstLevelTutorialController : LessonsController
{
    public required WaveController waveController;
    public SpawnUnitInRandomPlaceController? spawnUnitInRandomPlaceController;

    /// <summary>The starting chest, and the place for the first tower.</summary>
    public required BaseChest resourceBuilding;
    public required UpgradedTowerController upgradedInGameUnit;

    public required StateInfo openChestStateInfo, startButtonStateInfo, defendFirstWaveStateInfo, collectResourcesStateInfo;
    public required BuildUnitStateInfo buildUnitStateInfo, upgradeUnitStateInfo;

    static FirstLevelTutorialController() => App.AtReset(static () => (OnStateStarted, OnStateCompleted, OnAllStatesCompleted) = (null, null, null));

    public static event Action<BaseState>? OnStateStarted;
    public static event Action? OnStateCompleted, OnAllStatesCompleted;

    public static bool IsTutorialCompleted
    {
        get => SaveManager.IsGameTutorialCompleted;
        private set => SaveManager.IsGameTutorialCompleted = value;
    }

    protected override void Wake()
    {
        if (!IsTutorialCompleted)
            LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
    }

    protected override void StartSystem(int index)
    {
        SaveManager.GameTutorialStateIndex = index;
        base.StartSystem(index);
    }

    protected override void StateStarted(BaseState state) => OnStateStarted?.Invoke(state);

    protected override void StateCompleted()
    {
        HoldOtherSpotsBack();
        base.StateCompleted();
        OnStateCompleted?.Invoke();
    }

    protected override void AllStatesCompleted()
    {
        waveController.IsNeedSpawn = true;
        spawnUnitInRandomPlaceController?.IsNeedSpawn = true;
        IsTutorialCompleted = true;
        RewardTicketUser.Instance.CanSendEvents = true;
        LevelManager.Instance.CurrentLevel!.OpenNextSpot();
        OnAllStatesCompleted?.Invoke();
    }

    private void LevelManager_OnLevelCreated(bool isNewLevel)
    {
        RewardTicketUser.Instance.CanSendEvents = false;
        waveController.IsNeedSpawn = false;
        spawnUnitInRandomPlaceController?.IsNeedSpawn = false;
        Begin(
            new OpenChestState(resourceBuilding, openChestStateInfo),
            new BuildUnitState(upgradedInGameUnit, buildUnitStateInfo),
            new StartButtonState(waveController, startButtonStateInfo),
            new DefendFirstWaveState(waveController, defendFirstWaveStateInfo),
            new CollectResourcesState(collectResourcesStateInfo),
            new UpgradeUnitState(upgradedInGameUnit, upgradeUnitStateInfo));
        var index = isNewLevel ? 0 : Math.Clamp(SaveManager.GameTutorialStateIndex, 0, stateSequence.Count - 1);
        while (index > 0 && !stateSequence[index].CanBeStarted)
            index--;
        HoldSpotBack(isHidden: index <= 1);
        HoldOtherSpotsBack();
        StartSystem(index);
    }

    private void HoldSpotBack(bool isHidden)
    {
        upgradedInGameUnit.gateCurrencyPopup?.Node.IsOn = false;
        upgradedInGameUnit.IsLockUpgrade = true;
        upgradedInGameUnit.IsUpgradeAvailable = false;
        if (isHidden)
            upgradedInGameUnit.Node.IsOn = false;
    }

    /// <summary>The next one opens with the first tower, and would take the steel for its star.</summary>
    private void HoldOtherSpotsBack()
    {
        foreach (var spot in LevelManager.Instance.CurrentLevel!.UpgradedDefenceUnits)
        {
            if (spot != upgradedInGameUnit)
                spot.Node.IsOn = false;
        }
    }
}
