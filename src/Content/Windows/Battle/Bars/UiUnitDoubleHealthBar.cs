namespace Content;

/// <summary>A health bar on which lost health stays to be seen for a while.</summary>
public class UiUnitDoubleHealthBar : BaseUiHealthBar, IFrameStep
{
    public Image healthImage = null!;

    /// <summary>What lost health looks like. It hangs beside <see cref="healthImage"/>.</summary>
    public ITemplate<Image> redHealthImage = null!;
    public BaseAnimation showHideAnimation = null!;
    public TweenAnimationInfo changeHealthAnimationInfo = new(), fadeRedHealthAnimationInfo = new();

    /// <summary>Seconds without a change until it fades, and until it fades in any case.</summary>
    public float minDurationForHideRedHealth, maxShowTimeRedHealth;

    private readonly object changeFactorObjectId = new();
    private float currentHealthFactor, startRedHealthFactor;
    private Image? currentRedHealthImage;
    private Tween quietTime;

    public override void Initialize(IHealthable unit)
    {
        base.Initialize(unit);
        currentHealthFactor = healthImage.Fill = unit.CurrentHealthFactor;
    }

    public virtual void FrameStep()
    {
        if (!connectedUnit.Exists() || FloatExtensions.Approximately(connectedUnit.CurrentHealthFactor, currentHealthFactor))
            return;
        currentHealthFactor = connectedUnit.CurrentHealthFactor;
        Tweens.Kill(changeFactorObjectId);
        var change = Tweens.Value(
            this, healthImage.Fill, currentHealthFactor, changeHealthAnimationInfo.Duration, static (bar, factor) => bar.ChangeFactor(factor, true));
        changeHealthAnimationInfo.Setup(change, changeFactorObjectId);
        quietTime.Kill();
        quietTime = Tweens.Delay(minDurationForHideRedHealth, this, static bar => bar.DisableRedHealth(bar.currentRedHealthImage));
    }

    /// <param name="canCreate">a new part of lost health may begin here</param>
    public void ChangeFactor(float factor, bool canCreate)
    {
        if (canCreate && currentRedHealthImage is null)
            BeginLoss();
        healthImage.Fill = factor;
        currentRedHealthImage?.Fill = startRedHealthFactor - factor;
    }

    public void DisableRedHealth(Image? image)
    {
        if (image is null)
            return;
        if (image == currentRedHealthImage)
        {
            quietTime.Kill();
            currentRedHealthImage = null;
        }
        fadeRedHealthAnimationInfo.Setup(image.FadeTo(0, fadeRedHealthAnimationInfo.Duration), image.Node)
            .AlsoOnDone(image.Node, static node => node.Destroy());
    }

    protected override void Destroyed()
    {
        Tweens.Kill(changeFactorObjectId);
        quietTime.Kill();
    }

    /// <summary>It lies where the health ended, and grows to the left with the loss.</summary>
    private void BeginLoss()
    {
        startRedHealthFactor = healthImage.Fill;
        currentRedHealthImage = redHealthImage.Create(healthImage.Node.Parent);
        currentRedHealthImage.Rect.AnchoredPosition = healthImage.Rect.AnchoredPosition + new Vector2(startRedHealthFactor * healthImage.Rect.Size.X, 0);
        Tweens.Delay(maxShowTimeRedHealth, (Bar: this, Image: currentRedHealthImage), static loss => loss.Bar.DisableRedHealth(loss.Image))
            .LinkTo(currentRedHealthImage.Node);
    }
}
