namespace Game;

/// <summary>Who has not yet completed a level begins in the battle, all others in the menu.</summary>
public static class LoadFirstSceneByAbTest
{
    public const int MENU_SCENE_INDEX = 1, GAME_SCENE_INDEX = 2;

    public static void SetFirstSceneIndex() =>
        LoadFirstSceneController.firstSceneIndex = ProgressManager.LastCompletedLevel == 0 ? GAME_SCENE_INDEX : MENU_SCENE_INDEX;
}
