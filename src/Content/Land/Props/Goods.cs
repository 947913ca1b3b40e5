using static Content.Paints;

namespace Content;

/// <summary>Whatever somebody has put down.</summary>
public static class Goods
{
    public static readonly Template<Node>
        Crate = Prop.Of("Crate", new(0.75f, 0.75f, 0.75f), ShapeCrate).Into(Breaking.Planks),
        Barrel = Prop.Of("Barrel", new(0.7f, 0.9f, 0.7f), static m => Drum(m, Blue)).Into(Breaking.BlueTin),
        RedBarrel = Prop.Of("RedBarrel", new(0.7f, 0.9f, 0.7f), static m => Drum(m, Red)).Into(Breaking.RedTin),
        Sacks = Prop.Of("Sacks", new(1.2f, 0.8f, 0.9f), ShapeSacks),
        Haystack = Prop.Of("Haystack", new(1.5f, 1.3f, 1.5f), ShapeHaystack).Into(Breaking.Hay),

        /// <summary>Two wheels, a load of hay.</summary>
        Cart = Prop.Of("Cart", new(1.3f, 1.2f, 2.4f), ShapeCart).Into(Breaking.Planks),
        Trunk = Prop.Of("Trunk", new(2.2f, 0.5f, 0.6f), ShapeTrunk);

    private static void ShapeCrate(MeshBuilder m)
    {
        m.Use(Wood).Box(new Vector3(0, 0.36f, 0), new Vector3(0.68f), 0.03f).Use(WoodDark);
        foreach (var a in (ReadOnlySpan<float>)[-0.31f, 0.31f])
        {
            foreach (var b in (ReadOnlySpan<float>)[-0.31f, 0.31f])
            {
                m.Box(new Vector3(a, 0.36f, b), new Vector3(0.13f, 0.74f, 0.13f), 0.03f)
                    .Box(new Vector3(0, 0.36f + a, b), new Vector3(0.72f, 0.13f, 0.13f), 0.03f)
                    .Box(new Vector3(a, 0.36f + b, 0), new Vector3(0.13f, 0.13f, 0.72f), 0.03f);
            }
        }
        m.Shade(fine: 0.22f);
    }

    private static void ShapeSacks(MeshBuilder m)
    {
        foreach (var (x, y, z, turn) in (ReadOnlySpan<(float, float, float, float)>)[(-0.32f, 0, 0, 12), (0.34f, 0, 0.05f, -20), (0.02f, 0.42f, 0.02f, 70)])
        {
            m.Use(Linen.Light(y * 0.2f)).Box(new Vector3(x, y + 0.26f, z), new Vector3(0.60f, 0.52f, 0.54f), 0.22f, 0.82f, 3, new Vector3(0, turn, 0))
                .Use(Leather).Drum(new Vector3(x, y + 0.50f, z), 0.13f, 0.05f)
                .Use(Linen).Lathe(new Vector3(x, y + 0.53f, z), [(0.09f, 0), (0.17f, 0.12f), (0, 0.10f)], 9);
        }
        m.Shade();
    }

    private static void ShapeHaystack(MeshBuilder m)
    {
        m.Gradient = (0.76f, 1.1f);
        m.Use(0xE8BE4A).Lathe(Vector3.Zero, [(0.78f, 0), (0.86f, 0.3f), (0.66f, 0.9f), (0.28f, 1.3f), (0, 1.42f)], 12, 0.06f);
        for (var i = 0; i < 14; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var height = 0.12f + i * 0.075f;
            var reach = 0.84f - MathF.Max(0, height - 0.35f) * 0.52f;
            m.Use(i % 2 == 0 ? 0xF6D774u : 0xC9963Cu)
                .Box(new Vector3(cosine * reach, height, sine * reach), new Vector3(0.34f, 0.07f, 0.09f), 0.02f, turn: new Vector3(i * 11, i * 50, 35));
        }
        m.Shade();
    }

    private static void ShapeCart(MeshBuilder m)
    {
        m.Use(Wood).Box(new Vector3(0, 0.66f, -0.1f), new Vector3(1.1f, 0.12f, 1.8f), 0.03f);
        foreach (var side in Both.Sides)
        {
            m.Use(WoodDark).Box(new Vector3(side * 0.55f, 0.86f, -0.1f), new Vector3(0.08f, 0.36f, 1.8f), 0.03f, turn: new Vector3(0, 0, -side * 8))
                .Rod(new Vector3(side * 0.30f, 0.62f, 0.7f), new Vector3(side * 0.26f, 0.30f, 2.0f), 0.05f, sides: 6);
            using (m.Place(new Vector3(side * 0.70f, 0.48f, -0.2f), roll: 90))
            {
                m.Use(WoodDark).Lathe(new Vector3(0, -0.05f, 0), [(0.38f, 0), (0.48f, 0), (0.48f, 0.10f), (0.38f, 0.10f), (0.38f, 0)], 16, 0.015f)
                    .Use(Iron).Drum(new Vector3(0, -0.08f, 0), 0.10f, 0.16f);
                for (var spoke = 0; spoke < 4; spoke++)
                    m.Use(Wood).Box(Vector3.Zero, new Vector3(0.84f, 0.06f, 0.07f), 0.02f, turn: new Vector3(0, spoke * 45, 0));
            }
        }
        m.Use(0xE8BE4A).Box(new Vector3(0, 0.98f, -0.1f), new Vector3(0.98f, 0.5f, 1.6f), 0.22f, 0.8f, 2).Shade();
    }

    private static void ShapeTrunk(MeshBuilder m)
    {
        m.Use(0x8A5A3B).Rod(new Vector3(-1.1f, 0.27f, 0), new Vector3(1.1f, 0.27f, 0.06f), 0.27f, 0.24f, 10, 0.03f)
            .Use(0xE2B27A).Rod(new Vector3(-1.12f, 0.27f, 0), new Vector3(-1.09f, 0.27f, 0), 0.22f)
            .Rod(new Vector3(1.09f, 0.27f, 0.06f), new Vector3(1.12f, 0.27f, 0.06f), 0.19f)
            .Use(0x8A5A3B).Rod(new Vector3(0.3f, 0.45f, 0), new Vector3(0.45f, 0.72f, 0.1f), 0.08f, 0.06f, 7)
            .Use(0x7FB24A).Ball(new Vector3(-0.35f, 0.50f, 0.02f), new Vector3(0.42f, 0.07f, 0.20f)).Shade();
    }

    private static void Drum(MeshBuilder m, Paint paint) =>
        m.Use(paint.Shiny(0.4f)).Drum(Vector3.Zero, 0.32f, 0.86f, sides: 16, bevel: 0.05f).Use(Steel).Drum(new Vector3(0, 0.22f, 0), 0.345f, 0.06f, sides: 16)
            .Drum(new Vector3(0, 0.58f, 0), 0.345f, 0.06f, sides: 16).Drum(new Vector3(0.12f, 0.85f, 0), 0.07f, 0.04f, sides: 8).Shade();
}
