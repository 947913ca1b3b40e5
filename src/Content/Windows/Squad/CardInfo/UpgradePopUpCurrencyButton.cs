namespace Content;

/// <summary>Money for an upgrade.</summary>
public sealed class UpgradePopUpCurrencyButton : ReusableButton
{
    private readonly FlightArea flights;
    private readonly FlyControlPoints route;

    public UpgradePopUpCurrencyButton(FlightArea flights) : base(PlexaApp.RewardedUpgradePopUpCurrency)
    {
        this.flights = flights;
        route = flights.Route(FlyingPieces.Money, this);
        Picture.Picture = Icons.Money;
    }

    protected override UpgradePopUpCurrencyButtonInfo Info => AbTestController.UpgradePopUpButtonsInfo.moneyButtonInfo;

    protected override UpgradePopUpCurrencyButtonData Saved
    {
        get => SaveManager.UpgradeCardsPopUpCurrencyData;
        set => SaveManager.UpgradeCardsPopUpCurrencyData = value;
    }

    protected override void Grant(Action? flyEnd)
    {
        if (flyEnd is null)
            CurrencyManager.AddCurrency(CurrencyType.Money, Gain, AddingType.PrefsAndUi, Place);
        else
            flights.Controller.AddCurrencyByFlight(
                CurrencyType.Money, Gain, PiecesInFlight, newFlyControlPoints: route, callback: flyEnd, placeForAnalytic: Place);
    }
}
