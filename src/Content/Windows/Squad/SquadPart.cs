namespace Content;

/// <summary>The lower half of the squad's screen: all soldiers, and the ways to more of them.</summary>
public static class SquadPart
{
    private const int Columns = 4;
    private const float Gap = 18, Top = 1050, Bottom = 222, HeadHeight = 92;

    private static readonly PanelStyle paper = Panels.Cream with { Radius = 40, Depth = 0, Shadow = 0, Outline = 4 };

    public static readonly Template<SquadMenuWindow> Window = WindowTemplate.Of<SquadMenuWindow>(WindowType.SquadMenu, static () =>
    {
        var rise = Appearing.Slide(new Vector2(0, -Top));
        var merge = new CustomButton();
        var power = new Label("", Lettering.Number.At(42)) { Rect = new Rect(440, 70) { At = Spot.Top, Y = -14 } };
        var offer = new RestingOffer(PlexaApp.RewardedSquadScreenMoney, Icons.Money);
        var flights = new FlightArea();
        var popUps = new Node("PopUps") { Rect = new Rect() };
        var (squad, others) = (Cards("Squad"), Cards("Others"));
        var heading = new Label("Other soldiers", Lettering.Strong.At(38)) { Rect = new Rect(Length.Full, 56) };
        var hint = new Label("More soldiers come in the packages of the shop.", Lettering.Body.At(36)) { Wraps = true, Rect = new Rect(Length.Full, 130) };
        var scroll = new Scroll
        {
            Rect = new Rect(Length.Full - 50, Length.Full - HeadHeight - 36) { At = Spot.Bottom, Y = 27 }, Components = { new ClipArea() },
            Children =
            {
                new Column
                {
                    Gap = 14, Margins = new Margins(0, 0, 8, SquadCards.Tray + 20), Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top },
                    Children = { squad, heading, hint, others },
                },
            },
        };
        squad.Components.Add(new Raised()); // an open card reaches down over the others
        offer.Rect = new Rect(310, 100) { At = Spot.TopLeft, Own = Spot.Left, X = 34, Y = -6 };
        var sheet = new Panel(Panels.Wood with { Radius = 54, Depth = 0 })
        {
            CatchesPresses = true, Rect = new Rect(Length.Full - 24, Top - Bottom) { At = Spot.Bottom, Y = Bottom }, Components = { rise },
            Children =
            {
                new Panel(paper) { Rect = new Rect(Length.Full - 40, Length.Full - HeadHeight - 20) { At = Spot.Bottom, Y = 20 } },
                scroll, power, offer,
                new TextButton("Merge", Panels.Yellow, size: 42)
                {
                    Rect = new Rect(310, 100) { At = Spot.TopRight, Own = Spot.Right, X = -34, Y = -6 }, Components = { merge },
                },
            },
        };
        var panel = new CardsPanel
        {
            unitCardPrefab = SquadCards.Soldier, cardInfoPopupPrefab = SoldierPage.PopUp, sprayingInfoPopupPrefab = Salvage.PopUp,
            equippedCardsContainer = squad, unequippedCardsContainer = others, scrollRect = scroll, popUpsParent = popUps,
            otherCardsUnderLine = heading, noOtherCardsHint = hint,
        };
        sheet.Components.Add(panel);
        return new SquadMenuWindow
        {
            cardsPanel = panel, adButton = offer.Offer, adButtonText = offer.Amount, combatPowerText = power, mergeButton = merge,
            moneyFlyControlPoints = flights.Route(FlyingPieces.Money, offer), moneyByAdsFlyController = flights.Controller,
            animations = { rise },
            Rect = new Rect(), Components = { new Group(), new HideUiViaFade() },
            Children = { sheet, popUps, flights },
        };
    });

    private static Grid Cards(string name)
    {
        var cards = new Grid(Columns)
        {
            Name = name, Gap = Gap, CellWidth = SquadCards.Width, CellHeight = SquadCards.Height, Rect = new Rect(Length.Full, Length.Fit),
        };
        cards.Components.Add(new EmptyPlaces(cards));
        return cards;
    }
}
