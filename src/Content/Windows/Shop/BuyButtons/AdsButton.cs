namespace Content;

/// <summary>For what costs nothing but a field report, and then rests.</summary>
public sealed class AdsButton : PaidButton
{
    private readonly Label time = new("", Lettering.Key.At(42)) { Rect = new Rect(190, Length.Full) };
    private readonly Row resting, offered;

    public AdsButton() : base(PackageKeys.Style(Panels.Purple))
    {
        resting = new Row { Gap = 14, Rect = new Rect(), Children = { new Image(Icons.Clock) { Rect = new Rect(58, 58) }, time } };
        offered = new Row
        {
            Gap = 16, Rect = new Rect(),
            Children =
            {
                new Label("Open", Lettering.Key.At(48))
                {
                    Rect = new Rect(Length.Fit, Length.Full), Components = { new LocalizationItemRichText { key = "shop_open" } },
                },
                new AdvertisementIcon(ShopMenuController.BuyPlacement, 74),
            },
        };
        Children.Add(resting, offered);
        SetRest(TimeSpan.Zero);
    }

    /// <summary>None: it can be pressed.</summary>
    public void SetRest(TimeSpan rest)
    {
        var isResting = rest > TimeSpan.Zero;
        SetLocked(isResting);
        (resting.Node.IsOn, offered.Node.IsOn) = (isResting, !isResting);
        time.Text = rest.ToTimeFormat(TimeConvert.Clock);
    }
}
