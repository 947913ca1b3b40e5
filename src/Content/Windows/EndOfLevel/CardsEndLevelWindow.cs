namespace Content;

/// <summary>Sums a level up, and offers more money for an advertisement or a ticket. Its buttons start switched off: either one comes, or two.</summary>
public abstract class CardsEndLevelWindow : BaseWindow, IRewardOfferSender
{
    private const int SmallestOffer = 100;

    public ITemplate<EarnedResourceItem> earnedResourceItemPrefab = null!;
    public Node earnedItemsParent = null!;

    /// <summary>The only one when nothing is offered.</summary>
    public CustomButton continueButton = null!;
    public CustomButton noThanksButton = null!, addMoneyButton = null!;
    public Label addedMoneyByAdsText = null!;

    /// <summary>How many pieces fly.</summary>
    public int moneysCount = 10;
    public FlyControlPoints moneyFlyControlPoints = null!;
    public FlyValueInUiController moneyByAdsFlyController = null!;

    private int addedMoneyCountByReward;

    public bool IsNeedSendRewardOffer => addMoneyButton.Node.IsActive && !IsHidden;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public string RewardOfferName => PlexaApp.RewardedMoneyOnEndScreen;

    /// <summary>The balances that are seen above the window.</summary>
    protected abstract CurrencyType[] ShowedCurrencies { get; }

    /// <summary>There is nothing to offer after the first level.</summary>
    private static bool IsOnlyContinue => ProgressManager.LastCompletedLevel == 1 || !AbTestController.IsEndLevelRewardShown;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        ShowBalances();
        if (screenInfo is not CardsEndLevelWindowInfo info)
            return;
        foreach (var earned in info.earnedCurrencies)
        {
            if (earned is not { currencyType: CurrencyType.Gold, currencyValue: 0 })
                earnedResourceItemPrefab.Create(earnedItemsParent).Initialize(earned);
        }
        SetOffer(info.earnedCurrencies.FindLast(static earned => earned.currencyType == CurrencyType.Money)?.currencyValue ?? 0);
        continueButton.OnClick += ContinuedButton_OnClick;
        noThanksButton.OnClick += ContinuedButton_OnClick;
        addMoneyButton.OnClick += AddedMoneyByRewardButton_OnClick;
        ChangeButtons(IsOnlyContinue);
    }

    public void FailToSendRewardOffer() { }

    private void ShowBalances()
    {
        var balances = CurrencyItemsController.Instance;
        balances.HideCurrencies();
        balances.DeleteItems();
        balances.ChangeSortingType(CurrencyBarSortingType.Horizontal);
        balances.CreateCurrencies(ShowedCurrencies, shouldDisableHide: true);
    }

    private void SetOffer(int earnedMoney)
    {
        addedMoneyCountByReward = Math.Max(SmallestOffer, (int)(earnedMoney * AbTestController.AddedMoneyPercentOnLevelEnd));
        addedMoneyByAdsText.Text = $"+{Amount.Text(addedMoneyCountByReward)}";
    }

    private void ChangeButtons(bool isOnlyContinue)
    {
        continueButton.Node.IsOn = isOnlyContinue;
        noThanksButton.Node.IsOn = addMoneyButton.Node.IsOn = !isOnlyContinue;
        if (isOnlyContinue)
            return;
        if (noThanksButton.ShowHideAnimation is { } animation)
            HideAnimations.Add(animation);
        noThanksButton.Show();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private void ContinuedButton_OnClick(CustomButton button) => Hide();

    private void AddedMoneyByRewardButton_OnClick(CustomButton button) =>
        RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedMoneyOnEndScreen, isEarned =>
        {
            if (isEarned)
                PayOffer();
        });

    private void PayOffer() => moneyByAdsFlyController.AddCurrencyByFlight(
        CurrencyType.Money, addedMoneyCountByReward, moneysCount, shouldDisableTouch: true, moneyFlyControlPoints.ShallowCopy(),
        callback: () => Hide(), placeForAnalytic: this is CardsWinWindow ? "win_window" : "lose_window");
}
