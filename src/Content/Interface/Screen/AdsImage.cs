using System.Globalization;

namespace Content;

/// <summary>
/// The film icon on a button that an advertisement pays for. While there is none, a loader and a countdown take its place.
/// </summary>
public sealed class AdsImage : Component, IFrameStep
{
    private const int SECONDS_COUNT = 9;

    public required Image adsImage;
    public required Node noAdsGroup;
    public required Rect loadImageRectTransform;
    public required Label timerText;

    /// <summary>Degrees a second; below 0 clockwise.</summary>
    public float rotationSpeed = -200;

    /// <summary>Seconds between two looks whether there is an advertisement.</summary>
    public float checkDelay = 1;

    /// <summary>The advertisement's placement.</summary>
    public string adsPlaceName = "";

    private bool isAdsAvailable = true;
    private float deltaTimeAmount;
    private int shownSeconds = -1;

    protected override void Wake() => PlexaController.OnRewardClose += RewardClosed;

    protected override void Enable()
    {
        Show(isAvailable: true);
        CheckAvailability();
    }

    protected override void Disable() => Tweens.Kill(this);

    protected override void Destroyed() => PlexaController.OnRewardClose -= RewardClosed;

    void IFrameStep.FrameStep()
    {
        if (isAdsAvailable)
            return;
        var loader = loadImageRectTransform.Node;
        loader.LocalAngles += new Vector3(0, 0, rotationSpeed * Clock.FrameSeconds);
        deltaTimeAmount += Clock.FrameSeconds;
        var seconds = deltaTimeAmount <= SECONDS_COUNT ? SECONDS_COUNT - deltaTimeAmount.ToInt() : -1;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        timerText.Text = seconds < 0 ? "" : seconds.ToString(CultureInfo.InvariantCulture);
    }

    private void CheckAvailability()
    {
        var isAvailable = PlexaController.IsRewardedAvailable(adsPlaceName);
        if (isAvailable != isAdsAvailable)
            Show(isAvailable);
        if (!isAvailable)
            Tweens.Delay(checkDelay, this, static icon => icon.CheckAvailability()).SetId(this).LinkTo(Node);
    }

    private void Show(bool isAvailable)
    {
        isAdsAvailable = adsImage.IsOn = isAvailable;
        noAdsGroup.IsOn = !isAvailable;
    }

    private void RewardClosed(bool isEarned)
    {
        deltaTimeAmount = 0;
        if (!IsEnabled)
            return;
        Tweens.Kill(this);
        CheckAvailability();
    }
}
