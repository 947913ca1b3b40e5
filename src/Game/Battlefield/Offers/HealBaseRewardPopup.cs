namespace Game;

/// <summary>Offers to mend the base while the squad stands near it.</summary>
public class HealBaseRewardPopup : BaseWorldPositionLinkedUiElement, IFrameStep, IRewardOfferSender
{
    public Button? claimButton;
    public BaseAnimation? showAnimation;

    private TriggerEventsTracker? localTrigger;

    /// <summary>Reported since the last claim.</summary>
    private bool wasShown;
    private bool playerInTrigger, canShow;

    /// <summary>The offer was taken and paid for.</summary>
    public event Action? OnRewardGot;

    public bool IsNeedSendRewardOffer => IsShowed;
    public string RewardOfferName => PlexaApp.RewardedHealBase;

    public void FailToSendRewardOffer() => wasShown = false;

    /// <param name="newLocalTrigger">where the squad must stand</param>
    public virtual void SetLocalTrigger(TriggerEventsTracker? newLocalTrigger)
    {
        Listen(false);
        localTrigger = newLocalTrigger;
        Listen(true);
    }

    public virtual void SetCanShow(bool value) => canShow = value;

    public void TryShow()
    {
        if (!canShow || IsShowed)
            return;
        showAnimation?.Show();
        IsShowed = true;
        if (wasShown)
            return;
        wasShown = true;
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    public void TryHide(Action? callback)
    {
        if (!IsShowed)
            return;
        showAnimation?.Hide(callback: callback);
        IsShowed = false;
    }

    public virtual void Hide()
    {
        showAnimation?.Hide();
        canShow = playerInTrigger = false;
    }

    void IFrameStep.FrameStep()
    {
        if (playerInTrigger)
            TryShow();
        else
            TryHide(null);
    }

    protected void RaiseRewardGot() => OnRewardGot?.Invoke();

    protected override void Enable()
    {
        showAnimation?.Hide(isImmediately: true);
        IsShowed = wasShown = canShow = playerInTrigger = false;
        claimButton?.Clicked += ClaimButton_Clicked;
        Listen(true);
    }

    protected override void Disable()
    {
        claimButton?.Clicked -= ClaimButton_Clicked;
        Listen(false);
    }

    private void Listen(bool isOn)
    {
        if (localTrigger is null)
            return;
        localTrigger.OnEnter -= LocalTrigger_OnEnter;
        localTrigger.OnExit -= LocalTrigger_OnExit;
        if (!isOn)
            return;
        localTrigger.OnEnter += LocalTrigger_OnEnter;
        localTrigger.OnExit += LocalTrigger_OnExit;
    }

    private void LocalTrigger_OnEnter(Collider own, Collider other) => playerInTrigger |= PointToFollow.Of(other) is not null;

    private void LocalTrigger_OnExit(Collider own, Collider other) => playerInTrigger &= PointToFollow.Of(other) is null;

    private void ClaimButton_Clicked(Button button) => RewardTicketUser.Instance.TryShowRewardForTicket(RewardOfferName, isEarned =>
    {
        if (!isEarned || !this.Exists())
            return;
        RaiseRewardGot();
        showAnimation?.Hide();
        IsShowed = wasShown = canShow = false;
    });
}
