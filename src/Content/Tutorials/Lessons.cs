namespace Content;

/// <summary>What a new player is told, step by step. Whoever does a thing before he is told, has done it.</summary>
internal static class Lessons
{
    public static FirstLevelTutorialController ForFirstLevel(SaveBaseLevel level) => new()
    {
        waveController = level.WaveController,
        spawnUnitInRandomPlaceController = level.spawnUnitInRandomPlaceController,
        resourceBuilding = level.ResourcesBuildings[0],
        upgradedInGameUnit = level.StartUnitForBuild!,
        openChestStateInfo = Chest,
        buildUnitStateInfo = Build("buildtower", isHidden: true),
        startButtonStateInfo = new() { tutorialKey = "firstlevel_startwave", delayForStartState = 0.5f },
        defendFirstWaveStateInfo = new() { tutorialKey = "firstlevel_defend", delayForStartState = 0.1f }, // nobody comes before it
        collectResourcesStateInfo = new()
        {
            tutorialKey = "firstlevel_collect", delayForStartState = 1, // the last ones fall as the wave ends
            arrowPrefab = MarkerArrows.PickupDown, underSoldierArrowPrefab = MarkerArrows.ChestAhead,
        },
        upgradeUnitStateInfo = Build("upgradetower", isHidden: true),
    };

    public static LevelTutorialController ForFirstTower() => new() { openChestStateInfo = Chest, buildUnitStateInfo = Build("buildtower", isHidden: false) };

    private static StateInfo Chest => new()
    {
        tutorialKey = "firstlevel_openchest", delayForStartState = 0.3f,
        arrowPrefab = MarkerArrows.ChestDown, underSoldierArrowPrefab = MarkerArrows.ChestAhead,
    };

    private static BuildUnitStateInfo Build(string step, bool isHidden) => new()
    {
        tutorialKey = $"firstlevel_{step}", delayForStartState = 0.5f, isActivateTower = isHidden,
        showUnitAnimationInfo = new(0.4f, 0) { curve = Springs.Overshoot },
        arrowPrefab = MarkerArrows.TowerDown, underSoldierArrowPrefab = MarkerArrows.TowerAhead,
    };
}
