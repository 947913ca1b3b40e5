namespace Content;

/// <summary>The squad's cards, what they are worth together, and the ways to more: merging, and money for an advertisement.</summary>
public sealed class SquadMenuWindow : BaseWindow, IRewardOfferSender, ITranslated
{
    private const string PowerColour = "#FFC200";
    private const int FlyingCoins = 10;
    private const float Bottom = 222, Height = 828, WideHeight = 1376, HeadHeight = 92;

    /// <summary>Of what a higher screen has more, the field above takes the rest.</summary>
    private const float ShareOfHigherScreens = 0.75f;

    private static readonly PanelStyle paper = Panels.Cream with { Radius = 40, Depth = 0, Shadow = 0, Outline = 4 };

    public static readonly Template<SquadMenuWindow> Window = WindowTemplate.Of<SquadMenuWindow>(WindowType.SquadMenu, static () => new SquadMenuWindow());

    private readonly Label power = new("", Lettering.Number.At(42)) { Rect = new Rect(356, 70) { At = Spot.Top, Y = -14 } };
    private readonly FlightArea flights = new();

    private readonly RestingOffer offer = new(PlexaApp.RewardedSquadScreenMoney, Icons.Money)
    {
        Rect = new Rect(310, 100) { At = Spot.TopLeft, Own = Spot.Left, X = 34, Y = -6 },
    };

    private SquadMenuWindow()
    {
        var (rise, fade) = (Appearing.Slide(new Vector2(0, -500), seconds: 0.36f), Appearing.Fade()); // gone before it comes to the menu's bar
        var popUps = new Node("PopUps") { Rect = new Rect() };
        CardsPanel = new CardsPanel(popUps) { Rect = new Rect(Length.Full - 50, Length.Full - HeadHeight - 36) { At = Spot.Bottom, Y = 27 } };
        animations = [rise, fade];
        Rect = new Rect();
        Components.Add(new Group(), fade, new HideUiViaFade());
        Children.Add(new Node("Place")
        {
            Rect = new Rect { At = Spot.Bottom }, Components = { new Shaped(LayOut) },
            Children =
            {
                new Panel(Panels.Wood with { Radius = 54, Depth = 0 })
                {
                    CatchesPresses = true, Components = { rise, new FollowsText() },
                    Children =
                    {
                        new Panel(paper) { Rect = new Rect(Length.Full - 40, Length.Full - HeadHeight - 20) { At = Spot.Bottom, Y = 20 } },
                        CardsPanel, power, offer, MergeButton,
                    },
                },
            },
        });
        Children.Add(popUps, flights);
    }

    public event Action? AdButtonOnClicked;

    public CardsPanel CardsPanel { get; }

    public CustomButton MergeButton { get; } = new TextButton("Merge", Panels.Blue, size: 42)
    {
        Rect = new Rect(310, 100) { At = Spot.TopRight, Own = Spot.Right, X = -34, Y = -6 },
    };

    public bool IsNeedSendRewardOffer => !IsHidden;
    public string RewardOfferName => PlexaApp.RewardedSquadScreenMoney;

    public void Initialize(int adMoneyReward)
    {
        CardsPanel.Initialize();
        offer.Gain = $"+{adMoneyReward}";
        UpdateCombatPowerInfo();
    }

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        offer.Node.IsOn = AbTestController.MoneyBySquadScreenAds >= 0;
        LetOfferRest();
        if (offer.Node.IsActive)
            RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    public void UpdateCombatPowerInfo() =>
        power.Text = LocalizedTexts.GetSquadCombatPowerText(PowerColour, CombatPowerUtility.GetUnchangedSoldiersCombatPower());

    public void Translate() => UpdateCombatPowerInfo();

    public void LaunchFlyingCurrency(CurrencyType currencyType, int addedMoneyCountByReward) => flights.Controller.AddCurrencyByFlight(
        currencyType, addedMoneyCountByReward, FlyingCoins, newFlyControlPoints: flights.Route(FlyingPieces.Money, offer), placeForAnalytic: "squad_window");

    /// <summary>After a reward: the next one takes its time.</summary>
    public void LetOfferRest()
    {
        if (AbTestController.IsShowRewardButtonWithDelay)
            offer.RestFor(TimeSpan.FromSeconds(AbTestController.AdsButtonDelay) - (QanDateTime.Now - SaveManager.SquadWindowMoneyButtonTimerStart));
    }

    protected override void Wake() => offer.OnClick += _ => AdButtonOnClicked?.Invoke();

    /// <summary>Below the field, or beside it.</summary>
    private void LayOut(bool isWide)
    {
        var place = CardsPanel.Node.Parent!.Parent!.Rect;
        place.Width = isWide ? WideMenu.SheetWidth : Length.Full - 24;
        place.Height = isWide ? WideHeight : Height + (View.CanvasSize.Y - View.Column.Y) * ShareOfHigherScreens;
        place.X = isWide ? WideMenu.SheetX : 0;
        place.Y = Bottom;
    }
}
