namespace Content;

/// <summary>The red mark on what has something new. It sits on the upper right corner and hops now and then.</summary>
public sealed class Badge : Piece
{
    public Badge(string text = "!")
    {
        Rect = new Rect(text.Length > 2 ? 74 : 58, 58) { At = Spot.TopRight, Own = Spot.Centre, X = -14, Y = -14 };
        Text = new Label(text, Lettering.Number.At(34) with { Outline = 3, Drop = 1 }) { Rect = new Rect(Length.Full - 14, Length.Full) { Y = 2 } };
        Components.Add(new Panel(Shaped(Panels.Red)), Endless.Nudge());
        Children.Add(Text);
    }

    public Label Text { get; }

    /// <summary>A style in the shape that all badges have.</summary>
    public static PanelStyle Shaped(PanelStyle style) => style with { Radius = 30, Depth = 5, Outline = 4.5f, Shadow = 0.25f };
}
