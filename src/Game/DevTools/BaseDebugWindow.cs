namespace Game;

public abstract class BaseDebugWindow : Component
{
    /// <summary>What was read from the configuration is worth nothing any more.</summary>
    public static event Action? OnGameSceneReloaded;

    protected static void TellGameSceneReloaded() => OnGameSceneReloaded?.Invoke();
}
