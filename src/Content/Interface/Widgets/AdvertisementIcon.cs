using System.Globalization;

namespace Content;

/// <summary>
/// Belongs on every button that an advertisement pays for: an envelope; a ticket as long as the player holds one; a loader and a countdown
/// while there is neither.
/// </summary>
public sealed class AdvertisementIcon : Piece, IFrameStep
{
    private const int SECONDS_COUNT = 9;

    /// <summary>Clockwise, and the seconds between two looks whether there is an advertisement.</summary>
    private const float DegreesPerSecond = 200, CheckDelay = 1;

    private readonly string placement;
    private readonly Image report = new(Icons.Report), loader = new(RingFill.Loading) { Fill = 0.7f };
    private readonly Label countdown;
    private readonly Node waiting;

    private bool isAdsAvailable = true;
    private float deltaTimeAmount;
    private int shownSeconds = -1;

    /// <param name="placement">Of the advertisement.</param>
    public AdvertisementIcon(string placement, float size = 72)
    {
        this.placement = placement;
        countdown = new Label("", Lettering.Number.At(size * 0.5f)) { Rect = new Rect() };
        waiting = new Node("Waiting") { Rect = new Rect(), Children = { loader, countdown } };
        report.Components.Add(new RewardTicketChanger { noRewardAvailableDisableContainer = waiting });
        Rect = new Rect(size, size);
        Children.Add(report, waiting);
    }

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
        loader.Node.LocalAngles -= new Vector3(0, 0, DegreesPerSecond * Clock.FrameSeconds);
        deltaTimeAmount += Clock.FrameSeconds;
        var seconds = deltaTimeAmount <= SECONDS_COUNT ? SECONDS_COUNT - deltaTimeAmount.ToInt() : -1;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        countdown.Text = seconds < 0 ? "" : seconds.ToString(CultureInfo.InvariantCulture);
    }

    private void CheckAvailability()
    {
        var isAvailable = PlexaController.IsRewardedAvailable(placement);
        if (isAvailable != isAdsAvailable)
            Show(isAvailable);
        if (!isAvailable)
            Tweens.Delay(CheckDelay, this, static icon => icon.CheckAvailability()).SetId(this).LinkTo(Node);
    }

    private void Show(bool isAvailable)
    {
        isAdsAvailable = report.IsOn = isAvailable;
        waiting.IsOn = !isAvailable;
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
