namespace Game;

/// <summary>A pad that lets the squad fly for a while, for an advertisement or a ticket. Then it must cool down.</summary>
public sealed class JetpackBooster : Component, IFrameStep, ITouched, IRewardOfferSender
{
    /// <summary>The next cycle begins in the last second, of which nobody sees anything.</summary>
    private const float CooldownEnd = 1;

    /// <summary>Off, it begins with a cooldown.</summary>
    public bool isActiveOnStart;

    /// <summary>Seconds: of the flight, between two flights, and on the pad before one.</summary>
    public float jetpackDuration, cooldownDuration, openTime;
    public required Image openProgressImage;

    /// <summary>The pad's looks and its label, while it can be used, and the countdown otherwise.</summary>
    public required ScaleAnimation hideAnimation, hideUiAnimation, timerAnimation;
    public required Label timerText;

    private float currentOpenTime, currentCooldownTime;
    private int shownSeconds;
    private bool isOpened, isRewardAwaited, isRewardLockedByTickets, wasOnScreen, canTake = true;

    /// <summary>Nobody who has only stood there since is asked again.</summary>
    private bool hasAsked;

    /// <summary>Null while the squad is not on the pad.</summary>
    private PointToFollow? lead;

    public bool IsNeedSendRewardOffer => wasOnScreen && canTake;
    public bool IsNeedShowTicketsValueBar => !isOpened && IsOnScreen();
    public string RewardOfferName => PlexaApp.RewardedJetpackBooster;

    public void ResetTimer() => currentCooldownTime = cooldownDuration;

    public bool IsOnScreen() => OfferSight.IsSeen(Node.Position);

    void ITouched.Entered(Collider own, Collider other) => lead = other.Get<PointToFollow>() ?? lead;

    void ITouched.Left(Collider own, Collider other)
    {
        if (other.Get<PointToFollow>() is null)
            return;
        lead = null;
        ShowProgress(0);
    }

    void IFrameStep.FrameStep()
    {
        if (!canTake)
            CoolDown();
        else if (!wasOnScreen && !isRewardLockedByTickets && !isOpened && IsOnScreen())
            wasOnScreen = RewardTicketUser.Instance.TryTrackRewardOffer(this);
        if (lead is not null)
            Fill(lead);
    }

    protected override void Wake()
    {
        RewardTicketUser.Instance.TryAdd(this);
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
        ShowProgress(0);
    }

    protected override void Start()
    {
        if (isActiveOnStart)
            timerAnimation.Hide(isImmediately: true);
        else
            StartCooldown(isImmediately: true);
    }

    protected override void Destroyed() => CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;

    /// <summary>Whoever rides or flies needs no jetpack, nor does a squad that has won.</summary>
    private bool CanBeUsed => canTake && !isOpened && !isRewardAwaited && PlayerController.Instance is { IsInVehicle: false, IsFlying: false }
        && !LevelManager.IsLevelDecided;

    /// <summary>Whoever goes on steering only passes by. Whoever waits there while it cools down is served, too.</summary>
    private void Fill(PointToFollow lead)
    {
        hasAsked &= !lead.IsMoving || PlayerController.Instance.IsFlying;
        var isWanted = CanBeUsed && !hasAsked && !lead.IsMoving && PlayerController.Instance.AliveFriendlyCharacters.Count > 0;
        ShowProgress(isWanted ? currentOpenTime + Clock.FrameSeconds : 0);
        if (currentOpenTime < openTime)
            return;
        ShowProgress(0);
        hasAsked = true;
        AskForReward();
    }

    /// <summary>Refused, it cools down all the same, and says so.</summary>
    private void AskForReward()
    {
        isRewardAwaited = true;
        RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedJetpackBooster, isEarned =>
        {
            isRewardAwaited = false;
            if (!this.Exists() || isOpened)
                return;
            isOpened = isEarned;
            if (isEarned)
                PlayerController.Instance.ApplyJetpack(jetpackDuration);
            StartCooldown(isImmediately: false);
        });
    }

    private void StartCooldown(bool isImmediately)
    {
        canTake = false;
        ResetTimer();
        ShowCooldown();
        hideAnimation.Hide(isImmediately);
        hideUiAnimation.Hide(isImmediately);
        timerAnimation.Show(isImmediately);
    }

    private void CoolDown()
    {
        currentCooldownTime -= Clock.FrameSeconds;
        ShowCooldown();
        if (currentCooldownTime >= CooldownEnd)
            return;
        isOpened = false;
        wasOnScreen = false;
        canTake = true;
        hideAnimation.Show();
        hideUiAnimation.Show();
        timerAnimation.Hide();
    }

    private void ShowCooldown()
    {
        var seconds = (int)currentCooldownTime;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        timerText.Text = string.Format("{0:00}:{1:00}", seconds / 60, seconds % 60);
    }

    private void ShowProgress(float seconds)
    {
        currentOpenTime = seconds;
        openProgressImage.Fill = openTime > 0 ? Math.Clamp(seconds / openTime, 0, 1) : 0;
    }

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int amount)
    {
        if (type == CurrencyType.RewardTicket)
            isRewardLockedByTickets = amount != 0;
    }
}
