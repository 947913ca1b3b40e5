namespace Content;

public static class DesertPlants
{
    public static readonly Model
        Palm = new("Nature/Palm", Fan(3, 0x5FAE4A)) { Sway = 0.35f },
        Saguaro = new("Nature/Saguaro", Column) { Sway = 0.02f },
        BarrelCactus = new("Nature/BarrelCactus", Barrels),
        Acacia = new("Nature/Acacia", Umbrella(5, 0x7F9C45)) { Sway = 0.25f };

    private static Action<MeshBuilder> Fan(int seed, Paint leaf) => mesh =>
    {
        var random = new Random(seed);
        for (var i = 0; i < 7; i++)
        {
            mesh.Use(i % 2 == 0 ? 0xB07C4Au : 0x94633Au)
                .Lathe(new Vector3(i * i * 0.014f, i * 0.36f, 0), [(0.17f, 0), (0.23f, 0.33f), (0.15f, 0.38f)], 9, 0.02f, new Vector3(0, 0, -i * 1.7f));
        }
        var top = new Vector3(0.62f, 2.5f, 0);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9 + random.NextSingle() * 0.3f);
            var reach = 1.5f + random.NextSingle() * 0.3f;
            mesh.Use(i % 2 == 0 ? leaf : leaf.Light(0.12f)).Cloth(7, 2, (along, across) =>
            {
                var width = 0.34f * MathF.Sin(MathF.Min(1, along * 1.1f + 0.08f) * MathF.PI * 0.95f) * (across - 0.5f) * 2;
                var height = 0.42f * MathF.Sin(along * 2.6f) - along * along * 0.85f - MathF.Abs(width) * 0.45f;
                return top + new Vector3(cosine * along * reach - sine * width, height, sine * along * reach + cosine * width);
            });
        }
        mesh.Use(0x7A4B2A).Ball(top + new Vector3(0.14f, -0.12f, -0.12f), 0.14f).Ball(top + new Vector3(-0.12f, -0.12f, -0.14f), 0.14f).Shade();
    };

    private static void Column(MeshBuilder mesh)
    {
        Paint green = 0x4FA25A;
        mesh.Gradient = (0.78f, 1.08f);
        Ribbed(mesh, Vector3.Zero, 0.30f, 1.9f);
        mesh.Use(green).Tube([new Vector3(0.20f, 0.80f, 0), new Vector3(0.52f, 0.82f, 0), new Vector3(0.68f, 0.95f, 0), new Vector3(0.70f, 1.15f, 0)], 0.17f,
            10);
        Ribbed(mesh, new Vector3(0.70f, 1.05f, 0), 0.18f, 0.55f);
        mesh.Use(green).Tube([new Vector3(-0.20f, 0.55f, 0), new Vector3(-0.48f, 0.57f, 0), new Vector3(-0.60f, 0.70f, 0), new Vector3(-0.62f, 0.9f, 0)],
            0.15f, 10);
        Ribbed(mesh, new Vector3(-0.62f, 0.80f, 0), 0.16f, 0.42f);
        mesh.Use(0xFF6FA0).Ball(new Vector3(0, 1.95f, 0), new Vector3(0.15f, 0.10f, 0.15f)).Ball(new Vector3(0.70f, 1.64f, 0), new Vector3(0.10f, 0.07f, 0.10f))
            .Shade();
    }

    private static void Ribbed(MeshBuilder mesh, Vector3 at, float radius, float height)
    {
        mesh.Use(0x4FA25A).Lathe(at, [(radius * 0.9f, 0), (radius, height * 0.3f), (radius * 0.95f, height * 0.8f), (radius * 0.65f, height * 0.96f),
            (0, height * 1.02f)], 14);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            mesh.Use(0x8CCB7A).Box(at + new Vector3(cosine * radius * 0.95f, height * 0.5f, sine * radius * 0.95f), new Vector3(0.05f, height * 0.8f, 0.05f),
                0.02f);
        }
    }

    private static void Barrels(MeshBuilder mesh)
    {
        foreach (var (x, z, radius) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 0.42f), (0.55f, -0.2f, 0.28f), (-0.35f, -0.42f, 0.24f)])
        {
            var at = new Vector3(x, radius * 0.8f, z);
            mesh.Gradient = (0.72f, 1.1f);
            mesh.Use(0x5FA84E).Ball(at, new Vector3(radius, radius * 0.92f, radius), 3);
            for (var i = 0; i < 9; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
                var rib = new Vector3(cosine, 0, sine) * radius;
                mesh.Use(0xC9D873).Tube([at + rib * 0.85f - new Vector3(0, radius * 0.55f, 0), at + rib * 1.02f,
                    at + rib * 0.62f + new Vector3(0, radius * 0.74f, 0)], 0.025f, 4);
            }
            mesh.Use(0xFFB03A).Ball(at + new Vector3(0, radius * 0.92f, 0), new Vector3(0.10f, 0.06f, 0.10f), 1);
        }
        mesh.Shade();
    }

    private static Action<MeshBuilder> Umbrella(int seed, Paint leaf) => mesh =>
    {
        var random = new Random(seed);
        mesh.Use(0x7C5540).Tube([new Vector3(0, -0.05f, 0), new Vector3(0.12f, 0.7f, 0), new Vector3(-0.05f, 1.35f, 0.08f)], 0.17f, 8, 0.7f);
        mesh.Gradient = (0.66f, 1.12f);
        for (var i = 0; i < 5; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 1.27f + random.NextSingle() * 0.3f);
            var at = new Vector3(cosine * 0.85f, 1.95f + random.NextSingle() * 0.35f, sine * 0.85f);
            mesh.Use(0x7C5540).Rod(new Vector3(-0.05f, 1.3f, 0.08f), at, 0.08f, 0.05f, 6);
            mesh.Use(leaf.Mix(0xC6CF6A, i % 2 * 0.2f)).Ball(at, new Vector3(0.75f, 0.26f, 0.72f), 3);
        }
        mesh.Use(leaf.Light(0.08f)).Ball(new Vector3(0, 2.32f, 0), new Vector3(0.9f, 0.28f, 0.85f), 3).Shade();
    };
}
