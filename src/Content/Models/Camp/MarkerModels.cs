using static Content.Paints;

namespace Content;

/// <summary>Arrows that show the way, in a colour for each matter.</summary>
public static class MarkerModels
{
    private const float Light = 0.14f;

    public static readonly Model
        YellowDown = Down("Yellow", Gold), GreenDown = Down("Green", 0x63C93A),
        YellowAhead = Ahead("Yellow", Gold), GreenAhead = Ahead("Green", 0x63C93A), RedAhead = Ahead("Red", 0xE8483A);

    /// <summary>Stands on its tip, 0.8 m high.</summary>
    private static Model Down(string colour, Paint paint) => new($"Markers/{colour}Down", m =>
    {
        m.Use(paint.Lit(Light))
            .Lathe(Vector3.Zero, [(0.05f, 0), (0.42f, 0.40f), (0.40f, 0.47f), (0.20f, 0.47f), (0.20f, 0.76f), (0.15f, 0.80f), (0, 0.80f)], 20, 0.03f)
            .Use(White.Lit(Light)).Drum(new(0, 0.66f, 0), 0.215f, 0.08f, sides: 20, bevel: 0.02f);
    }) { CastsShadow = false };

    /// <summary>Lies flat, with its tip ahead.</summary>
    private static Model Ahead(string colour, Paint paint) => new($"Markers/{colour}Ahead", m =>
    {
        m.Use(White.Lit(Light)).Slab(Vector3.Zero, Arrow(0.08f), 0.08f, 0.02f, new(90, 0, 0))
            .Use(paint.Lit(Light)).Slab(new(0, 0.07f, 0), Arrow(0), 0.10f, 0.03f, new(90, 0, 0));
    }) { CastsShadow = false };

    private static Vector2[] Arrow(float edge) =>
    [
        new(0, 0.62f + edge * 1.6f), new(-0.48f - edge * 1.6f, 0.02f - edge), new(-0.19f - edge, 0.02f - edge), new(-0.19f - edge, -0.42f - edge),
        new(0.19f + edge, -0.42f - edge), new(0.19f + edge, 0.02f - edge), new(0.48f + edge * 1.6f, 0.02f - edge),
    ];
}
