namespace Game;

/// <summary>
/// Leads the player to the first tower of each later level: to the chest that pays for it, then to its place. Any tower that he buys ends it.
/// </summary>
public sealed class LevelTutorialController : LessonsController
{
    public required StateInfo openChestStateInfo;
    public required BuildUnitStateInfo buildUnitStateInfo;

    static LevelTutorialController() => App.AtReset(static () => (OnTutorialCompleted, IsLevelTutorialCompleted) = (null, false));

    public static event Action? OnTutorialCompleted;

    public static bool IsLevelTutorialCompleted { get; private set; }

    /// <summary>Where the first tower belongs; null when one was ever built in this level.</summary>
    public static UpgradedTowerController? GetClosestUpgradeTower()
    {
        var level = LevelManager.Instance.CurrentLevel!;
        if (level.UpgradedDefenceUnits.Exists(static spot => spot.WasKilledOnce))
            return null;
        return level.StartUnitForBuild ?? level.UpgradedDefenceUnits.Where(static spot => spot is { IsUpgradeAvailable: true, IsEnabled: true })
            .MinBy(spot => Vector3.Distance(level.StartPosition, spot.Node.Position));
    }

    protected override void Wake()
    {
        IsLevelTutorialCompleted = false;
        if (!AbTestController.IsFirstTowerTutorial)
            return;
        LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;
        FirstLevelTutorialController.OnAllStatesCompleted += AllStatesCompleted;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
        FirstLevelTutorialController.OnAllStatesCompleted -= AllStatesCompleted;
    }

    protected override void AllStatesCompleted()
    {
        if (IsLevelTutorialCompleted)
            return;
        OnTutorialCompleted?.Invoke();
        IsLevelTutorialCompleted = true;
    }

    private static BaseChest? GetStartingChest() =>
        LevelManager.Instance.CurrentLevel!.ResourcesBuildings.Find(static chest => chest is StartingChest { IsEnabled: true });

    private void LevelManager_OnLevelCreated(bool isNewLevel)
    {
        if (!FirstLevelTutorialController.IsTutorialCompleted)
            return;
        if (GetClosestUpgradeTower() is not { } spot)
        {
            IsLevelTutorialCompleted = true;
            return;
        }
        if (GetStartingChest() is { } chest)
            Begin(new OpenChestState(chest, openChestStateInfo));
        Begin(new BuildUnitState(spot, buildUnitStateInfo));
        StartSystem(0);
        foreach (var other in LevelManager.Instance.CurrentLevel!.UpgradedDefenceUnits)
            other.OnSpawned += (_, _) => Stop();
    }

    /// <summary>Whatever it was about: the player knows how to build.</summary>
    private void Stop()
    {
        if (CurrentState is not { } state)
            return;
        currentStateIndex = stateSequence.Count - 1;
        state.StateCompleted();
    }
}
