namespace Content;

/// <summary>The share of a wave that is beaten.</summary>
public sealed class MiniWaveProgressBar : BaseMiniWaveProgressBar
{
    private const float SettleSeconds = 0.2f;

    /// <summary>The wave's mark. It hops when the bar moves.</summary>
    public Image? bounceImage;
    public TweenAnimationInfo bounceAnimationInfo = new() { duration = 0.1f };
    public Vector3 bounceScale = new(1.25f);

    /// <summary>While the wave runs.</summary>
    public bool isNeedShowPercents;
    public BaseAnimation? showHidePercentsAnimation;
    public Label? percentsText;

    /// <summary>Shows which wave it is, counted from 1.</summary>
    public Label? numberText;

    private Tween bounceUpTween, bounceDownTween;

    public void ShowPercents()
    {
        TryBounceImage();
        if (!isNeedShowPercents)
            return;
        percentsText?.Node.IsOn = true;
        showHidePercentsAnimation?.Show();
    }

    public void HidePercents()
    {
        if (isNeedShowPercents)
            showHidePercentsAnimation?.Hide(callback: () => percentsText?.Node.IsOn = false);
    }

    protected override void Wake()
    {
        if (isNeedShowPercents)
            percentsText?.Node.IsOn = false;
    }

    protected override void ChangeFillAmount(float fillAmount)
    {
        base.ChangeFillAmount(fillAmount);
        TryBounceImage();
        if (isNeedShowPercents)
            percentsText?.Text = Percentage.Text(fillAmount);
    }

    /// <summary>Begins anew as long as the bar moves, so the mark stays large until it stands.</summary>
    private void TryBounceImage()
    {
        if (bounceImage is null)
            return;
        if (bounceUpTween.IsActive)
            bounceUpTween.RestartFromHere();
        else
            bounceUpTween = bounceAnimationInfo.Setup(bounceImage.Node.ScaleTo(bounceScale, bounceAnimationInfo.Duration), bounceImage.Node)
                .Keep().OnDone(this, static bar => bar.Settle());
    }

    private void Settle()
    {
        if (bounceDownTween.IsActive)
            bounceDownTween.RestartFromHere();
        else
            bounceDownTween = bounceImage!.Node.ScaleTo(1, SettleSeconds).LinkTo(bounceImage.Node).Keep();
    }
}
