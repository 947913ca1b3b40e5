namespace Content;

/// <summary>A slot of the shop: something for nothing or for little, once in a period.</summary>
public sealed class DailyRewardView : Component
{
    private const string Place = "daily_reward";

    public required BaseAnimation showHideAnimation;
    public required Image bigCurrencyIcon, priceIcon;
    public required Label getCurrencyText, priceText;

    /// <summary>On the key lies one of them.</summary>
    public required Node freeText, price;

    /// <summary>It is the player's already.</summary>
    public required Node takenSign;
    public required CustomButton dailyRewardButton;

    private AnimateFlyObjectsInfo? flight;
    private int slot;

    public CustomButton RewardButton => dailyRewardButton;
    public DailyRewardInfo Offer { get; private set; } = new();

    /// <summary>The player can take it now.</summary>
    public bool IsOpen => !DailyRewards.IsTaken(slot) && Offer.IsAffordable;

    public void SetInfo(int slot, DailyRewardInfo offer, AnimateFlyObjectsInfo flight)
    {
        this.slot = slot;
        Offer = offer;
        this.flight = flight;
        bigCurrencyIcon.Picture = CommonObjectsData.GetCurrencyData(offer.giveCurrencyType).mainIcon;
        getCurrencyText.Text = $"+{offer.amount}";
        freeText.IsOn = offer.IsFree;
        price.IsOn = !offer.IsFree;
        if (!offer.IsFree)
        {
            priceIcon.Picture = CommonObjectsData.GetCurrencyData(offer.priceCurrencyType).mainIcon;
            priceText.Text = Amount.Text(offer.price);
        }
        UpdateState();
        showHideAnimation.Show();
    }

    protected override void Wake()
    {
        dailyRewardButton.OnClick += _ => Take();
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
    }

    protected override void Destroyed() => CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int amount) => UpdateState();

    private void UpdateState()
    {
        var isTaken = DailyRewards.IsTaken(slot);
        takenSign.IsOn = isTaken;
        dailyRewardButton.Node.IsOn = !isTaken;
        bigCurrencyIcon.Grey = isTaken ? 1 : 0;
        if (IsOpen)
            dailyRewardButton.Unlock();
        else
            dailyRewardButton.Lock();
    }

    /// <summary>The disk learns of price, reward and empty slot together.</summary>
    private void Take()
    {
        if (!IsOpen)
            return;
        DailyRewards.Take(slot);
        if (!Offer.IsFree)
            CurrencyManager.RemoveCurrency(Offer.priceCurrencyType, Offer.price, AddingType.PrefsAndUi, Place);
        var reward = new RewardInfo
        {
            packageRewardType = PackageRewardType.Currency, currencyType = Offer.giveCurrencyType, minMaxCount = new MinMaxInt(Offer.amount, Offer.amount),
        };
        RewardsHandler.ApplyReward(reward, Place + (Offer.IsFree ? "_free" : "_by_currency"), AddingType.Prefs);
        CustomPrefs.Save();
        flight?.Fly(reward, bigCurrencyIcon.Node, null);
    }
}
