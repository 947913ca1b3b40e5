namespace Content;

/// <summary>What both windows at the end of a level have: the earnings, and the keys that lead on, with an offer of more money.</summary>
internal sealed class Earnings
{
    private static readonly Template<EarnedResourceItem> chip = new("Earnings/Chip", static () =>
    {
        var look = new CurrencyBar(Icons.Money, "") { Rect = new Rect(300, 88) };
        look.Components.Add(new Popping(0.25f));
        look.Components.Add(new EarnedResourceItem { currencyIcon = look.Picture, currencyCountText = look.Amount, isCountPlusPrefix = true });
        return look;
    });

    private readonly CustomButton goOn = new(), refuse = new(), accept = new();
    private readonly OfferButton offer;
    private readonly FlightArea flight = new();

    /// <param name="quiet">lettering of "No, thanks" where no paper lies behind it</param>
    public Earnings(TextStyle? quiet = null)
    {
        offer = new OfferButton(PlexaApp.RewardedMoneyOnEndScreen, Icons.Money) { Components = { new Popping(0.5f), accept } };
        offer.Rect.At = Spot.Top;
        Keys = new Node("Keys")
        {
            Rect = new Rect(Length.Full, 270) { At = Spot.Bottom },
            Children =
            {
                new TextButton("Continue", size: 60) { Rect = new Rect(600, 160), Components = { new Popping(0.5f), goOn, Shortcut.GoOn } },
                offer,
                new QuietButton("No, thanks", quiet) { Rect = new Rect(420, 90) { At = Spot.Bottom }, Components = { Appearing.Grow(0.9f), refuse } },
            },
        };
        foreach (var key in Keys.Children)
            key.IsOn = false; // the window decides which of them come
    }

    public Row Chips { get; } = new() { Gap = 40, Rect = new Rect(Length.Full, 88) };

    public Node Keys { get; }

    /// <summary>To be put over everything.</summary>
    public Node Flight => flight;

    public void GiveTo(CardsEndLevelWindow window)
    {
        window.earnedResourceItemPrefab = chip;
        window.earnedItemsParent = Chips;
        window.continueButton = goOn;
        window.noThanksButton = refuse;
        window.addMoneyButton = accept;
        window.addedMoneyByAdsText = offer.Caption;
        window.moneyByAdsFlyController = flight.Controller;
        window.moneyFlyControlPoints = flight.Route(FlyingPieces.Money, offer);
    }
}
