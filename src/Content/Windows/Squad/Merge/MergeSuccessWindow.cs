namespace Content;

/// <summary>Celebrates the soldier that three others have become.</summary>
public sealed class MergeSuccessWindow : BaseWindow
{
    public required Image abilityIcon, unitImage, cardsImage, backgroundImage;

    /// <summary>The three who come together.</summary>
    public List<Image> mergedUnitImages = [], mergedBackgroundImages = [];
    public required Label unitNameText, unitLevelText, abilityNameText;
    public required UiPriceText uiCardsPrice, uiMoneyPrice;
    public required CustomButton closeButton;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not MergeSuccessWindowInfo info)
            return;
        var unit = info.card.CommonUnitCardData!;
        var ability = info.skillSettings.CommonAbilityData;
        abilityIcon.Picture = ability.icon;
        abilityNameText.Text = ability.Name;
        unitLevelText.Text = LocalizedTexts.GetLevelText(info.card.cardLevel);
        unitNameText.Text = unit.UnitName;
        unitImage.Picture = unit.UnitSprite;
        cardsImage.Picture = unit.UpgradeCardSprite;
        backgroundImage.Picture = CommonObjectsData.GetCardRarityData(info.card.cardRarity).CardUnitBackgroundSprite;
        mergedUnitImages.ForEach(image => image.Picture = unit.UnitSprite);
        mergedBackgroundImages.ForEach(image => image.Picture = CommonObjectsData.GetCardRarityData(info.mergedRarity).CardUnitBackgroundSprite);
        uiCardsPrice.SetCount(info.spryingCardsCount);
        uiMoneyPrice.SetCount(info.spryingMoneyCount);
    }

    protected override void Wake() => closeButton.OnClick += _ => Hide();
}
