namespace Content;

/// <summary>Confetti, and a title on a ribbon under the light of a <see cref="Radiance"/>.</summary>
internal sealed class Celebration : Piece
{
    public Celebration(string title)
    {
        Rect = new Rect();
        Children.Add(new Confetti { Rect = Rect.OverScreen() });
        Ribbon = new Ribbon(title, Panels.Orange, 96) { Rect = new Rect(800, 206) { At = Spot.Top, Y = -350 }, Components = { new Popping(0.1f) } };
        Children.Add(Ribbon);
    }

    public Ribbon Ribbon { get; }
}
