using System.Runtime.InteropServices;

namespace Content;

/// <summary>The menu's sky: beams that turn slowly behind faint stars. It shines by itself, as no light of the scene may fall on it.</summary>
internal sealed class Sunbeams
{
    private const int Beams = 14, Rings = 9;
    private const float Radius = 16, BeamLight = 0.17f, StarAlpha = 0.07f, BetweenStars = 1.15f;

    /// <summary>By which the last ring lies farther out: the corners of the widest windows still show sky.</summary>
    private const float Beyond = 1.7f;

    /// <summary>As bright as it is painted.</summary>
    private const float Glow = 0.25f;

    private static readonly Sunbeams
        morning = new("Morning", 0xFFE29A, 0xF8A84C, 0xD9662E),
        frost = new("Frost", 0xE4F6FF, 0x8CC8F4, 0x3F7BC6),
        dusk = new("Dusk", 0xFFE6B4, 0xF5A07C, 0xA9588F);

    private static readonly Model stars = new("Menu/Stars", ShapeStars) { CastsShadow = false };

    private static void ShapeStars(MeshBuilder m)
    {
        for (var row = -9; row <= 9; row++)
        {
            for (var column = -14; column <= 14; column++)
            {
                var at = new Vector3((column + (row & 1) * 0.5f) * BetweenStars, row * BetweenStars * 0.72f, -0.1f);
                m.Use(0xFFFFFF).Slab(at, MeshBuilder.Star(0.2f), 0.02f, 0);
            }
        }
        Shine(m);
    }

    private readonly Paint centre, edge;
    private readonly Model beams;

    private Sunbeams(string name, Paint centre, Paint middle, Paint edge)
    {
        this.centre = centre;
        Middle = middle;
        this.edge = edge;
        beams = new Model($"Menu/Beams/{name}", Shape) { CastsShadow = false, IsNeverCoarse = true };
    }

    /// <summary>Behind the middle of the menu.</summary>
    public Paint Behind => centre.Mix(Middle, 0.6f);

    /// <summary>The colour that it has on the whole.</summary>
    public Paint Middle { get; }

    public static Sunbeams Over(Biome biome) => biome.Weather switch
    {
        WeatherType.Winter => frost,
        WeatherType.Desert => dusk,
        _ => morning,
    };

    /// <summary>Without a colour that any light could fall on, or shadow.</summary>
    private static Look Shining => new() { Tint = new(0, 0, 0), Lamps = 1.2f };

    /// <summary>Seen along its forward direction.</summary>
    public Node Build() => new("Sunbeams")
    {
        Children =
        {
            new Node("Beams") { Components = { new ModelView { Model = beams, Look = Shining }, new Moving { Turns = new Vector3(0, 0, 2.5f) } } },
            new Node("Stars") { Components = { new ModelView { Model = stars, Look = new Look { Alpha = StarAlpha } } } },
        },
    };

    private void Shape(MeshBuilder m)
    {
        for (var i = 0; i < Beams * 2; i++)
        {
            var first = m.Corners.Count;
            var light = i % 2 * BeamLight;
            m.Cloth(2, Rings, (across, along) =>
            {
                var (sine, cosine) = MathF.SinCos((i + across) * MathF.PI / Beams);
                return new Vector3(cosine, sine, 0) * (along < 1 ? along * Radius : Beyond * Radius);
            });
            foreach (ref var corner in CollectionsMarshal.AsSpan(m.Corners)[first..])
            {
                var away = MathF.Min(1, corner.Position.Length() / Radius);
                corner.Paint = ColourAt(away).Light(light * MathF.Max(0, 1 - away * 1.3f));
            }
        }
        Shine(m);
    }

    private Paint ColourAt(float away) => away < 0.4f ? centre.Mix(Middle, away / 0.4f) : Middle.Mix(edge, MathF.Min(1, (away - 0.4f) / 0.45f));

    private static void Shine(MeshBuilder m)
    {
        foreach (ref var corner in CollectionsMarshal.AsSpan(m.Corners))
        {
            corner.Paint = corner.Paint.Lit(Glow).Shiny(0);
            corner.Light = 0;
        }
    }
}
