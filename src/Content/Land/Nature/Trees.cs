namespace Content;

/// <summary>Trees of all seasons. The wind moves them, so none has a shade of its own in the ground.</summary>
public static class Trees
{
    private const float Wind = 0.35f;

    /// <summary>The skirts of a pine are thin, and known by their outline.</summary>
    private const float MostCoarsePine = 0.05f;

    public static readonly Model
        Oak = new("Nature/Oak", Leafy(4, 0x63B23F)) { Sway = Wind },
        LightOak = new("Nature/LightOak", Leafy(9, 0x8CC845)) { Sway = Wind },
        Apple = new("Nature/Apple", Fruit(3, 0x58A63C, 0xE8452F)) { Sway = Wind },
        Pine = new("Nature/Pine", Needles(5, 0x3C9A5C)) { Sway = Wind, MostCoarseness = MostCoarsePine },
        Birch = new("Nature/Birch", White(2, 0xB4D24E)) { Sway = Wind },
        Poplar = new("Nature/Poplar", Slender(7, 0x7FAE3A)) { Sway = Wind },
        GoldenOak = new("Nature/GoldenOak", Leafy(4, new Foliage(0xF0A928, 0xFFD95A, 0xC8641E))) { Sway = Wind },
        OrangeMaple = new("Nature/OrangeMaple", Leafy(9, new Foliage(0xEE8A2A, 0xFFC04A, 0xC0682A))) { Sway = Wind },
        GoldenBirch = new("Nature/GoldenBirch", White(2, new Foliage(0xF6C93A, 0xFFE680, 0xD98F2A))) { Sway = Wind },
        Cherry = new("Nature/Cherry", Leafy(4, new Foliage(0xF9A9C6, 0xFFE4EE, 0xE27BA6))) { Sway = Wind },
        PaleCherry = new("Nature/PaleCherry", Leafy(9, new Foliage(0xFFD3DF, 0xFFFFFF, 0xF2A0BE))) { Sway = Wind },
        Willow = new("Nature/Willow", White(7, new Foliage(0xB9E072, 0xE6F59A, 0x86C255))) { Sway = Wind },
        DarkPine = new("Nature/DarkPine", Needles(7, 0x2F6F55)) { Sway = Wind, MostCoarseness = MostCoarsePine },
        StonePine = new("Nature/StonePine", Windswept(3, 0x4E9A5E)) { Sway = Wind * 0.6f },
        SnowPine = new("Nature/SnowPine", Needles(4, 0x2F8371, 0xF6FAFF)) { Sway = Wind, MostCoarseness = MostCoarsePine },
        SnowPineBlue = new("Nature/SnowPineBlue", Needles(12, 0x2A7180, 0xF6FAFF)) { Sway = Wind, MostCoarseness = MostCoarsePine },
        SnowBare = new("Nature/SnowBare", Bare(6, 0x6E5A55, 0xF6FAFF)) { Sway = Wind * 0.4f };

    /// <summary>The paints of a crown: most of it, where the sun lies, and deep inside.</summary>
    internal readonly record struct Foliage(Paint Leaf, Paint Sunny, Paint Shady)
    {
        public static implicit operator Foliage(uint green) => new(green, 0xE6EE70, 0x2F7A45);
    }

    private static Action<MeshBuilder> Leafy(int seed, Foliage leaf) => mesh =>
    {
        var random = new Random(seed);
        mesh.Gradient = (0.8f, 1.05f);
        mesh.Use(0x8A5A3B).Lathe(Vector3.Zero, [(0.34f, 0), (0.20f, 0.20f), (0.17f, 1.0f), (0.24f, 1.5f)], 9)
            .Rod(new Vector3(0, 0.8f, 0), new Vector3(0.5f, 1.5f, -0.1f), 0.10f, 0.06f);
        Crown(mesh, random, leaf);
        mesh.Shade();
    };

