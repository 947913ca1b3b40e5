namespace Content;

/// <summary>A level as a small world.</summary>
public sealed class LevelPreview : Component
{
    public string previewLevelName = "";

    /// <summary>What a tower looks like that the player has not met yet.</summary>
    public Look lockedMaterial = new();
    public Dictionary<TowerUnitType, TowerPreviewVisual> towersToOpenByLevel = [];
    public List<MaterialSwitcher> materialSwitchers = [];

    /// <summary>People and whatever else moves.</summary>
    public List<Node> disableOnLockObjects = [];

    public string PreviewLevelName => previewLevelName;
    public bool IsLocked { get; private set; }

    public void ActivateObjects()
    {
        foreach (var (type, tower) in towersToOpenByLevel)
        {
            if (!TowersInfoManager.IsTowerUnitOpened(type, out _))
                tower.SetLockedMaterial(lockedMaterial);
        }
    }

    public void SetLock(bool isLock)
    {
        IsLocked = isLock;
        foreach (var switcher in materialSwitchers)
            switcher.Switch(isLock);
        foreach (var thing in disableOnLockObjects)
            thing.IsOn = !isLock;
    }

    protected override void Start() => ActivateObjects();
}
