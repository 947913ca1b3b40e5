namespace Content;

/// <summary>Each game mode has a scene with its level manager, which joins the game scene.</summary>
public static class ModeScenes
{
    public static readonly SceneRecipe
        Campaign = new(ScenesNames.PLAY_MODE_SCENE_NAME, -1, static () => [Hold(new LevelManager())]),
        Farm = new(ScenesNames.FARM_MODE_SCENE_NAME, -1, static () => [Hold(new FarmLevelManager())]);

    private static Node Hold(LevelManager manager)
    {
        (manager.levelTimingController, manager.defendUnitsDamageController) = (new LevelTimingController(), new DefendUnitsDamageController());
        return new Node("Level") { Components = { manager, manager.levelTimingController, manager.defendUnitsDamageController } };
    }
}
