using static Content.Paints;

namespace Content;

/// <summary>Arrows that show the way, in a colour for each matter.</summary>
public static class MarkerModels
{
    /// <summary>Degrees by which the player looks down on the battle.</summary>
    private const float Facing = 52;

    private const float Light = 0.14f;

    public static readonly Model
        YellowDown = Down("Yellow", Gold), GreenDown = Down("Green", 0x63C93A), RedDown = Down("Red", 0xE8483A), BlueDown = Down("Blue", 0x2E9BFF),
        YellowAhead = Ahead("Yellow", Gold), GreenAhead = Ahead("Green", 0x63C93A), RedAhead = Ahead("Red", 0xE8483A), BlueAhead = Ahead("Blue", 0x2E9BFF);

    /// <summary>Stands on its tip and leans back, so that the player sees all of it.</summary>
    private static Model Down(string colour, Paint paint) => new($"Markers/{colour}Down", m =>
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Facing));
        var middle = new Vector3(0, cosine, sine) * 0.75f;
        var near = new Vector3(0, sine, -cosine) * 0.07f;
        m.Use(White.Lit(Light)).Slab(middle, Arrow(0.08f), 0.08f, 0.02f, new(Facing, 0, 180))
            .Use(paint.Lit(Light)).Slab(middle + near, Arrow(0), 0.10f, 0.03f, new(Facing, 0, 180));
    }) { CastsShadow = false, IsNeverCoarse = true };

    /// <summary>Lies flat, with its tip ahead.</summary>
    private static Model Ahead(string colour, Paint paint) => new($"Markers/{colour}Ahead", m =>
    {
        m.Use(White.Lit(Light)).Slab(Vector3.Zero, Arrow(0.08f), 0.08f, 0.02f, new(90, 0, 0))
            .Use(paint.Lit(Light)).Slab(new(0, 0.07f, 0), Arrow(0), 0.10f, 0.03f, new(90, 0, 0));
    }) { CastsShadow = false, IsNeverCoarse = true };

    private static Vector2[] Arrow(float edge) =>
    [
        new(0, 0.62f + edge * 1.6f), new(-0.48f - edge * 1.6f, 0.02f - edge), new(-0.19f - edge, 0.02f - edge), new(-0.19f - edge, -0.42f - edge),
        new(0.19f + edge, -0.42f - edge), new(0.19f + edge, 0.02f - edge), new(0.48f + edge * 1.6f, 0.02f - edge),
    ];
}