    /// <summary>About 2 m across, with its middle 2 m above the ground.</summary>
    internal static void Crown(MeshBuilder mesh, Random random, Foliage crown)
    {
        var leaf = crown.Leaf;
        mesh.Gradient = (0.62f, 1.10f);
        mesh.Use(leaf).Ball(new Vector3(0, 1.95f, 0), new Vector3(0.98f, 0.86f, 0.95f), 3);
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 1.05f + random.NextSingle() * 0.5f);
            var radius = 0.42f + random.NextSingle() * 0.22f;
            var at = new Vector3(cosine * 0.72f, 1.65f + random.NextSingle() * 0.75f, sine * 0.72f);
            mesh.Use(leaf.Mix(i % 2 == 0 ? crown.Sunny : crown.Shady, 0.14f)).Ball(at, new Vector3(radius * 1.1f, radius, radius * 1.1f));
        }
        mesh.Use(leaf.Mix(crown.Sunny, 0.22f)).Ball(new Vector3(-0.12f, 2.58f, -0.05f), new Vector3(0.52f, 0.42f, 0.52f));
    }

    private static Action<MeshBuilder> Fruit(int seed, Foliage leaf, Paint fruit) => mesh =>
    {
        var random = new Random(seed);
        mesh.Use(0x8A5A3B).Lathe(Vector3.Zero, [(0.28f, 0), (0.17f, 0.18f), (0.14f, 0.9f), (0.22f, 1.3f)], 9);
        using (mesh.Place(new Vector3(0, -0.15f, 0), scale: 0.92f))
            Crown(mesh, random, leaf);
        mesh.Gradient = (0.9f, 1.1f);
        for (var i = 0; i < 11; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var height = 1.35f + i * 0.1f;
            var reach = 1.08f - MathF.Abs(height - 1.7f) * 0.55f;
            mesh.Use(fruit.Shiny(0.4f)).Ball(new Vector3(cosine * reach, height, sine * reach), 0.10f, 1);
        }
        mesh.Shade();
    };

    private static Action<MeshBuilder> Needles(int seed, Paint leaf, Paint? snow = null) => mesh =>
    {
        var random = new Random(seed);
        mesh.Gradient = (0.8f, 1.0f);
        mesh.Use(0x7A4E38).Drum(Vector3.Zero, 0.22f, 0.7f, 0.16f, 8);
        for (var i = 0; i < 4; i++)
        {
            var (radius, height) = (1.02f - i * 0.21f, 0.48f + i * 0.62f);
            var at = new Vector3((random.NextSingle() - 0.5f) * 0.08f, height, (random.NextSingle() - 0.5f) * 0.08f);
            var turn = new Vector3((random.NextSingle() - 0.5f) * 7, random.NextSingle() * 360, 0);
            mesh.Gradient = (0.62f, 1.12f);
            mesh.Use(leaf.Light(i * 0.05f))
                .Lathe(at, [(0, 0.16f), (radius * 0.92f, 0), (radius, 0.08f), (radius * 0.62f, 0.42f), (radius * 0.22f, 0.86f), (0, 1.0f)], 11, 0.05f, turn);
            if (snow is not { } white)
                continue;
            // A thick cap that leaves a green hem.
            mesh.Gradient = (0.94f, 1.04f);
            mesh.Use(white).Lathe(at,
                [(radius * 0.70f, 0.24f), (radius * 0.82f, 0.27f), (radius * 0.80f, 0.36f), (radius * 0.60f, 0.52f), (radius * 0.27f, 0.92f), (0, 1.08f)], 11,
                0.05f, turn);
        }
        mesh.Shade();
    };

    private static Action<MeshBuilder> Slender(int seed, Foliage leaf) => mesh =>
    {
        var random = new Random(seed);
        mesh.Use(0x8A5A3B).Drum(Vector3.Zero, 0.20f, 0.7f, 0.14f, 8);
        mesh.Gradient = (0.62f, 1.12f);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var radius = 0.50f * MathF.Sin(0.55f + i * 0.34f);
            mesh.Use(leaf.Leaf.Mix(i % 2 == 0 ? leaf.Sunny : leaf.Shady, 0.10f + i * 0.02f))
                .Ball(new Vector3(cosine * 0.09f, 0.85f + i * 0.44f, sine * 0.09f), new Vector3(radius, 0.46f + random.NextSingle() * 0.06f, radius));
        }
        mesh.Shade();
    };

    private static Action<MeshBuilder> White(int seed, Foliage leaf) => mesh =>
    {
        var random = new Random(seed);
        mesh.Gradient = (0.9f, 1.05f);
        mesh.Use(0xEDE6DA).Lathe(Vector3.Zero, [(0.20f, 0), (0.13f, 0.16f), (0.10f, 1.6f), (0.05f, 2.6f)], 8);
        for (var i = 0; i < 6; i++)
        {
            mesh.Use(0x4A4440).Box(new Vector3(MathF.Sin(i * 2.2f) * 0.10f, 0.35f + i * 0.24f, MathF.Cos(i * 2.2f) * 0.10f), new Vector3(0.10f, 0.05f, 0.10f),
                0.02f);
        }
        mesh.Gradient = (0.66f, 1.12f);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var reach = 0.42f * (1 - i / 11f);
            var at = new Vector3(cosine * reach, 1.35f + i * 0.22f, sine * reach);
            mesh.Use(leaf.Leaf.Mix(i % 2 == 0 ? leaf.Sunny : leaf.Shady, 0.16f))
                .Ball(at, new Vector3(0.50f, 0.40f, 0.50f) * (1.05f - i * 0.06f + random.NextSingle() * 0.1f));
        }
        mesh.Shade();
    };

    private static Action<MeshBuilder> Bare(int seed, Paint bark, Paint snow) => mesh =>
    {
        var random = new Random(seed);
        mesh.Use(bark).Lathe(Vector3.Zero, [(0.32f, 0), (0.19f, 0.2f), (0.15f, 1.3f), (0.10f, 1.9f)], 9);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.1f + random.NextSingle() * 0.4f);
            var foot = new Vector3(0, 0.85f + i * 0.16f, 0);
            var elbow = foot + new Vector3(cosine * 0.45f, 0.32f, sine * 0.45f);
            var tip = elbow + new Vector3(cosine * 0.30f, 0.50f, sine * 0.30f);
            mesh.Use(bark).Tube([foot, elbow, tip], 0.075f, 6, 0.4f).Rod(elbow, elbow + new Vector3(-sine * 0.35f, 0.28f, cosine * 0.35f), 0.04f, 0.02f, 5);
            mesh.Use(snow).Ball(Vector3.Lerp(foot, elbow, 0.7f) + new Vector3(0, 0.07f, 0), new Vector3(0.17f, 0.06f, 0.17f), 1).Ball(tip, 0.085f, 1);
        }
        mesh.Use(snow).Lathe(Vector3.Zero, [(0.55f, 0), (0.42f, 0.10f), (0, 0.16f)], 10);
        mesh.Shade();
    };

    /// <summary>A bent trunk under a flat roof of needles, as the wind from the sea makes them.</summary>
    private static Action<MeshBuilder> Windswept(int seed, Paint leaf) => mesh =>
    {
        var random = new Random(seed);
        mesh.Use(0x8C6248).Tube([new Vector3(0, -0.05f, 0), new Vector3(0.08f, 0.7f, 0), new Vector3(0.38f, 1.4f, 0.05f), new Vector3(0.85f, 1.95f, 0)], 0.17f,
            8, 0.55f)
            .Rod(new Vector3(0.25f, 1.15f, 0), new Vector3(-0.15f, 1.75f, 0.3f), 0.08f, 0.05f, 6);
        mesh.Gradient = (0.6f, 1.14f);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.3f);
            var at = new Vector3(0.55f + cosine * 0.72f, 1.95f + random.NextSingle() * 0.3f, sine * 0.62f);
            mesh.Use(leaf.Light(i % 3 * 0.08f)).Ball(at, new Vector3(0.56f, 0.28f, 0.5f), 3);
        }
        mesh.Use(leaf.Light(0.12f)).Ball(new Vector3(0.65f, 2.3f, 0), new Vector3(0.72f, 0.26f, 0.62f), 3).Shade();
    };
}
