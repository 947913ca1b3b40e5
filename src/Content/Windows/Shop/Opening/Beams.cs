namespace Content;

/// <summary>Light that turns behind a prize.</summary>
internal sealed class Beams : Piece
{
    private static readonly Colour beams = 0xFFD95A, middle = 0xFFE07A;

    /// <param name="radius">of the beams; the light in their midst is half as wide</param>
    public Beams(float radius)
    {
        Rect = new Rect(radius * 2, radius * 2);
        Components.Add(new Group(), Dawn);
        Children.Add(new Rays(beams.Fade(0.45f), 18) { Components = { Endless.Spin(40) } }, new Glow(middle.Fade(0.8f)) { Rect = new Rect(radius, radius) });
    }

    public BaseAnimation Dawn { get; } = Appearing.Fade(seconds: 0.35f);
}
