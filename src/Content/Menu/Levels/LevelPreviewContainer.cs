namespace Content;

/// <summary>The place of one level in the row. Its small world is only there while somebody can see it.</summary>
public sealed class LevelPreviewContainer : Component, ICameraScrollableElement
{
    public required Node levelPreviewParent;

    private ITemplate<LevelPreview>? levelPreviewPrefab;
    private LevelPreview? levelPreview;
    private string levelPreviewPrefabPath = "";

    public bool IsLocked { get; private set; }

    /// <summary>The level that is played next.</summary>
    public bool IsCurrent { get; set; }

    public Node SceneObject => Node;

    public void SetLock(bool isLock) => IsLocked = isLock;

    public void SetLevelPreviewPrefabPath(string path) => levelPreviewPrefabPath = path;

    public void Activate()
    {
        if (levelPreview.Exists())
            return;
        SpawnLevelPreview();
        if (IsLocked)
            levelPreview?.Lock();
    }

    public void Deactivate()
    {
        if (levelPreview.Exists())
            levelPreview.Node.Destroy();
        levelPreview = null;
    }

    public void SpawnLevelPreview()
    {
        levelPreviewPrefab ??= PrefabLoader.LoadObject<ITemplate<LevelPreview>>(levelPreviewPrefabPath);
        levelPreview = levelPreviewPrefab?.Create(levelPreviewParent);
    }

    /// <summary>The next preview is loaded anew.</summary>
    public void Clean() => levelPreviewPrefab = null;
}
