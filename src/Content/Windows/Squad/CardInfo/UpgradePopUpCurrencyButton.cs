namespace Content;

/// <summary>Money for an upgrade.</summary>
public sealed class UpgradePopUpCurrencyButton : ReusableButton
{
    private static int reuseAmount = -1;

    public CurrencyType currencyType = CurrencyType.Money;

    static UpgradePopUpCurrencyButton() => App.AtReset(static () => reuseAmount = -1);

    public override string RewardOfferName => PlexaApp.RewardedUpgradePopUpCurrency;

    protected override int ReuseAmount
    {
        get => reuseAmount;
        set => reuseAmount = value;
    }

    protected override UpgradePopUpCurrencyButtonInfo Info => AbTestController.UpgradePopUpButtonsInfo.moneyButtonInfo;

    protected override UpgradePopUpCurrencyButtonData Saved
    {
        get => SaveManager.UpgradeCardsPopUpCurrencyData;
        set => SaveManager.UpgradeCardsPopUpCurrencyData = value;
    }

    protected override void Wake()
    {
        base.Wake();
        currencyImage.Picture = CommonObjectsData.GetCurrencyData(currencyType).mainIcon;
    }

    protected override void Grant(Action? flyEnd)
    {
        if (flyEnd is null)
            CurrencyManager.AddCurrency(currencyType, info.currencyAddAmount, AddingType.PrefsAndUi, "upgrade_info_popup");
        else
            moneyByAdsFlyController.AddCurrencyByFlight(
                currencyType, info.currencyAddAmount, moneysCount, newFlyControlPoints: moneyFlyControlPoints, callback: flyEnd,
                placeForAnalytic: "upgrade_info_popup");
    }
}
