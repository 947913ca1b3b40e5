namespace Content;

/// <summary>A screen full of light for what was won: turning beams, confetti, and a title on a ribbon.</summary>
internal sealed class Celebration : Piece
{
    /// <summary>Of the light, from the middle of the screen.</summary>
    private const float LightAt = 620;

    private static readonly Colour beams = 0xFFD95A, light = 0xFFE07A;

    public Celebration(string title)
    {
        Rect = new Rect();
        Children.Add(new Dimmer(0.66f));
        Children.Add(new Rays(beams.Fade(0.5f), 18) { Rect = new Rect(2500, 2500) { Y = LightAt }, Components = { new Spinning(50) } });
        Children.Add(new Glow(light) { Rect = new Rect(800, 740) { Y = LightAt } });
        Children.Add(new Confetti());
        Ribbon = new Ribbon(title, Panels.Orange, 96) { Rect = new Rect(800, 206) { At = Spot.Top, Y = -350 }, Components = { new Popping(0.1f) } };
        Children.Add(Ribbon);
    }

    public Ribbon Ribbon { get; }
}
