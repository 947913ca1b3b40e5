namespace Content;

/// <summary>A card with one reward on it. It rises out of the package, and may be multiplied at the end.</summary>
public abstract class PackageRewardUiItem : Component
{
    public required Image mainIcon;

    /// <summary>When the reward is multiplied.</summary>
    public TweenPlayer? boostAnimation;
    public TweenAnimationInfo showLongAnimation = new(), showFastAnimation = new(), hideFastAnimation = new();
    public TweenAnimationInfo changeTextAnimationInfo = new(), highlightAnimation = new();
    public float bounceRelativeScale = 1.05f;

    /// <summary>Flashes when the reward is highlighted.</summary>
    public required Painted blickImage;
    public float blickTargetAlpha = 0.6f;
    public RewardNameSettings rewardNameSettings = new();
    public ITemplate<PackageRewardItemNotification>? packageRewardItemNotification;

    private Tween showTween, highlightSequence;
    private float shownScale = 1;

    public RewardNameSettings NameSettings => rewardNameSettings;
    public int StartRewardAmount { get; private set; }

    /// <param name="itemTypeObject">which soldier, tower, skill or currency</param>
    public virtual void Initialize(int amount, object itemTypeObject) => StartRewardAmount = amount;

    /// <summary>All rewards will now lie together.</summary>
    public virtual void PrepareForUGotState() { }

    public virtual string GetNotificationText(float multiplayer) => "";

    public virtual void SetRewardAmountString(int amount) { }

    public virtual string GetRewardName() => "";

    public void ShowLongAnimation(float endScale, Action? callBack) =>
        showTween = ScaleTo(endScale, showLongAnimation).OnDone(callBack, static call => call?.Invoke());

    public void ShowFastAnimation(float endScale)
    {
        shownScale = endScale;
        showTween = ScaleTo(endScale, showFastAnimation);
    }

    public void HideFastAnimation(float endScale) => ScaleTo(endScale, hideFastAnimation);

    public void CompleteShowTween()
    {
        if (showTween.IsPlaying)
            showTween.Complete(TweenCalls.All);
    }

    /// <summary>Counts up to so many times the amount, rounded up.</summary>
    public void MultiplyTextAmount(float multiplayer, bool isByAnimation)
    {
        var extra = (multiplayer - 1) * StartRewardAmount;
        if (!isByAnimation)
        {
            Count(1);
            return;
        }
        changeTextAnimationInfo.Setup(Tweens.Value(0f, 1f, changeTextAnimationInfo.Duration, Count), Node).OnDone(() => Count(1));

        void Count(float share) => SetRewardAmountString(StartRewardAmount + (int)MathF.Ceiling(extra * share));
    }

    public void PlayBoostAnimation() => boostAnimation?.Restart();

    public void PlayBoostNotification(float multiplayer)
    {
        if (packageRewardItemNotification?.Create(Node) is not { } notification)
            return;
        notification.SetText(GetNotificationText(multiplayer));
        notification.Play();
    }

    /// <summary>Grows and flashes for a moment, always from the size that it has at rest.</summary>
    public void PlayHighlightAnimation()
    {
        Node.LocalScale = new Vector3(shownScale, shownScale, 1);
        blickImage.Colour = Colour.White.Fade(0);
        if (highlightSequence.IsActive)
        {
            highlightSequence.Restart();
            return;
        }
        var there = Curve.Through((0, 0), (0.5f, 1), (1, 0));
        var half = highlightAnimation.Duration;
        highlightSequence = Tweens.Sequence()
            .Append(Node.ScaleTo(Node.LocalScale * bounceRelativeScale, half).SetEase(there)).Join(blickImage.FadeTo(blickTargetAlpha, half).SetEase(there))
            .SetClock(TweenClock.Real).LinkTo(Node).Keep();
    }

    protected void SetMainIconSprite(IPicture? sprite) => mainIcon.Picture = sprite;

    /// <summary>What a multiplied reward gains.</summary>
    public int GetExtraAmount(float multiplayer) => StartRewardAmount * (int)MathF.Ceiling(multiplayer - 1);

    private Tween ScaleTo(float scale, TweenAnimationInfo animationInfo) => animationInfo.Setup(Node.ScaleTo(scale, animationInfo.Duration), Node);
}
