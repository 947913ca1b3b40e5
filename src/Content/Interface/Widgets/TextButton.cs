namespace Content;

/// <summary>A button with a caption and, below it, a price if it has one.</summary>
public sealed class TextButton : PushButton
{
    public TextButton(string caption, PanelStyle? style = null, string? price = null, float size = 42) : base(style ?? Panels.Green)
    {
        Rect = new Rect(Length.Full, 128);
        var lettering = Lettering.Key.At(size);
        Caption = new Label(caption, lettering) { Rect = new Rect(Length.Full - 36, Length.Full - 20) };
        Children.Add(Caption);
        if (price is null)
            return;
        Caption.Style = lettering.At(size * 0.86f);
        Caption.Rect = new Rect(Length.Full - 36, size * 1.15f) { Y = size * 0.56f };
        Price = new Label(price, lettering) { Rect = new Rect(Length.Full - 36, size * 1.25f) { Y = -size * 0.56f } };
        Children.Add(Price);
    }

    public Label Caption { get; }

    public Label? Price { get; }
}
