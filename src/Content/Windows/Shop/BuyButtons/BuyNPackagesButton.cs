using System.Globalization;

namespace Content;

/// <summary>Buys several packages in one go.</summary>
public sealed class BuyNPackagesButton : PaidButton
{
    public const string OPEN_TEXT_PATTERN_KEY = "buynpackagebutton_openx";

    private readonly Label text = new("", Lettering.Key.At(32)) { Rect = new Rect(Length.Full - 12, 44) { At = Spot.Top, Y = -8 } };
    private readonly PriceTag price = new(picture: null) { Rect = new Rect(Length.Full - 16, 54) { At = Spot.Bottom, Y = 8 } };

    public BuyNPackagesButton() : base(PackageKeys.Style(Panels.Green))
    {
        Children.Add(text, price);
    }

    public int Count { get; private set; }

    public void SetCount(int count, CurrencyValue priceOfOne, float size)
    {
        Count = count;
        text.Text = string.Format(CultureInfo.InvariantCulture, PlexaController.GetLocalizedString(OPEN_TEXT_PATTERN_KEY), count);
        price.Show(new CurrencyValue(priceOfOne.currencyType, priceOfOne.currencyValue * count), size);
    }
}
