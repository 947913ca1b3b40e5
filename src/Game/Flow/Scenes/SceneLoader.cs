namespace Game;

/// <summary>
/// Takes the player from one scene to the next, behind a map that folds over the screen. It outlives the scenes, so that it can open the map again
/// once there is something to see.
/// </summary>
public sealed class SceneLoader : Singleton<SceneLoader>
{
    public ITemplate<SceneCover> transitionWindow = null!;

    private SceneCover? currentTransitionWindow;
    private Camera? mainCamera;

    static SceneLoader() => App.AtReset(static () => IsComeFromMap = false);

    /// <summary>The level was entered from the menu, and its camera has not yet closed in.</summary>
    public static bool IsComeFromMap { get; set; }

    /// <summary>From the menu into a level.</summary>
    /// <param name="callback">runs while all is covered, right after the load has begun</param>
    public void LoadMainScene(Action? callback = null) => Cover(fromMapToMainScene: true, () =>
    {
        IsComeFromMap = true;
        Leave(ScenesNames.MAIN_SCENE_NAME);
        callback?.Invoke();
    });

    /// <summary>The level again.</summary>
    public void LoadMap() => Cover(fromMapToMainScene: false, () => Leave(ScenesNames.MAIN_SCENE_NAME));

    public void LoadMenuScene() => Cover(fromMapToMainScene: false, () => Leave(ScenesNames.MENU_SCENE_NAME));

    /// <summary>Joins the present scene, without a cover.</summary>
    public void LoadModeScene(string sceneName, Action<Scene> loadedCallback) => Run(LoadSceneRoutine(Scenes.LoadOnTop(sceneName), loadedCallback));

    /// <summary>For developers: covers and uncovers the screen, and loads nothing.</summary>
    public void LoadMapDebug(bool fromMapToMain)
    {
        currentTransitionWindow.DestroyGameObject();
        currentTransitionWindow = transitionWindow.Create(Node);
        currentTransitionWindow.Show(new MapTransitionInfo { isFake = true, fromMapToMainScene = fromMapToMain });
    }

    public void UpdateMainCamera(Camera? newCamera) => mainCamera = newCamera;

    public void UpdateMainCamera()
    {
        if (CameraController.IsInstanceExist)
            UpdateMainCamera(CameraController.Instance.MainCamera);
    }

    protected override void Wake()
    {
        PlexaController.TrackAppLoaded();
        LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;
    }

    protected override void Destroyed() => LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;

    private static IEnumerator<Wait> LoadSceneRoutine(SceneLoad load, Action<Scene> loadedCallback)
    {
        yield return Wait.For(load);
        loadedCallback(load.Scene!);
    }

    /// <summary>Nobody releases the block: the next scene begins without any.</summary>
    private void Cover(bool fromMapToMainScene, Action onCovered)
    {
        if (!currentTransitionWindow.Exists())
            currentTransitionWindow = transitionWindow.Create(Node);
        TouchManager.DisableInput(this);
        currentTransitionWindow.Show(new MapTransitionInfo { fromMapToMainScene = fromMapToMainScene, onShowed = onCovered });
    }

    private void Leave(string nextScene)
    {
        UpdateMainCamera();
        if (mainCamera.Exists())
            mainCamera.Node.IsOn = false;
        mainCamera = null;
        Run(LoadSceneRoutine(Scenes.Load(nextScene), OnSceneLoaded));
    }

    /// <summary>A level is shown only once it has been created.</summary>
    private void OnSceneLoaded(Scene scene)
    {
        if (scene.Name != ScenesNames.MAIN_SCENE_NAME)
            Uncover();
    }

    private void LevelManager_OnLevelCreated(bool isNewLevel) => Uncover();

    private void Uncover()
    {
        if (currentTransitionWindow is { Cover: > 0 })
            currentTransitionWindow.Uncover();
    }
}
