using System.Globalization;

namespace Content;

/// <summary>Offers a rush of the squad for an advertisement or a ticket, and counts it down.</summary>
public sealed class StartRushModeButton : CustomButton, IRewardOfferSender
{
    public required Label rushTime;

    /// <summary>Beside the button, not on it, as that goes when it is pressed.</summary>
    public required UiTimer timer;

    /// <summary>Seconds.</summary>
    private float rushModeTime = -1;
    private Action? onShowRewardedSuccess;

    public bool IsNeedSendRewardOffer => !IsLocked && IsShow;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public string RewardOfferName => PlexaApp.RewardedStartRushMode;

    public void SetTime(float time)
    {
        rushModeTime = time;
        rushTime.Text = time.ToString(CultureInfo.InvariantCulture) + "s";
    }

    public void Pressed(Action onSuccess, float rewriteRushModeTime)
    {
        onShowRewardedSuccess = onSuccess;
        rushModeTime = rewriteRushModeTime;
        RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedStartRushMode, OnRewardShowed);
    }

    /// <summary>Each time it can be used again, that is a new offer.</summary>
    public override void Unlock()
    {
        base.Unlock();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    public void FailToSendRewardOffer() { }

    protected override void Wake()
    {
        base.Wake();
        RushModeController.OnRushModeStop += timer.Hide;
    }

    protected override void Destroyed() => RushModeController.OnRushModeStop -= timer.Hide;

    private void OnRewardShowed(bool isSuccess)
    {
        if (!isSuccess)
            return;
        RushModeController.Instance.StartRushMode(PlayerController.Instance.AllCharacters, rushModeTime);
        timer.StartTimer(rushModeTime);
        onShowRewardedSuccess?.Invoke();
    }
}
