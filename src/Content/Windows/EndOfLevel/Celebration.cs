namespace Content;

/// <summary>A screen full of light for what was won: turning beams, confetti, and a title on a ribbon.</summary>
internal sealed class Celebration : Piece
{
    private const float LightAt = 620;

    public Celebration(string title)
    {
        Rect = new Rect();
        Children.Add(new Radiance(LightAt));
        Children.Add(new Confetti());
        Ribbon = new Ribbon(title, Panels.Orange, 96) { Rect = new Rect(800, 206) { At = Spot.Top, Y = -350 }, Components = { new Popping(0.1f) } };
        Children.Add(Ribbon);
    }

    public Ribbon Ribbon { get; }
}
