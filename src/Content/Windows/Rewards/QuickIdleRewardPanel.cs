namespace Content;

/// <summary>The earnings of some hours at once, for an advertisement.</summary>
public sealed class QuickIdleRewardPanel : BaseWindow, IRewardOfferSender
{
    public const string Placement = "ad_rewarded_quick_idle_reward";

    public required IdleRewardsPanel idleRewardsPanel;
    public required CustomButton claimButton;
    public List<CustomButton> closeButtons = [];
    public required Label descriptionText;

    bool IRewardOfferSender.IsNeedSendRewardOffer => !IsHidden;
    bool IRewardOfferSender.IsNeedShowTicketsValueBar => !IsHidden;
    string IRewardOfferSender.RewardOfferName => Placement;

    public void Initialize(List<StoreIdleReward> rewards) => idleRewardsPanel.Initialize(rewards);

    void IRewardOfferSender.FailToSendRewardOffer() { }

    protected override void Wake()
    {
        descriptionText.Text = LocalizedTexts.GetFutureIdleRewardTimeText(IdleRewardGenerator.QuickRewardSkipMinutes);
        claimButton.OnClick += ClaimButton_OnClick;
        foreach (var button in closeButtons)
            button.OnClick += _ => Hide();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private void ClaimButton_OnClick(CustomButton button) => RewardTicketUser.Instance.TryShowRewardForTicket(Placement, isEarned =>
    {
        if (!this.Exists())
            return;
        if (isEarned)
            Claim();
        IdleRewardGenerator.TellOfQuickReward(isEarned);
    });

    private void Claim()
    {
        claimButton.Lock();
        foreach (var close in closeButtons)
            close.Button.IsOn = false;
        IdleRewardGenerator.ClaimedFutureReward();
        idleRewardsPanel.ApplyAllRewards(() => Hide());
        CustomPrefs.Save();
    }
}
