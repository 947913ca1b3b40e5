namespace Game;

/// <summary>Opens for an advertisement or a ticket, when the squad has waited beside it.</summary>
public class RewardedChest : BaseChest, IFrameStep, ITouched, IRewardOfferSender
{
    /// <summary>For those that stand in the level. One from the sky can be opened when it has landed.</summary>
    public bool canOpenOnStart;

    /// <summary>Does not count among the steel chests of a level.</summary>
    public bool isVipChest;
    public TweenAnimationInfo hideAnimationInfo = new();

    /// <summary>Seconds.</summary>
    public float openTime;

    /// <summary>Seen while it can be opened.</summary>
    public Node chestUi = null!;
    public TweenAnimationInfo chestUiShowAnimation = new();

    /// <summary>Of its advertisement.</summary>
    public string adsPlaceName = PlexaApp.RewardedChest;

    private Vector3 uiStartScale;
    private bool canOpen = true, isLeadBeside, isRewardAwaited, isClaimed, isRewardLockedByTickets, wasOnScreen;

    public bool IsVipChest => isVipChest;
    public bool IsNeedSendRewardOffer => wasOnScreen;
    public bool IsNeedShowTicketsValueBar => !isClaimed && IsOnScreen();
    public string RewardOfferName => adsPlaceName;

    public override void DropResources()
    {
        if (isClaimed)
            return;
        isClaimed = true;
        base.DropResources();
        PlexaController.TrackEvent(isVipChest ? "vip_chest_opened" : "rewarded_chest_opened", 0, 0, "", "");
        if (!isVipChest && LevelManager.CurrentLevelSavedInfo is { } saved)
        {
            saved.rewardedSteelChestsWatchedCount++;
            LevelManager.SaveCurrentLevelInfo();
        }
        Vanish(hideAnimationInfo);
    }

    public override void PrepareToLandOnParachute()
    {
        base.PrepareToLandOnParachute();
        HideUi();
        wasOnScreen = canOpen = false;
    }

    public override void OnLandParachute()
    {
        base.OnLandParachute();
        AllowOpening();
    }

    /// <summary>Somebody may be waiting for it already.</summary>
    public void AllowOpening()
    {
        canOpen = true;
        chestUiShowAnimation.Setup(chestUi.ScaleTo(uiStartScale, chestUiShowAnimation.Duration), chestUi);
        if (isLeadBeside)
            StartOpen();
    }

    /// <summary>Not while its advertisement is on, nor for a squad that only celebrates beside it.</summary>
    public void StartOpen()
    {
        if (canOpen && !isRewardAwaited && !LevelManager.IsLevelDecided)
            chestLinkedUiElement?.StartOpen(openTime, WatchAds);
    }

    public void StopOpen() => chestLinkedUiElement?.StopOpen();

    public void WatchAds()
    {
        isRewardAwaited = true;
        RewardTicketUser.Instance.TryShowRewardForTicket(adsPlaceName, isEarned =>
        {
            isRewardAwaited = false;
            if (!this.Exists())
                return;
            if (isEarned)
                DropResources();
            else
                StopOpen();
        });
    }

    /// <summary>Well within the picture.</summary>
    public bool IsOnScreen() => OfferSight.IsSeen(Node.Position);

    void ITouched.Entered(Collider own, Collider other)
    {
        if (isClaimed || other.Get<PointToFollow>() is null)
            return;
        isLeadBeside = true;
        StartOpen();
    }

    void ITouched.Left(Collider own, Collider other)
    {
        if (other.Get<PointToFollow>() is null)
            return;
        isLeadBeside = false;
        StopOpen();
    }

    /// <summary>The offer is reported once, and only while no ticket would pay for it.</summary>
    void IFrameStep.FrameStep()
    {
        if (!wasOnScreen && canOpen && !isRewardLockedByTickets && !isClaimed && IsOnScreen())
            wasOnScreen = RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    protected override void ResourceDropped(Resource resource) => resource.IsFromAds = true;

    protected override void Start()
    {
        base.Start();
        RewardTicketUser.Instance.TryAdd(this);
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
        LevelManager.OnLevelPrepareEnd += LevelManager_OnLevelPrepareEnd;
        if (!canOpenOnStart)
            return;
        StopOpen();
        HideUi();
        AllowOpening();
    }

    protected override void Destroyed()
    {
        CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;
        LevelManager.OnLevelPrepareEnd -= LevelManager_OnLevelPrepareEnd;
    }

    private void LevelManager_OnLevelPrepareEnd(bool isWin) => StopOpen();

    private void HideUi() => (uiStartScale, chestUi.LocalScale) = (chestUi.LocalScale, Vector3.Zero);

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int amount)
    {
        if (type == CurrencyType.RewardTicket)
            isRewardLockedByTickets = amount != 0;
    }
}
