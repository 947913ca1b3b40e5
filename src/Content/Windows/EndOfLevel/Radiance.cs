namespace Content;

/// <summary>Dims the battlefield, and lets beams of light turn over it.</summary>
internal sealed class Radiance : Piece
{
    private static readonly Colour beams = 0xFFD95A, light = 0xFFE07A;

    /// <param name="height">of the light, from the middle of the screen up</param>
    public Radiance(float height, float dimmed = 0.6f)
    {
        Rect = new Rect();
        Children.Add(new Dimmer(dimmed));
        Children.Add(new Rays(beams.Fade(0.5f), 18) { Rect = new Rect(2500, 2500) { Y = height }, Components = { new Spinning(50) } });
        Children.Add(new Glow(light) { Rect = new Rect(800, 740) { Y = height } });
    }
}
