namespace Game;

/// <summary>The scene that follows the splash screen.</summary>
public static class LoadFirstSceneController
{
    public static int firstSceneIndex = LoadFirstSceneByAbTest.MENU_SCENE_INDEX;
}
