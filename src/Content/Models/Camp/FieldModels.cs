using static Content.Paints;

namespace Content;

/// <summary>Marked places on the ground.</summary>
public static class FieldModels
{
    /// <summary>Where a tower can rise: a slab with corner marks.</summary>
    public static readonly Model BuildSpot = new("Field/BuildSpot", ShapeBuildSpot) { IsNeverCoarse = true };

    private static void ShapeBuildSpot(MeshBuilder m)
    {
        m.Use(Concrete.Dark(0.1f)).Box(new(0, 0.03f, 0), new(2.5f, 0.14f, 2.5f), 0.05f, 0.98f, 2).Use(White.Lit(0.12f));
        foreach (var a in Both.Sides)
            foreach (var b in Both.Sides)
                m.Box(new(a * 0.85f, 0.11f, b * 1.05f), new(0.5f, 0.05f, 0.11f), 0.02f).Box(new(a * 1.05f, 0.11f, b * 0.85f), new(0.11f, 0.05f, 0.5f), 0.02f);
        m.Use(Gold.Lit(0.25f)).Box(new(0, 0.13f, 0), new(0.95f, 0.10f, 0.30f), 0.04f, smooth: 2)
            .Box(new(0, 0.13f, 0), new(0.30f, 0.10f, 0.95f), 0.04f, smooth: 2);
        m.Shade(fine: 0.4f);
    }

    /// <summary>Who stands in it can pay.</summary>
    public static readonly Model PayRing = new("Field/PayRing", static m =>
        m.Use(Gold.Dark(0.6f)).Lathe(new(0, 0.01f, 0), [(1.87f, 0), (1.86f, 0.03f), (1.62f, 0.03f), (1.61f, 0)], 56, 0.01f) // or it is lost on a yellow field
            .Use(Gold.Lit(0.3f)).Lathe(new(0, 0.02f, 0), [(1.82f, 0), (1.80f, 0.05f), (1.68f, 0.05f), (1.66f, 0)], 56, 0.01f))
    {
        CastsShadow = false, IsNeverCoarse = true,
    };

    /// <summary>Stand on it and take off.</summary>
    public static readonly Model JetpackPad = new("Field/JetpackPad", ShapeJetpackPad) { IsNeverCoarse = true };

    private static void ShapeJetpackPad(MeshBuilder m)
    {
        m.Use(Iron).Drum(Vector3.Zero, 1.05f, 0.14f, 0.98f, 20, 0.04f).Use(Blue.Shiny(0.4f)).Drum(new(0, 0.12f, 0), 0.86f, 0.06f, sides: 20, bevel: 0.02f)
            .Use(Spark.Lit(0.6f)).Lathe(new(0, 0.17f, 0), [(0.62f, 0), (0.70f, 0.015f), (0.62f, 0.02f)], 20, 0);
        for (var i = 0; i < 3; i++)
        {
            m.Use(White.Lit(0.2f))
                .Slab(new(0, 0.19f, -0.24f + i * 0.22f),
                    [new(-0.26f, -0.10f), new(0, 0.08f), new(0.26f, -0.10f), new(0.26f, 0.02f), new(0, 0.20f), new(-0.26f, 0.02f)], 0.03f, 0.008f,
                    new(90, 0, 0));
        }
        m.Shade(fine: 0.4f);
    }
}
