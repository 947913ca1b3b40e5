namespace Content;

/// <summary>Cards for the next level of the soldier who is shown.</summary>
public sealed class UpgradePopUpCardsButton : ReusableButton
{
    private readonly FlightArea flights;
    private readonly FlyControlPoints route;
    private readonly Label count;
    private UnitCard unitCard = null!;

    /// <param name="count">what the player has, at the end of their flight: it counts up as they arrive</param>
    public UpgradePopUpCardsButton(FlightArea flights, Node end, Label count) : base(PlexaApp.RewardedUpgradePopUpCards)
    {
        (this.flights, this.count) = (flights, count);
        route = flights.Route(FlyingPieces.Card, this, end);
    }

    protected override UpgradePopUpCurrencyButtonInfo Info => AbTestController.UpgradePopUpButtonsInfo.cardsButtonInfo;

    protected override UpgradePopUpCurrencyButtonData Saved
    {
        get => SaveManager.UpgradeCardsPopUpCardData;
        set => SaveManager.UpgradeCardsPopUpCardData = value;
    }

    public void SetUnitCard(UnitCard unitCard)
    {
        this.unitCard = unitCard;
        Picture.Picture = unitCard.CommonUnitCardData?.InfoUpgradeCardSprite;
    }

    protected override void Grant(Action? flyEnd)
    {
        var before = UnitCardsStorage.GetUpgradesCardByType(unitCard.CharacterType);
        UnitCardsStorage.AddUpgradeCards(unitCard.CharacterType, Gain, Place, true);
        if (flyEnd is not null)
            flights.Controller.StartFly(count, before, Gain, PiecesInFlight, $"/{unitCard.NextCardLevelInfo?.cardsCount}",
                newFlyControlPoints: route, isDisableOnFlown: true, callback: flyEnd);
    }
}
