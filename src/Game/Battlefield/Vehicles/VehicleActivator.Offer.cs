namespace Game;

/// <summary>Some vehicles are only had for an advertisement or a ticket.</summary>
public partial class VehicleActivator : IFrameStep, IRewardOfferSender
{
    /// <summary>No offer is due: it has been reported, or there is nothing to offer.</summary>
    private bool wasOnScreen = true;
    private bool isRewarded, isRewardAwaited, isRewardLockedByTickets, isRefused;

    /// <summary>The squad has boarded a vehicle that it paid for with an advertisement or a ticket.</summary>
    public event Action? OnRewardedVehicleUsed;

    public bool IsNeedSendRewardOffer => wasOnScreen;
    public bool IsNeedShowTicketsValueBar => isRewarded && !isActivated && IsOnScreen();
    public string RewardOfferName => PlexaApp.RewardedVehicle;

    public void MakeRewarded()
    {
        isRewarded = true;
        vehicleActivatorUi.SetRewarded();
    }

    void IFrameStep.FrameStep()
    {
        if (leadBeside is not null)
            Attend(leadBeside);
        if (!wasOnScreen && isRewarded && !isRewardLockedByTickets && IsOnScreen())
            wasOnScreen = RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private bool IsOnScreen() => OfferSight.IsSeen(Node.Position);

    /// <summary>Refused, it can be asked for again by whoever leaves and comes back.</summary>
    private void AskForReward(PointToFollow lead)
    {
        isRewardAwaited = true;
        RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedVehicle, isEarned =>
        {
            isRewardAwaited = false;
            if (!this.Exists())
                return;
            if (isEarned)
                Board(lead);
            else
                Refuse();
        });
    }

    private void Refuse()
    {
        isRefused = true;
        StopFilling();
    }

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int amount)
    {
        if (type == CurrencyType.RewardTicket)
            isRewardLockedByTickets = amount != 0;
    }
}
