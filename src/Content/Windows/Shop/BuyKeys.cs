namespace Content;

/// <summary>The keys that open a package: for its price, several at once, or for an advertisement.</summary>
internal static class BuyKeys
{
    private const float Height = 112;

    private static readonly PanelStyle green = Panels.Green with { Radius = 34, Depth = 11 }, purple = Panels.Purple with { Radius = 34, Depth = 11 };

    public static readonly Template<CurrencyBuyButton> Price = WindowTemplate.Of<CurrencyBuyButton>("Shop/Price", static () =>
    {
        var (price, picture, amount) = Amount(54);
        var free = new Label("Free", Lettering.Key.At(48)) { Rect = new Rect(Length.Full - 30, Length.Full - 12) };
        return new PushButton(green)
        {
            Rect = new Rect(Length.Full, Height), Children = { price, free },
            Components =
            {
                new CurrencyBuyButton
                {
                    text = amount, currencyImage = picture,
                    objectsToEnableOnFreeButton = { free }, objectsToDisableOnFreeButton = { price }, defaultObjects = { price },
                },
            },
        };
    });

    public static readonly Template<BuyNPackagesButton> Several = new("Windows/Shop/Several", static () =>
    {
        var (price, picture, amount) = Amount(40);
        var count = new Label("", Lettering.Key.At(32)) { Rect = new Rect(Length.Full - 24, 44) { At = Spot.Top, Y = -8 } };
        price.Rect = new Rect(Length.Full - 16, 54) { At = Spot.Bottom, Y = 8 };
        return new PushButton(green)
        {
            Rect = new Rect(Length.Full, Height), Children = { count, price },
            Components = { new BuyNPackagesButton { text = amount, currencyImage = picture, openCountText = count } },
        };
    });

    /// <summary>A few in a period.</summary>
    public static readonly Template<LimitedAdsBuyPackageButton> FewFilms = new("Windows/Shop/FewFilms", static () =>
    {
        var count = new Badge("");
        count.Rect.Y = -22; // clear of what stands above the key
        return new PushButton(purple)
        {
            Rect = new Rect(126, Height), Components = { new LimitedAdsBuyPackageButton { notificationText = count.Text } },
            Children = { new AdvertisementIcon(ShopMenuController.BuyPlacement, 74), count },
        };
    });

    /// <summary>For what costs nothing but an advertisement, and then rests.</summary>
    public static readonly Template<AdsButton> Film = WindowTemplate.Of<AdsButton>("Shop/Film", static () =>
    {
        var time = new Label("", Lettering.Key.At(42)) { Rect = new Rect(190, Length.Full) };
        var resting = new Row { Gap = 14, Rect = new Rect(), Children = { new Image(Icons.Clock) { Rect = new Rect(58, 58) }, time } };
        var free = new Row
        {
            Gap = 16, Rect = new Rect(),
            Children =
            {
                new Label("Open", Lettering.Key.At(48)) { Rect = new Rect(Length.Fit, Length.Full) },
                new AdvertisementIcon(ShopMenuController.BuyPlacement, 74),
            },
        };
        return new PushButton(purple)
        {
            Rect = new Rect(Length.Full, Height), Children = { resting, free },
            Components = { new AdsButton { text = time, lockedTextsParent = resting, freeTextParent = free } },
        };
    });

    /// <summary>A picture with a number behind it, in the middle.</summary>
    private static (Row Row, Image Picture, Label Amount) Amount(float size)
    {
        var picture = new Image { Rect = new Rect(size * 1.3f, size * 1.3f) };
        var amount = new Label("", Lettering.Key.At(size * 0.9f)) { Rect = new Rect(Length.Fit, Length.Full) };
        return (new Row { Gap = 8, Rect = new Rect(Length.Full - 16, Length.Full - 12), Children = { picture, amount } }, picture, amount);
    }
}
