namespace Content;

/// <summary>
/// Shows what came out of a package. Tap by tap it is torn open and gives one reward after the other; in the end all lie together.
/// They are the player's already: only what the boost adds is still to be given, by whoever listens.
/// </summary>
public sealed partial class OpenPackageWindow : BaseWindow, IPressed, IRewardOfferSender
{
    /// <summary>Real seconds for which a new soldier or skill holds the stage.</summary>
    public const float DELAY_FOR_DISABLE_TOUCH_ON_CHARACTER_OPENING = 1.5f;

    public const string BOOST_PLACEMENT = "ad_rewarded_package_boost";

    /// <summary>The player has seen enough.</summary>
    public static event Action? OnClosed;

    public required CustomButton claimButton, universalCloseButton, skipButton;
    public required BaseAnimation showYouGotAnimation, openCardGlow, openAllCardsGlow, tapToOpenTutorial, tapToContinueTutorial;

    /// <summary>Shows the package.</summary>
    public required Image packageImage;
    public required Node packOpenTargetTransform, hidePackageTransform;
    public TweenAnimationInfo moveDownPackAnimationInfo = new(), hidePackAnimationInfo = new();

    /// <summary>Bursts out of the package as it opens.</summary>
    public EffectHandler? packGlowParticle;

    /// <summary>Real seconds.</summary>
    public float delayBetweenOpenPackHaptic = 0.15f, visualOpenPackTime;

    private readonly object hapticsId = new(), openingId = new();

    private OpenPackageWindowState openPackageWindowState;
    private OpenPackageWindowInfo windowInfo = new();
    private Tween movePackDownTween;

    static OpenPackageWindow() => App.AtReset(static () => OnClosed = null);

    public override void Show(BaseWindowInfo screenInfo)
    {
        universalCloseButton.Node.IsOn = claimButton.Node.IsOn = boostButton.Node.IsOn = false;
        if (screenInfo is OpenPackageWindowInfo info)
        {
            windowInfo = info;
            packageImage.Picture = info.packageRenderTexture;
            openCardGlow.Show();
            CreateItems();
            ReadBoost();
            info.onShowed += WaitForTap; // before the window shows itself, which may take no time
        }
        base.Show(screenInfo);
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        foreach (var item in packageRewardUiItems)
            item.HideFastAnimation(0);
        showYouGotAnimation.Hide();
        openAllCardsGlow.Hide();
        claimButton.Hide();
        boostButton.Hide();
        universalCloseButton.Lock();
        OnClosed?.Invoke();
    }

    void IPressed.PressBegan(Touch touch) => GoOn();

    void IPressed.PressEnded(Touch touch) { }

    /// <summary>What a tap does.</summary>
    public void GoOn()
    {
        if (isShowingBoostAnimations)
        {
            isBoostHurried = true;
            return;
        }
        switch (openPackageWindowState)
        {
            case OpenPackageWindowState.TapToStart:
                OpenPackage();
                break;
            case OpenPackageWindowState.WaitingForPackageOpening:
                StopOpeningHaptics();
                windowInfo.openPackageView?.ForceCompleteOpenAnimation();
                movePackDownTween.Complete(TweenCalls.All);
                break;
            case OpenPackageWindowState.Opening:
                TryShowRewardItem();
                break;
            case OpenPackageWindowState.ShowResult:
                CompleteResult();
                break;
        }
    }

    protected override void Wake()
    {
        claimButton.Button.Clicked += _ => Close();
        universalCloseButton.Button.Clicked += _ => Close();
        skipButton.Button.Clicked += _ => Skip();
        boostButton.Button.Clicked += _ => BoostClick();
    }

    protected override void Destroyed()
    {
        StopOpeningHaptics();
        base.Destroyed();
    }

    /// <summary>The manager must know at once that there is room for the next package.</summary>
    private static void Close() => WindowManager.Instance.Hide(WindowType.OpenPackage);

    private void WaitForTap()
    {
        openPackageWindowState = OpenPackageWindowState.TapToStart;
        skipButton.Show();
        tapToOpenTutorial.Show();
    }

    private void OpenPackage()
    {
        openPackageWindowState = OpenPackageWindowState.WaitingForPackageOpening;
        windowInfo.openPackageView?.PlayOpenAnimation();
        HapticsManager.HapticLoop(HapticType.Selection, delayBetweenOpenPackHaptic, hapticsId);
        Tweens.Delay(visualOpenPackTime, this, static window => window.StopOpeningHaptics()).SetClock(TweenClock.Real).SetId(openingId).LinkTo(Node);
        packGlowParticle?.PlayEffectWithoutDestroy();
        tapToOpenTutorial.Hide();
        movePackDownTween = Move(packageImage.Node, packOpenTargetTransform, moveDownPackAnimationInfo).OnDone(this, static window => window.PackageOpened());
    }

    private void PackageOpened()
    {
        openPackageWindowState = OpenPackageWindowState.Opening;
        tapToContinueTutorial.Show();
        TryShowRewardItem();
    }

    private void StopOpeningHaptics()
    {
        Tweens.Kill(openingId);
        HapticsManager.StopHapticLoop(hapticsId);
    }

    private void Skip()
    {
        skipButton.Hide();
        StopOpeningHaptics();
        CompleteItem();
        ShowAllRewards();
    }

    private static Tween Move(Node node, Node target, TweenAnimationInfo animationInfo) =>
        animationInfo.Setup(node.MoveTo(target.Position, animationInfo.Duration), node);
}
