namespace Game;

public static class ScenesNames
{
    public const string MAIN_SCENE_NAME = "SampleScene", MENU_SCENE_NAME = "SquadScene";
    public const string PLAY_MODE_SCENE_NAME = "PlayModeScene", FARM_MODE_SCENE_NAME = "FarmModeScene";

    /// <summary>The scene that joins the game scene and holds its level manager.</summary>
    public static string GetModeSceneName(ModeType type) => type == ModeType.FarmMode ? FARM_MODE_SCENE_NAME : PLAY_MODE_SCENE_NAME;
}
