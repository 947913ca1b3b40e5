namespace Content;

/// <summary>A light jumps from reward to reward, slower and slower, and multiplies the one on which it stops. The first time it costs nothing.</summary>
public sealed partial class OpenPackageWindow
{
    /// <summary>The reward that the light will choose, and how many times it counts: to be given now.</summary>
    public event Action<PackageRewardUiItem, int>? OnBoostGained;

    /// <summary>The player sees it.</summary>
    public event Action<PackageRewardUiItem, int>? OnBoostShowed;

    /// <summary>The light has jumped, for the first time at 0.</summary>
    public event Action<int>? OnBoostTicked;

    public required BoostPackageButton boostButton;

    /// <summary>Jumps of the light.</summary>
    public int randomTicksCount = 12;

    /// <summary>Real seconds before the first jump, and by how much each one takes longer.</summary>
    public float startTickInterval = 0.08f, tickAdditionalInterval = 0.02f;

    /// <summary>Real seconds.</summary>
    public float delayToBoostItem = 1, delayToShowClaimButtonAfterBoost = 1;

    private readonly List<PackageRewardUiItem> packageRewardItemsForBoost = [];

    private bool isBoostAvailable, isShowingBoostAnimations, isBoostHurried;
    private int boostMultiplayer;

    public bool IsNeedSendRewardOffer => boostButton.IsShow && SaveManager.WasBoostClaimed;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public string RewardOfferName => BOOST_PLACEMENT;

    public void FailToSendRewardOffer() { }

    private bool IsFirstBoost => isBoostAvailable && !SaveManager.WasBoostClaimed;

    /// <summary>None without anything to multiply.</summary>
    private void ReadBoost()
    {
        var settings = AbTestController.PackageBoostSettings;
        boostMultiplayer = settings.boostMultiplayer;
        isBoostAvailable = settings.isBoostAvailable && boostMultiplayer > 1 && randomTicksCount > 0 && packageRewardItemsForBoost.Count > 0;
    }

    private void ShowBoostButton()
    {
        boostButton.Node.IsOn = true;
        boostButton.Show();
        if (IsFirstBoost)
            boostButton.MakeFree();
        else
            RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    private void BoostClick()
    {
        if (boostButton.IsFree)
        {
            Boost();
            return;
        }
        RewardTicketUser.Instance.TryShowRewardForTicket(BOOST_PLACEMENT, isEarned =>
        {
            if (isEarned && this.Exists())
                Boost();
        });
    }

    private void Boost()
    {
        if (isShowingBoostAnimations)
            return;
        isShowingBoostAnimations = true;
        isBoostAvailable = false;
        Tweens.Complete(resultId, TweenCalls.All);
        boostButton.Hide(isImmediate: true);
        boostButton.Node.IsOn = false;
        claimButton.Hide(isImmediate: true);
        universalCloseButton.Lock();
        Run(DrawBoost());
    }

    /// <summary>What is won is given before the light begins to jump: nobody loses it who leaves the game meanwhile.</summary>
    private IEnumerator<Wait> DrawBoost()
    {
        var path = new PackageRewardUiItem[randomTicksCount];
        for (var step = 0; step < path.Length; step++)
        {
            var others = step == 0 || packageRewardItemsForBoost.Count == 1
                ? packageRewardItemsForBoost
                : packageRewardItemsForBoost.FindAll(item => item != path[step - 1]);
            path[step] = Dice.Game.Pick(others);
        }
        var chosen = path[^1];
        SaveManager.WasBoostClaimed = true;
        OnBoostGained?.Invoke(chosen, boostMultiplayer);
        for (var step = 0; step < path.Length; step++)
        {
            yield return Pause(startTickInterval + step * tickAdditionalInterval);
            path[step].PlayHighlightAnimation();
            OnBoostTicked?.Invoke(step);
        }
        yield return Pause(delayToBoostItem);
        chosen.MultiplyTextAmount(boostMultiplayer, isByAnimation: true);
        chosen.PlayBoostAnimation();
        chosen.PlayBoostNotification(boostMultiplayer);
        PuffAt(chosen.Node.Position);
        HapticsManager.Haptic(HapticType.MediumImpact);
        OnBoostShowed?.Invoke(chosen, boostMultiplayer);
        isShowingBoostAnimations = false;
        yield return Wait.RealSeconds(delayToShowClaimButtonAfterBoost);
        ShowClaimButton();
        universalCloseButton.Unlock();
    }

    /// <summary>A tap ends all of them.</summary>
    private Wait Pause(float seconds)
    {
        var end = Clock.RealSeconds + seconds;
        return Wait.Until(() => isBoostHurried || Clock.RealSeconds >= end);
    }
}
