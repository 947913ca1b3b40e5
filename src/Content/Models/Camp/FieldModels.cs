using static Content.Paints;

namespace Content;

/// <summary>What stands about on a battlefield: cover, stores, barriers.</summary>
public static class FieldModels
{
    public static readonly Model Crate = new("Field/Crate", static m =>
    {
        m.Use(Wood).Box(new(0, 0.36f, 0), new(0.68f, 0.68f, 0.68f), 0.03f).Use(WoodDark);
        foreach (var a in (ReadOnlySpan<int>)[-1, 1])
            foreach (var b in (ReadOnlySpan<int>)[-1, 1])
                m.Box(new(a * 0.31f, 0.36f, b * 0.31f), new(0.13f, 0.74f, 0.13f), 0.03f).Box(new(0, 0.36f + a * 0.31f, b * 0.31f), new(0.72f, 0.13f, 0.13f), 0.03f).Box(new(a * 0.31f, 0.36f + b * 0.31f, 0), new(0.13f, 0.13f, 0.72f), 0.03f);
        m.Shade();
    });

    public static readonly Model Barrel = new("Field/Barrel", static m => BuildBarrel(m, Blue));

    /// <summary>Blows up when shot.</summary>
    public static readonly Model FuelBarrel = new("Field/FuelBarrel", static m =>
    {
        m.Use(Fire).Slab(new(0, 0.42f, 0.335f), [new(0, 0.17f), new(0.09f, 0.02f), new(0.07f, -0.10f), new(0, -0.13f), new(-0.07f, -0.10f), new(-0.09f, 0.02f)], 0.03f, 0.01f);
        BuildBarrel(m, Red);
    });

