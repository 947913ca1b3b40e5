namespace Content;

/// <summary>Sums a level up, and offers more money for an advertisement or a ticket.</summary>
public abstract class CardsEndLevelWindow : BaseWindow, IRewardOfferSender
{
    protected const float EarningsHeight = 88;

    private const int SmallestOffer = 100;

    private const float CountSeconds = 0.7f;

    private readonly WayOn wayOn;
    private readonly FlightArea flight = new();
    private int offeredMoney;

    protected CardsEndLevelWindow(string wayOnCaption)
    {
        wayOn = new WayOn(PlexaApp.RewardedMoneyOnEndScreen, Icons.Money, wayOnCaption);
        wayOn.GoOn.OnClick += _ => Hide();
        wayOn.Offer.OnClick += _ => RewardTicketUser.Instance.TryShowRewardForTicket(RewardOfferName, isEarned =>
        {
            if (isEarned)
                PayOffer();
        });
    }

    public CustomButton ContinueButton => wayOn.GoOn;
    public OfferButton AddMoneyButton => wayOn.Offer;

    public bool IsNeedSendRewardOffer => AddMoneyButton.Node.IsActive && !IsHidden;
    public string RewardOfferName => PlexaApp.RewardedMoneyOnEndScreen;

    /// <summary>The balances that are seen above the window.</summary>
    protected abstract CurrencyType[] ShowedCurrencies { get; }

    /// <summary>What the level brought.</summary>
    protected Row Earnings { get; } = new() { Gap = 40, Rect = new Rect(Length.Full, EarningsHeight) };

    protected Node Keys => wayOn;

    /// <summary>To be put over everything.</summary>
    protected Node Flight => flight;

    /// <summary>There is nothing to offer after the first level.</summary>
    private static bool HasOffer => ProgressManager.LastCompletedLevel != 1 && AbTestController.IsEndLevelRewardShown;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        ShowBalances();
        if (screenInfo is not CardsEndLevelWindowInfo info)
            return;
        foreach (var earned in info.earnedCurrencies)
        {
            if (earned is not { currencyType: CurrencyType.Gold, currencyValue: 0 })
                Earnings.Children.Add(CountUp(earned));
        }
        var money = info.earnedCurrencies.FindLast(static earned => earned.currencyType == CurrencyType.Money)?.currencyValue ?? 0;
        offeredMoney = Math.Max(SmallestOffer, (int)(money * AbTestController.AddedMoneyPercentOnLevelEnd));
        AddMoneyButton.Caption.Text = $"+{Amount.Text(offeredMoney)}";
        wayOn.Show(HasOffer);
        if (HasOffer)
            RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private void ShowBalances()
    {
        var balances = CurrencyItemsController.Instance;
        balances.HideCurrencies();
        balances.DeleteItems();
        balances.ChangeSortingType(CurrencyBarSortingType.Horizontal);
        balances.CreateCurrencies(ShowedCurrencies, shouldDisableHide: true);
    }

    /// <summary>It is the player's already: the balance above shows it when the coins have landed.</summary>
    private CurrencyBar CountUp(CurrencyValue earned)
    {
        var stored = CurrencyManager.GetCurrency(earned.currencyType, AddingType.Prefs);
        var paid = Math.Clamp(earned.currencyValue, 0, stored); // some of it may be spent
        var bar = new CurrencyBar(Icons.Money, "+0") { Rect = new Rect(300, EarningsHeight), Components = { new Popping(0.25f) } };
        bar.Picture.Picture = CommonObjectsData.GetCurrencyData(earned.currencyType).mainIcon;
        Tweens.Value(bar.Amount, 0f, earned.currencyValue, CountSeconds, static (label, value) => label.Text = $"+{Amount.Text((int)value)}")
            .SetClock(TweenClock.Real).LinkTo(bar).OnDone(() => flight.Pay(earned.currencyType, paid, bar.Picture));
        CurrencyManager.SetCurrency(earned.currencyType, stored - paid, AddingType.Ui);
        return bar;
    }

    private void PayOffer()
    {
        AddMoneyButton.Lock();
        CurrencyManager.AddCurrency(CurrencyType.Money, offeredMoney, AddingType.Prefs, this is CardsWinWindow ? "win_window" : "lose_window");
        flight.Pay(CurrencyType.Money, offeredMoney, wayOn.Offer, () => Hide(), blocksInput: true);
    }
}
