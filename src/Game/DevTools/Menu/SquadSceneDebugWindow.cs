namespace Game;

/// <summary>What developers change in the menu.</summary>
public sealed class SquadSceneDebugWindow : BaseDebugWindow
{
    protected override string SceneName => ScenesNames.MENU_SCENE_NAME;
}
