namespace Game;

/// <summary>A parameter of towers. Some kinds may call it something else.</summary>
public sealed class CommonUpgradeUnitParameterData
{
    public bool isDifferentInfoByUnitType;
    public IPicture? mainSprite;

    /// <summary>The key of the unit that follows the value.</summary>
    public string postfix = "";
    public UpgradeParameterInfoByUpgradedUnitTypeList upgradeParameterInfoByUpgradedUnitTypeList = new();

    public IPicture? GetMainSprite(TowerUnitType type) => Find(type) is { } own ? own.sprite : mainSprite;

    public string GetParameterPostfix(TowerUnitType type) => Find(type)?.postfix ?? postfix;

    private UpgradeParameterInfoByUpgradedUnitType? Find(TowerUnitType type) =>
        isDifferentInfoByUnitType ? upgradeParameterInfoByUpgradedUnitTypeList.infos.Find(info => info.upgradedUnitType == type) : null;
}
