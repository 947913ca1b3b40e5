namespace Content;

/// <summary>A bar with a cap that rides on the edge of what is filled.</summary>
public sealed class ProgressBarWithEndImage : Component
{
    public required Image fillingImage;

    /// <summary>From this progress on there is no cap.</summary>
    public float progressForHideAndImage = 1;
    public TweenAnimationInfo fillAnimationInfo = new();

    /// <summary>Hangs below the filling image.</summary>
    public Image? endImage;

    private Tween fillTween;

    public void ChangeProgress(float newValue, bool isNeedAnimate)
    {
        fillTween.Kill();
        if (!isNeedAnimate)
        {
            ChangeProgressImmediate(newValue);
            return;
        }
        fillTween = fillAnimationInfo.Setup(
            Tweens.Value(this, fillingImage.Fill, newValue, fillAnimationInfo.Duration, static (bar, value) => bar.ChangeProgressImmediate(value)), Node);
    }

    public void ChangeProgressImmediate(float value)
    {
        fillingImage.Fill = value;
        if (endImage is null)
            return;
        endImage.IsOn = value < progressForHideAndImage;
        endImage.Rect.X = fillingImage.Rect.Size.X * value;
    }

    protected override void Wake()
    {
        if (endImage is null)
            return;
        endImage.Rect.At = endImage.Rect.At with { X = 0 };
        endImage.Rect.Own = endImage.Rect.Own with { X = 0.5f };
    }
}
