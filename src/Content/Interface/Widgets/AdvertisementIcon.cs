namespace Content;

/// <summary>
/// Belongs on every button that an advertisement pays for: an envelope; a ticket as long as the player holds one; a loader while there is neither.
/// </summary>
public sealed class AdvertisementIcon : Piece
{
    /// <param name="placement">Of the advertisement.</param>
    public AdvertisementIcon(string placement, float size = 72)
    {
        var report = new Image(Icons.Report);
        var loader = new Image(RingFill.Loading) { Fill = 0.7f };
        var countdown = new Label("", Lettering.Number.At(size * 0.5f)) { Rect = new Rect() };
        var waiting = new Node("Waiting") { Rect = new Rect(), Children = { loader, countdown } };
        report.Components.Add(new RewardTicketChanger { noRewardAvailableDisableContainer = waiting });
        Rect = new Rect(size, size);
        Components.Add(new AdsImage
        {
            adsPlaceName = placement, adsImage = report, noAdsGroup = waiting, loadImageRectTransform = loader.Rect, timerText = countdown,
        });
        Children.Add(report, waiting);
    }
}
