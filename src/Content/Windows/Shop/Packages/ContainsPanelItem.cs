namespace Content;

/// <summary>One thing that a package may hold, with its chance or amount.</summary>
internal sealed class ContainsPanelItem : Piece
{
    public ContainsPanelItem(IPicture? icon, string name, string amount)
    {
        Rect = new Rect(Length.Full, 112);
        Components.Add(new Panel(Panels.Cream with { Radius = 28, Depth = 8 }));
        Children.Add(new Image(icon) { Rect = new Rect(82, 82) { At = Spot.Left, X = 18, Y = 3 } });
        Children.Add(Text(name, Lettering.Strong.At(32), new Rect(Length.Full - 134, 44) { At = Spot.TopLeft, X = 116, Y = -10 }));
        Children.Add(Text(amount, Lettering.Figure.At(40), new Rect(Length.Full - 134, 50) { At = Spot.BottomLeft, X = 116, Y = 13 }));
    }

    private static Label Text(string text, TextStyle style, Rect place) => new(text, style) { Align = Spot.Left, Rect = place };
}
