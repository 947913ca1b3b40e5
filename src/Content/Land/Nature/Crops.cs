namespace Content;

/// <summary>What farmers sow in rows.</summary>
public static class Crops
{
    public static readonly Model
        Wheat = new("Nature/Wheat", Sheaf) { Sway = 7, CastsShadow = false },
        Sunflowers = new("Nature/Sunflowers", Sunflower) { Sway = 3 },
        Lavender = new("Nature/Lavender", Spikes) { Sway = 6, CastsShadow = false },
        Cabbages = new("Nature/Cabbages", Cabbage),
        Pumpkins = new("Nature/Pumpkins", Pumpkin);

    private static void Sheaf(MeshBuilder mesh)
    {
        mesh.Gradient = (0.78f, 1.12f);
        for (var i = 0; i < 7; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(sine, 0, cosine) * (0.06f + i * 0.025f);
            var tip = foot * 1.5f + new Vector3(0, 0.50f + i % 3 * 0.06f, 0);
            mesh.Use(0xD9A83A).Rod(foot, tip, 0.022f, 0.016f, 4, 0).Use(i % 2 == 0 ? 0xF7D873u : 0xEDC04Au)
                .Ball(tip + new Vector3(0, 0.07f, 0), new Vector3(0.055f, 0.13f, 0.055f), 1);
        }
    }

    /// <summary>It looks towards the player, who comes from the sunny side.</summary>
    private static void Sunflower(MeshBuilder mesh)
    {
        mesh.Use(0x5D9A3A).Rod(Vector3.Zero, new Vector3(0, 0.86f, 0), 0.035f, sides: 5)
            .Ball(new Vector3(0.14f, 0.42f, 0), new Vector3(0.16f, 0.03f, 0.10f), 1).Ball(new Vector3(-0.14f, 0.56f, 0.02f), new Vector3(0.15f, 0.03f, 0.10f), 1);
        using (mesh.Place(new Vector3(0, 0.92f, -0.04f), pitch: -52))
        {
            for (var i = 0; i < 10; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
                mesh.Use(i % 2 == 0 ? 0xFFC928u : 0xFFB01Eu).Ball(new Vector3(cosine * 0.19f, 0, sine * 0.19f), new Vector3(0.09f, 0.025f, 0.09f), 1);
            }
            mesh.Use(0x7A4A22).Ball(new Vector3(0, 0.02f, 0), new Vector3(0.15f, 0.06f, 0.15f), 2);
        }
        mesh.Shade();
    }

    private static void Spikes(MeshBuilder mesh)
    {
        mesh.Gradient = (0.75f, 1.12f);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(sine, 0, cosine) * (0.05f + i * 0.022f);
            var tip = foot * 1.9f + new Vector3(0, 0.34f + i % 3 * 0.05f, 0);
            mesh.Use(0x7E9A62).Rod(foot, tip, 0.016f, sides: 4, bevel: 0).Use(i % 2 == 0 ? 0xA07BE0u : 0x8763D2u).Ball(tip, new Vector3(0.05f, 0.12f, 0.05f), 1);
        }
    }

    private static void Cabbage(MeshBuilder mesh)
    {
        mesh.Gradient = (0.70f, 1.12f);
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            mesh.Use(i % 2 == 0 ? 0x7CBB4Au : 0x96CF60u).Ball(new Vector3(cosine * 0.16f, 0.10f, sine * 0.16f), new Vector3(0.15f, 0.11f, 0.15f), 1);
        }
        mesh.Use(0xC6E88A).Ball(new Vector3(0, 0.17f, 0), 0.14f, 2);
        mesh.Shade();
    }

    private static void Pumpkin(MeshBuilder mesh)
    {
        mesh.Gradient = (0.72f, 1.1f);
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            mesh.Use(i % 2 == 0 ? 0xF0812Au : 0xE06B1Cu).Ball(new Vector3(cosine * 0.10f, 0.17f, sine * 0.10f), new Vector3(0.13f, 0.17f, 0.13f), 2);
        }
        mesh.Use(0x6A8A3A).Rod(new Vector3(0, 0.30f, 0), new Vector3(0.03f, 0.42f, 0), 0.03f, 0.02f, 5)
            .Ball(new Vector3(0.28f, 0.05f, 0.10f), new Vector3(0.14f, 0.03f, 0.12f), 1).Ball(new Vector3(-0.22f, 0.05f, -0.16f), new Vector3(0.13f, 0.03f, 0.11f), 1);
        mesh.Shade();
    }
}
