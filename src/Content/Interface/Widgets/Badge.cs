namespace Content;

/// <summary>The red mark on what has something new. It sits on the upper right corner and hops now and then.</summary>
public sealed class Badge : Piece, IFrameStep
{
    private const float Beat = 2.4f, Hop = 0.16f;

    public Badge(string text = "!")
    {
        Rect = new Rect(text.Length > 2 ? 74 : 58, 58) { At = Spot.TopRight, Own = Spot.Centre, X = -14, Y = -14 };
        Text = new Label(text, Lettering.Number.At(34) with { Outline = 3, Drop = 1 }) { Rect = new Rect(Length.Full - 14, Length.Full) { Y = 2 } };
        Components.Add(new Panel(Panels.Red with { Radius = 30, Depth = 5, Outline = 4.5f, Shadow = 0.25f }));
        Children.Add(Text);
    }

    public Label Text { get; }

    void IFrameStep.FrameStep()
    {
        var share = (float)(Clock.RealSeconds % Beat / Beat);
        var hop = MathF.Max(0, MathF.Sin(share * 20)) * MathF.Max(0, 1 - share * 3);
        Node.LocalScale = new Vector3(1 + Hop * hop);
    }
}
