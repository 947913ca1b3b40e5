namespace Content;

/// <summary>Cards that make a tower better.</summary>
public sealed class PackageRewardUiItemTowerUpgrades : CountedRewardUiItem
{
    public const string UPGRADES_POSTFIX_KEY = PackageRewardUiItemCharacterUpgrades.UPGRADES_POSTFIX_KEY, CARDS_POSTFIX_KEY = LocalizedTexts.CARDS_TEXT_KEY;

    public required Image upgradeCardsMiniIcon;

    private CommonUpgradedUnitData? towerUnitData;

    public TowerUnitType TowerUnitType { get; private set; }

    public override void Initialize(int amount, object itemTypeObject)
    {
        base.Initialize(amount, itemTypeObject);
        TowerUnitType = (TowerUnitType)itemTypeObject;
        towerUnitData = CommonObjectsData.GetUpgradedUnitData(TowerUnitType);
        SetMainIconSprite(towerUnitData.UnitSprite);
        upgradeCardsMiniIcon.Picture = towerUnitData.UpgradeCardWithOutline;
        nameText.Text = towerUnitData.UnitName.ToUpperInvariant();
        SetRewardAmountString(amount);
    }

    public override string GetRewardName() => towerUnitData?.UnitName.ToUpperInvariant() + PlexaController.GetLocalizedString(UPGRADES_POSTFIX_KEY);

    public override string GetNotificationText(float multiplayer) =>
        $"+{GetExtraAmount(multiplayer)}{PlexaController.GetLocalizedString(CARDS_POSTFIX_KEY)}";
}
