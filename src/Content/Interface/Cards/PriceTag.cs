namespace Content;

/// <summary>What something costs or gives back: a picture and a number. With a currency it turns red while the player has too little.</summary>
public sealed class PriceTag : Piece
{
    public PriceTag(IPicture? picture, CurrencyType currency = CurrencyType.None, float size = 44)
    {
        Picture = new Image(picture) { Rect = new Rect(size * 1.5f, size * 1.5f) };
        Price = new UiPriceText { checkCurrencyForColor = currency };
        Rect = new Rect(Length.Full, size * 1.6f);
        Components.Add(new Row { Gap = size * 0.2f });
        Children.Add(Picture);
        Children.Add(new Label("", Lettering.Number.At(size)) { Rect = new Rect(Length.Fit, Length.Full), Components = { Price } });
    }

    public Image Picture { get; }

    public UiPriceText Price { get; }
}
