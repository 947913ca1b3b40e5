namespace Content;

/// <summary>A button of the battle that offers help for an advertisement or a ticket while it is needed.</summary>
public abstract class HelpOfferButton : Component, IRewardOfferSender
{
    public required CustomButton button;

    private bool isHidden = true, isAsking;

    public bool IsNeedSendRewardOffer => button is { IsShow: true, IsLocked: false } && !isHidden;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public abstract string RewardOfferName { get; }

    public void FailToSendRewardOffer() { }

    /// <summary>It was paid for.</summary>
    protected abstract void Granted();

    protected void Show()
    {
        if (!isHidden)
            return;
        isHidden = false;
        button.Node.IsOn = true;
        button.Show();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    protected void Hide()
    {
        if (isHidden)
            return;
        isHidden = true;
        button.Hide();
    }

    protected override void Wake()
    {
        button.Node.IsOn = false;
        button.OnClick += Button_OnClick;
    }

    /// <summary>One payment at a time.</summary>
    private void Button_OnClick(CustomButton pressed)
    {
        if (isAsking)
            return;
        isAsking = true;
        RewardTicketUser.Instance.TryShowRewardForTicket(RewardOfferName, isEarned =>
        {
            isAsking = false;
            if (isEarned && this.Exists())
                Granted();
        });
    }
}
