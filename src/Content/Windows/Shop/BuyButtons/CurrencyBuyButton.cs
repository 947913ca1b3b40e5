namespace Content;

/// <summary>Opens a package for its price, or for nothing.</summary>
public sealed class CurrencyBuyButton : PaidButton
{
    private readonly PriceTag price = new(picture: null) { Rect = new Rect(Length.Full - 16, Length.Full - 12) };

    private readonly Label free = new("Free", Lettering.Key.At(48))
    {
        Rect = new Rect(Length.Full - 30, Length.Full - 12), Components = { new LocalizationItemRichText { key = "shop_free" } },
    };

    public CurrencyBuyButton() : base(PackageKeys.Style(Panels.Green))
    {
        Children.Add(price, free);
        Refused += price.Hop;
    }

    public bool IsFree
    {
        get => free.Node.IsOn;
        set => (free.Node.IsOn, price.Node.IsOn, IsGift) = (value, !value, value);
    }

    public void SetPrice(CurrencyValue value, float size) => price.Show(value, size);
}
