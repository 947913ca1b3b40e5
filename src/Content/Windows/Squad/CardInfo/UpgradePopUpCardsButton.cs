namespace Content;

/// <summary>Cards for the next level of the soldier who is shown.</summary>
public sealed class UpgradePopUpCardsButton : ReusableButton
{
    private static int reuseAmount = -1;

    /// <summary>Counts up as they arrive.</summary>
    public required Label cardsText;

    private UnitCard unitCard = null!;
    private string postfix = "";

    static UpgradePopUpCardsButton() => App.AtReset(static () => reuseAmount = -1);

    public override string RewardOfferName => PlexaApp.RewardedUpgradePopUpCards;

    protected override int ReuseAmount
    {
        get => reuseAmount;
        set => reuseAmount = value;
    }

    protected override UpgradePopUpCurrencyButtonInfo Info => AbTestController.UpgradePopUpButtonsInfo.cardsButtonInfo;

    protected override UpgradePopUpCurrencyButtonData Saved
    {
        get => SaveManager.UpgradeCardsPopUpCardData;
        set => SaveManager.UpgradeCardsPopUpCardData = value;
    }

    /// <param name="postfix">stands after the count: how many the next level needs</param>
    public void SetUnitCard(UnitCard unitCard, string postfix)
    {
        this.unitCard = unitCard;
        this.postfix = postfix;
        currencyImage.Picture = unitCard.CommonUnitCardData?.InfoUpgradeCardSprite;
    }

    protected override void Grant(Action? flyEnd)
    {
        var before = UnitCardsStorage.GetUpgradesCardByType(unitCard.CharacterType);
        UnitCardsStorage.AddUpgradeCards(unitCard.CharacterType, info.currencyAddAmount, "upgrade_info_popup", true);
        if (flyEnd is not null)
            moneyByAdsFlyController.StartFly(
                cardsText, before, info.currencyAddAmount, moneysCount, postfix, newFlyControlPoints: moneyFlyControlPoints, isDisableOnFlown: true,
                callback: flyEnd);
    }
}
