namespace Game;

/// <summary>Prepares the game scene, finds the mode's level manager, and has it create the level. Wakes first in its scene, as it ends all tweens.</summary>
public sealed class GameManager : Singleton<GameManager>, IFrameStep
{
    /// <summary>The splash screen may still be at work.</summary>
    private const string HideCanvasTweenId = "hide_canvas";

    public CameraController cameraController = null!;

    /// <summary>The squad hangs below this node.</summary>
    public Node playerRoot = null!;

    /// <summary>One for each set of game modes.</summary>
    public List<ITemplate<PlayerController>> playerControllers = [];

    /// <summary>Game time of the last frame.</summary>
    public static float DeltaTime { get; private set; }

    /// <summary>Null until the mode's scene has been loaded.</summary>
    public ILevelManager? CurrentLevelManager { get; private set; }

    private static string ModeSceneName => ScenesNames.GetModeSceneName(ModesUtility.CurrentMode);

    protected override void Wake()
    {
        Device.FrameRate = SaveManager.FrameRate;
        Tweens.KillAll(butId: HideCanvasTweenId);
        RewardTicketUser.Instance.RewardTicketBarOrder = CurrencyBarOrderType.None;
        LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;
    }

    protected override void Start() => SceneLoader.Instance.LoadModeScene(ModeSceneName, SceneLoader_OnSceneLoaded);

    protected override void Destroyed()
    {
        Tweens.Kill(this);
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
    }

    void IFrameStep.FrameStep() => DeltaTime = Clock.FrameSeconds;

    private void SceneLoader_OnSceneLoaded(Scene scene)
    {
        if (scene.Name != ModeSceneName)
            return;
        foreach (var root in scene.Roots)
        {
            if (root.Get<ILevelManager>() is not { } manager)
                continue;
            CurrentLevelManager = manager;
            manager.CameraController = cameraController;
            manager.PlayerRoot = playerRoot;
            manager.PlayerControllers = playerControllers;
            CreateLevel(manager);
            return;
        }
    }

    /// <summary>A level that fails must not keep the player behind the map. If it was in progress, it begins anew the next time.</summary>
    private static void CreateLevel(ILevelManager manager)
    {
        try
        {
            manager.CreateLevel();
        }
        catch (Exception error)
        {
            Log.Error("The level cannot be played.", error);
            LevelManager.ClearLevelSavedInfo();
            SceneLoader.Instance.LoadMenuScene();
        }
    }

    private void LevelManager_OnLevelCreated(bool isNewLevel) => Run(OpenWindow());

    /// <summary>Nothing is shown that cannot be pressed yet.</summary>
    private static IEnumerator<Wait> OpenWindow()
    {
        yield return Wait.Until(static () => PlayerController.Instance.MainPointToFollow is { CanMove: true });
        WindowManager.Instance.ShowWindow(WindowType.Game);
    }
}