    public static readonly Model Sandbags = new("Field/Sandbags", static m =>
    {
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4 - row % 2; i++)
            {
                var x = (i - (3 - row % 2) / 2f) * 0.56f;
                m.Use((i + row) % 2 == 0 ? Sandbag : Sandbag.Dark(0.09f)).Box(new(x, 0.14f + row * 0.23f, x * x * 0.10f), new(0.60f, 0.28f, 0.38f), 0.13f, smooth: 2, turn: new(0, x * -11, 0));
            }
        }
        m.Shade();
    });

    public static readonly Model Hedgehog = new("Field/Hedgehog", static m =>
    {
        Paint rust = ((Paint)0x7C6A66).Shiny(0.4f);
        foreach (var end in (ReadOnlySpan<Vector3>)[new(0.6f, 0.55f, 0.25f), new(-0.55f, 0.55f, 0.40f), new(-0.05f, 0.55f, -0.68f)])
        {
            using (m.Place(new Vector3(0, 0.5f, 0)))
                m.Use(rust).Rod(-end, end, 0.10f, sides: 4).Use(Gold).Rod(end * 0.72f, end * 1.02f, 0.108f, sides: 4);
        }
        m.Shade();
    });

    public static readonly Model Spikes = new("Field/Spikes", static m =>
    {
        m.Use(WoodDark).Rod(new(-1.1f, 0.42f, 0), new(1.1f, 0.42f, 0), 0.12f, sides: 8);
        for (var i = 0; i < 6; i++)
        {
            float x = -0.95f + i * 0.38f, lean = i % 2 == 0 ? 1 : -1;
            m.Use(Wood).Rod(new(x, 0.02f, -0.42f * lean), new(x, 0.72f, 0.38f * lean), 0.085f, sides: 8).Use(Cream).Lathe(new(x, 0.70f, 0.36f * lean), [(0.085f, 0), (0, 0.26f)], 8, 0.01f, new(49 * lean, 0, 0));
        }
        m.Shade();
    });

    /// <summary>One piece of the wall beside the base, 1.9 m long.</summary>
    public static readonly Model Wall = new("Field/Wall", static m =>
    {
        m.Use(Concrete).Box(new(0, 0.42f, 0), new(1.9f, 0.84f, 0.46f), 0.08f, 0.94f, 2).Use(Blue.Shiny(0.3f)).Box(new(0, 0.88f, 0), new(1.94f, 0.16f, 0.54f), 0.06f, smooth: 2).Use(ConcreteDark).Box(new(0, 0.10f, 0), new(1.96f, 0.20f, 0.62f), 0.05f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            m.Use(Gold).Box(new(side * 0.55f, 0.46f, 0.22f), new(0.42f, 0.14f, 0.06f), 0.02f, turn: new(0, 0, 34)).Box(new(side * 0.55f, 0.46f, -0.22f), new(0.42f, 0.14f, 0.06f), 0.02f, turn: new(0, 0, -34));
        m.Shade();
    });

    /// <summary>Falls over when a vehicle drives into it.</summary>
    public static readonly Model Fence = new("Field/Fence", static m =>
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.85f, 0, 0.85f])
            m.Use(WoodDark).Rod(new(x, 0, 0), new(x, 0.88f, 0), 0.08f, sides: 8).Use(Cream).Lathe(new(x, 0.87f, 0), [(0.085f, 0), (0, 0.10f)], 8, 0.01f);
        m.Use(Wood).Box(new(0, 0.62f, 0.07f), new(2.0f, 0.13f, 0.07f), 0.03f, turn: new(0, 0, 1)).Box(new(0, 0.32f, 0.07f), new(2.0f, 0.13f, 0.07f), 0.03f, turn: new(0, 0, -1.5f));
        m.Shade();
    });

    public static readonly Model Lamp = new("Field/Lamp", static m =>
    {
        m.Use(Iron).Drum(Vector3.Zero, 0.16f, 0.14f, 0.12f, 10).Rod(new(0, 0.1f, 0), new(0, 2.55f, 0), 0.06f, 0.045f).Tube([new(0, 2.5f, 0), new(0, 2.72f, 0.06f), new(0, 2.76f, 0.30f), new(0, 2.66f, 0.48f)], 0.04f, 6)
            .Use(IronDark).Lathe(new(0, 2.50f, 0.48f), [(0.19f, 0), (0.16f, 0.08f), (0.05f, 0.19f), (0, 0.20f)], 12, 0.01f).Use(Fire.Light(0.4f)).Ball(new(0, 2.50f, 0.48f), new Vector3(0.13f, 0.08f, 0.13f));
        m.Shade();
    });

    /// <summary>Where a tower can rise: a slab with corner marks.</summary>
    public static readonly Model BuildSpot = new("Field/BuildSpot", static m =>
    {
        m.Use(Concrete.Dark(0.1f)).Box(new(0, 0.03f, 0), new(2.5f, 0.14f, 2.5f), 0.05f, 0.98f, 2).Use(White.Lit(0.12f));
        foreach (var a in (ReadOnlySpan<int>)[-1, 1])
            foreach (var b in (ReadOnlySpan<int>)[-1, 1])
                m.Box(new(a * 0.85f, 0.11f, b * 1.05f), new(0.5f, 0.05f, 0.11f), 0.02f).Box(new(a * 1.05f, 0.11f, b * 0.85f), new(0.11f, 0.05f, 0.5f), 0.02f);
        m.Use(Gold.Lit(0.25f)).Box(new(0, 0.13f, 0), new(0.95f, 0.10f, 0.30f), 0.04f, smooth: 2).Box(new(0, 0.13f, 0), new(0.30f, 0.10f, 0.95f), 0.04f, smooth: 2);
        m.Shade(fine: 0.4f);
    });

    /// <summary>Stand on it and take off.</summary>
    public static readonly Model JetpackPad = new("Field/JetpackPad", static m =>
    {
        m.Use(Iron).Drum(Vector3.Zero, 1.05f, 0.14f, 0.98f, 20, 0.04f).Use(Blue.Shiny(0.4f)).Drum(new(0, 0.12f, 0), 0.86f, 0.06f, sides: 20, bevel: 0.02f).Use(Spark.Lit(0.6f)).Lathe(new(0, 0.17f, 0), [(0.62f, 0), (0.70f, 0.015f), (0.62f, 0.02f)], 20, 0);
        for (var i = 0; i < 3; i++)
            m.Use(White.Lit(0.2f)).Slab(new(0, 0.19f, -0.24f + i * 0.22f), [new(-0.26f, -0.10f), new(0, 0.08f), new(0.26f, -0.10f), new(0.26f, 0.02f), new(0, 0.20f), new(-0.26f, 0.02f)], 0.03f, 0.008f, new(90, 0, 0));
        m.Shade(fine: 0.4f);
    });

    private static void BuildBarrel(MeshBuilder m, Paint paint)
    {
        m.Use(paint.Shiny(0.4f)).Drum(Vector3.Zero, 0.32f, 0.86f, sides: 18, bevel: 0.05f).Use(Steel).Drum(new(0, 0.22f, 0), 0.345f, 0.06f, sides: 18).Drum(new(0, 0.58f, 0), 0.345f, 0.06f, sides: 18).Drum(new(0.12f, 0.85f, 0), 0.07f, 0.04f, sides: 8);
        m.Shade();
    }
}
