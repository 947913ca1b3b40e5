namespace Content;

/// <summary>What both windows at the end of a level have: the earnings, and the keys that lead on, with the offer of more money.</summary>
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
    private readonly Label offer = new("", Lettering.Key.At(62)) { Rect = new Rect(Length.Full - 270, Length.Full - 20) };
    private readonly FlightArea flight = new();

    /// <param name="quiet">lettering of "No, thanks"</param>
    public Earnings(TextStyle? quiet = null)
    {
        Keys = new Node("Keys")
        {
            Rect = new Rect(Length.Full, 270) { At = Spot.Bottom },
            Children =
            {
                Off(new TextButton("Continue", size: 58) { Rect = new Rect(560, 160), Components = { new Popping(0.5f), goOn } }),
                Off(new PushButton(Panels.Purple with { Radius = 44, Depth = 16 })
                {
                    Name = "MoreMoney", Rect = new Rect(620, 160) { At = Spot.Top }, Components = { new Popping(0.5f), accept },
                    Children =
                    {
                        new Image(Icons.Money) { Rect = new Rect(108, 108) { At = Spot.Left, X = 30 } }, offer,
                        new AdvertisementIcon(PlexaApp.RewardedMoneyOnEndScreen, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -34 } },
                    },
                }),
                Off(new QuietButton("No, thanks", quiet) { Rect = new Rect(420, 90) { At = Spot.Bottom }, Components = { Appearing.Grow(0.9f), refuse } }),
            },
        };
    }

    public Row Chips { get; } = new() { Gap = 40, Rect = new Rect(Length.Full, 88) };

    public Node Keys { get; }

    /// <summary>To be put over everything.</summary>
    public Node Flight => flight;

    public void GiveTo(CardsEndLevelWindow window)
    {
        (window.earnedResourceItemPrefab, window.earnedItemsParent) = (chip, Chips);
        (window.continueButton, window.noThanksButton, window.addMoneyButton, window.addedMoneyByAdsText) = (goOn, refuse, accept, offer);
        (window.moneyByAdsFlyController, window.moneyFlyControlPoints) = (flight.Controller, flight.Route(FlyingPieces.Money, accept));
    }

    /// <summary>The window decides which of them come.</summary>
    private static Node Off(Piece key)
    {
        Node node = key;
        node.IsOn = false;
        return node;
    }
}
