namespace Content;

/// <summary>Cards that make a soldier better.</summary>
public sealed class PackageRewardUiItemCharacterUpgrades : CountedRewardUiItem
{
    public const string UPGRADES_POSTFIX_KEY = "openpackagewindow_upgrades";

    public required Image upgradeCardsMiniIcon;

    private CommonUnitCardData? commonUnitCardData;

    public PlayerUnitType CharacterType { get; private set; }

    public override void Initialize(int amount, object itemTypeObject)
    {
        base.Initialize(amount, itemTypeObject);
        CharacterType = (PlayerUnitType)itemTypeObject;
        commonUnitCardData = CommonObjectsData.GetUnitCardData(CharacterType);
        SetMainIconSprite(commonUnitCardData?.UpgradeCardSpriteForRewardItem);
        upgradeCardsMiniIcon.Picture = commonUnitCardData?.InfoUpgradeCardSprite;
        nameText.Text = commonUnitCardData?.UnitName.ToUpperInvariant() ?? "";
        SetRewardAmountString(amount);
    }

    public override string GetRewardName() => commonUnitCardData?.UnitName.ToUpperInvariant() + PlexaController.GetLocalizedString(UPGRADES_POSTFIX_KEY);

    public override string GetNotificationText(float multiplayer) =>
        $"+{GetExtraAmount(multiplayer)}{PlexaController.GetLocalizedString(LocalizedTexts.CARDS_TEXT_KEY).ToUpperInvariant()}";
}
