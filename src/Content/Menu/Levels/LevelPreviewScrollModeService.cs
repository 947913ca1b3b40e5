namespace Content;

/// <summary>
/// Shows the campaign as a row of small worlds. The level that comes next lies in the middle; the player can look along the row,
/// without anything of the menu in the way.
/// </summary>
public sealed class LevelPreviewScrollModeService : Component
{
    /// <summary>Shares of the picture by which a world may lie outside and is still there.</summary>
    private const float DEFAULT_LEVEL_PREVIEW_SIZE = 0.6f;

    /// <summary>After the last handmade level, the row is at least so long.</summary>
    private const int LeastLevels = 10;

    public static event Action? OnScrollModeStart;
    public static event Action? OnScrollModeEnd;

    /// <summary>Its place in the row.</summary>
    public static event Action<int>? OnNewLevelInCenter;

    /// <summary>Where the current level stands. All others hang below it, too.</summary>
    public required Node spawnPoint;

    /// <summary>Goes along with the view while that moves along the row.</summary>
    public required Node sky;
    public required ITemplate<LevelPreviewContainer> levelPreviewContainerPrefab;
    public required CameraScroller cameraScroller;

    /// <summary>Metres.</summary>
    public float offsetBetweenElements = 8;

    private readonly List<LevelPreviewContainer> levelPreviews = [], currentScrollObject = [];
    private Vector2 startPosition;
    private int currentLevelPreviewIndex = -1, lastCenterObject, currentLevel;

    static LevelPreviewScrollModeService() =>
        App.AtReset(static () => (OnScrollModeStart, OnScrollModeEnd, OnNewLevelInCenter) = (null, null, null));

    /// <summary>False when the lists of levels do not know the current one: then nobody can look along them.</summary>
    public bool HasRow => currentLevelPreviewIndex >= 0;

    /// <summary>The number of the level in the middle.</summary>
    public int CurrentPreviewLevel => currentLevel + cameraScroller.CurrentCenter - currentLevelPreviewIndex;

    /// <summary>There is nothing more to the left, or to the right.</summary>
    public bool IsAtStart => cameraScroller.CurrentCenter <= 0;
    public bool IsAtEnd => cameraScroller.CurrentCenter >= levelPreviews.Count - 1;

    /// <summary>Those that can be seen. The same list each time.</summary>
    public List<LevelPreviewContainer> AllActivatedElements
    {
        get
        {
            currentScrollObject.Clear();
            foreach (var index in cameraScroller.ActivatedObjects)
                currentScrollObject.Add(levelPreviews[index]);
            return currentScrollObject;
        }
    }

    public void StartScrollMode()
    {
        LevelsPreviewWindow.OnPointerDownEvent += LevelsPreviewWindow_OnPointerDown;
        LevelsPreviewWindow.OnPointerDragEvent += LevelsPreviewWindow_OnPointerDrag;
        LevelsPreviewWindow.OnPointerUpEvent += LevelsPreviewWindow_OnPointerUp;
        WindowManager.Instance.ShowWindow(WindowType.LevelsPreviewWindow, new LevelsPreviewWindowInfo { previewScrollModeService = this });
        cameraScroller.StartScrolling();
        OnScrollModeStart?.Invoke();
    }

    public void EndScrollMode()
    {
        ForgetPointers();
        cameraScroller.StopScrolling();
        WindowManager.Instance.Hide(WindowType.LevelsPreviewWindow);
        CameraController.AddCameraChangedCallback(FinishScrollMode);
        cameraScroller.ScrollToCenter();
    }

