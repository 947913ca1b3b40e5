namespace Content;

/// <summary>A level as a small world.</summary>
public sealed class LevelPreview : Component
{
    /// <summary>What a locked level looks like, and a tower that the player has not met yet.</summary>
    public Look lockedMaterial = new();
    public Dictionary<TowerUnitType, TowerPreviewVisual> towersToOpenByLevel = [];
    public List<ModelView> models = [];

    /// <summary>People and whatever else moves.</summary>
    public List<Node> disableOnLockObjects = [];

    public bool IsLocked { get; private set; }

    /// <summary>For as long as it stands there: whoever wins the level before it finds a new one.</summary>
    public void Lock()
    {
        IsLocked = true;
        foreach (var model in models)
            model.Look = lockedMaterial;
        foreach (var thing in disableOnLockObjects)
            thing.IsOn = false;
    }

    protected override void Start()
    {
        foreach (var (type, tower) in towersToOpenByLevel)
        {
            if (!TowersInfoManager.IsTowerUnitOpened(type, out _))
                tower.SetLockedMaterial(lockedMaterial);
        }
    }
}
