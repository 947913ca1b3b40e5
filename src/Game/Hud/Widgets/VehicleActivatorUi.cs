namespace Game;

/// <summary>The ring on the ground that fills while the squad waits to board. It has a second look for one that an advertisement pays for.</summary>
public sealed class VehicleActivatorUi : Component
{
    /// <summary>The cap covers the edge of what is filled.</summary>
    private const float CapDegrees = 2;

    public required FillGroupInfo usualFillGroup, rewardedFillGroup;

    private FillGroupInfo currentFillGroupInfo = null!;

    public float CurrentFillAmount => currentFillGroupInfo.fillImage.Fill;

    public void SetRewarded() => Show(rewardedFillGroup, usualFillGroup);

    public void ChangeFillAmount(float fillAmount)
    {
        var group = currentFillGroupInfo;
        group.fillRoundImage.IsOn = group.fillRoundStartImage.IsOn = !FloatExtensions.Approximately(fillAmount, 0);
        ChangeFillRoundAmount(fillAmount);
        group.fillImage.Fill = fillAmount;
    }

    protected override void Wake() => Show(usualFillGroup, rewardedFillGroup);

    /// <summary>Clockwise from the top.</summary>
    private void ChangeFillRoundAmount(float angleFactor)
    {
        var degrees = angleFactor * 360 - CapDegrees;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        var cap = currentFillGroupInfo.fillRoundImage;
        cap.Rect.AnchoredPosition = new Vector2(sine, cosine) * currentFillGroupInfo.fillRoundRadius;
        cap.Node.LocalAngles = new Vector3(0, 0, -180 - degrees);
    }

    private void Show(FillGroupInfo shown, FillGroupInfo hidden)
    {
        currentFillGroupInfo = shown;
        shown.mainObject.IsOn = true;
        hidden.mainObject.IsOn = false;
    }

    /// <param name="fillRoundRadius">of the circle on which the cap rides</param>
    public sealed record FillGroupInfo(Node mainObject, Image fillImage, Image fillRoundImage, Image fillRoundStartImage, float fillRoundRadius);
}