    protected override void Wake()
    {
        currentLevel = ProgressManager.CurrentLevelNumber;
        SpawnLevels();
        if (!HasRow)
        {
            Log.Error($"The lists of levels do not know {LevelsSequence.GetCurrentLevelPath()}, so the menu cannot show any.");
            return;
        }
        cameraScroller.Initialize(levelPreviews, currentLevelPreviewIndex, offsetBetweenElements, DEFAULT_LEVEL_PREVIEW_SIZE);
        lastCenterObject = currentLevelPreviewIndex;
        cameraScroller.OnScroll += CameraScroller_OnScroll;
        GameMenuWindow.OnPreviewModeClick += StartScrollMode;
        LevelsPreviewWindow.OnCloseClick += EndScrollMode;
        LevelsPreviewWindow.OnScrollButtonClick += cameraScroller.DoScrollStep;
    }

    protected override void Destroyed()
    {
        GameMenuWindow.OnPreviewModeClick -= StartScrollMode;
        LevelsPreviewWindow.OnCloseClick -= EndScrollMode;
        LevelsPreviewWindow.OnScrollButtonClick -= cameraScroller.DoScrollStep;
        ForgetPointers();
    }

    private void SpawnLevels()
    {
        var current = LevelsSequence.GetCurrentLevelPath();
        var paths = LevelsSequence.IsRandomChunks ? RandomLevels(current) : Handmade();
        paths.RemoveAll(static path => path.IsNullOrEmpty() || LevelsInfo.Instance?.IsContain(path) != true);
        currentLevelPreviewIndex = paths.LastIndexOf(current);
        if (!HasRow)
            return;
        for (var i = 0; i < paths.Count; i++)
            levelPreviews.Add(Spawn(paths[i], i - currentLevelPreviewIndex));
    }

    /// <param name="steps">from the current level, to the right</param>
    private LevelPreviewContainer Spawn(string path, int steps)
    {
        var container = levelPreviewContainerPrefab.Create(spawnPoint.Position, spawnPoint.Rotation, spawnPoint);
        container.Node.Position = spawnPoint.Position + cameraScroller.VirtualCamera.Node.Right * (offsetBetweenElements * steps);
        container.SetLock(steps > 0);
        container.IsCurrent = steps == 0;
        container.SetLevelPreviewPrefabPath(LevelsInfo.Instance!.GetLevelPreview(path));
        return container;
    }

    private static List<string> Handmade() => LevelsSequence.LevelPrefabPathList?.levels?.ConvertAll(static level => level.path) ?? [];

    /// <summary>Those that were won last, and before them as many of the last handmade ones as are missing.</summary>
    private static List<string> RandomLevels(string current)
    {
        List<string> played = [.. LevelsSequence.CompletedRandomLevelsSequence, current];
        return [.. Handmade().TakeLast(LeastLevels - played.Count), .. played];
    }

    private void FinishScrollMode()
    {
        cameraScroller.DisableAllExceptCenter();
        foreach (var container in levelPreviews)
            container.Clean();
        OnScrollModeEnd?.Invoke();
    }

    private void ForgetPointers()
    {
        LevelsPreviewWindow.OnPointerDownEvent -= LevelsPreviewWindow_OnPointerDown;
        LevelsPreviewWindow.OnPointerDragEvent -= LevelsPreviewWindow_OnPointerDrag;
        LevelsPreviewWindow.OnPointerUpEvent -= LevelsPreviewWindow_OnPointerUp;
    }

    private void LevelsPreviewWindow_OnPointerDown(Vector2 position) => startPosition = position;

    private void LevelsPreviewWindow_OnPointerDrag(Vector2 position)
    {
        cameraScroller.DoScroll(position.X - startPosition.X);
        startPosition = position;
    }

    private void LevelsPreviewWindow_OnPointerUp(Vector2 position) => cameraScroller.LockToClosestElement(true);

    private void CameraScroller_OnScroll()
    {
        sky.Position = sky.Position with { X = cameraScroller.VirtualCamera.Node.Position.X };
        var center = cameraScroller.CurrentCenter;
        if (center == lastCenterObject)
            return;
        lastCenterObject = center;
        OnNewLevelInCenter?.Invoke(center);
    }
}
