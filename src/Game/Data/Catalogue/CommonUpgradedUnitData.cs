namespace Game;

/// <summary>A kind of tower.</summary>
public sealed class CommonUpgradedUnitData
{
    public IPicture? unitSprite;
    public string unitKey = "";
    public IPicture? upgradeCardWithOutline;
    public IPicture? upgradeCardSmall;
    public TowerPreviewData towerPreviewData = new();

    /// <summary>The tower's build spot.</summary>
    public ITemplate<UpgradedTowerController>? upgradedTowerController;

    public IPicture? UnitSprite => unitSprite;
    public IPicture? UpgradeCardWithOutline => upgradeCardWithOutline;
    public IPicture? UpgradeCardSmall => upgradeCardSmall;
    public TowerPreviewData TowerPreviewData => towerPreviewData;
    public ITemplate<UpgradedTowerController> UpgradedTowerController =>
        upgradedTowerController ?? throw new InvalidOperationException($"The catalogue names no build spot for {unitKey}.");
    public string UnitName => PlexaController.GetLocalizedString(unitKey);
}
