namespace Content;

/// <summary>Each game mode has a scene with its level manager, which joins the game scene.</summary>
public static class ModeScenes
{
    /// <summary>From the last enemy's fall until the victory is announced. The squad begins to dance after three.</summary>
    private const float WinSeconds = 7.5f;

    /// <summary>For which it dances on, also while the victory is read, and then rests.</summary>
    private const float DanceSeconds = 7, BreathSeconds = 1.5f;

    public static readonly SceneRecipe
        Campaign = new(ScenesNames.PLAY_MODE_SCENE_NAME, -1, static () => [Hold(new LevelManager())]),
        Farm = new(ScenesNames.FARM_MODE_SCENE_NAME, -1, static () => [Hold(new FarmLevelManager())]);

    private static Node Hold(LevelManager manager)
    {
        var timing = new LevelTimingController();
        var damage = new DefendUnitsDamageController();
        manager.endWinLevelDelay = WinSeconds;
        manager.winDanceDuration = DanceSeconds;
        manager.winDanceBreakDuration = BreathSeconds;
        manager.levelTimingController = timing;
        manager.defendUnitsDamageController = damage;
        return new Node("Level") { Components = { manager, timing, damage } };
    }
}
