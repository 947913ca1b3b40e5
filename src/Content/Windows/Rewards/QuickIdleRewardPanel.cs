namespace Content;

/// <summary>The earnings of some hours at once, for an advertisement.</summary>
public sealed class QuickIdleRewardPanel : BaseWindow, IRewardOfferSender
{
    public const string Placement = "ad_rewarded_quick_idle_reward";

    public static readonly Template<QuickIdleRewardPanel> Window =
        WindowTemplate.Of<QuickIdleRewardPanel>("QuickIdleRewardPanel", static () => new QuickIdleRewardPanel().Build());

    private readonly Label promise = new("", Lettering.Strong.At(40)) { Wraps = true, Rect = new Rect(Length.Full, 120) { At = Spot.Top, Y = -10 } };
    private readonly FlightArea flights = new();
    private readonly IdleRewardsPanel rewards;
    private readonly OfferButton claim = new(Placement, Icons.Clock, "Claim", height: 150) { Rect = new Rect(600, 150) { At = Spot.Bottom } };
    private readonly Group keys = new();

    private QuickIdleRewardPanel() => rewards = new IdleRewardsPanel(rows: 1, flights);

    bool IRewardOfferSender.IsNeedSendRewardOffer => !IsHidden;
    string IRewardOfferSender.RewardOfferName => Placement;

    public void Initialize(List<StoreIdleReward> hours) => rewards.Initialize(hours);

    protected override void Wake()
    {
        promise.Text = LocalizedTexts.GetFutureIdleRewardTimeText(IdleRewardGenerator.QuickRewardSkipMinutes);
        claim.OnClick += _ => AskForPay();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private Node Build()
    {
        rewards.Rect.Y = -150;
        return new PopUp(this, new WindowFrame("Quick earnings", 800, Panels.Purple) { Children = { promise, rewards, claim } })
        {
            ClosesAnywhere = true, Components = { keys }, Children = { flights },
        };
    }

    private void AskForPay() => RewardTicketUser.Instance.TryShowRewardForTicket(Placement, isEarned =>
    {
        if (!this.Exists())
            return;
        if (isEarned)
            Claim();
        IdleRewardGenerator.TellOfQuickReward(isEarned);
    });

    private void Claim()
    {
        claim.Lock();
        keys.ButtonsWork = false;
        IdleRewardGenerator.ClaimedFutureReward();
        rewards.ApplyAllRewards(() => Hide());
        CustomPrefs.Save();
    }
}
