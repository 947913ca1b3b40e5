using System.Runtime.InteropServices;

namespace Content;

/// <summary>What people sow. Each model fills about a metre of a row, and soldiers walk through it.</summary>
public static class Crops
{
    public static readonly Model
        RedTulips = new("Nature/RedTulips", Tulips(0xF2382E)) { Sway = 4, CastsShadow = false },
        YellowTulips = new("Nature/YellowTulips", Tulips(0xFFCF2E)) { Sway = 4, CastsShadow = false },
        PinkTulips = new("Nature/PinkTulips", Tulips(0xFF6FA8)) { Sway = 4, CastsShadow = false },
        WhiteTulips = new("Nature/WhiteTulips", Tulips(0xFFF8EE)) { Sway = 4, CastsShadow = false },
        Wheat = new("Nature/Wheat", Ears) { Sway = 3, CastsShadow = false },
        Lavender = new("Nature/Lavender", Cushions(0x7FA56A, 0x9A6CF0)) { Sway = 2 },
        Cabbages = new("Nature/Cabbages", Heads) { CastsShadow = false },
        Pumpkins = new("Nature/Pumpkins", Gourds),
        Sunflowers = new("Nature/Sunflowers", Faces) { Sway = 3, MostCoarseness = 0.016f }, // else it loses its petals
        Sheaves = new("Nature/Sheaves", Bound);

    private static void Faces(MeshBuilder mesh)
    {
        Sunflower(mesh, -0.26f);
        Sunflower(mesh, 0.26f);
        mesh.Shade();
    }

    private static Action<MeshBuilder> Tulips(Paint petals) => mesh =>
    {
        mesh.Gradient = (1, 1);
        for (var i = 0; i < 7; i++)
        {
            var head = new Vector3(i % 2 * 0.2f - 0.1f, 0.34f + i % 3 * 0.04f, -0.45f + i * 0.15f);
            mesh.Use(0x4E9A3C).Box(new Vector3(head.X, 0.12f, head.Z), new Vector3(0.14f, 0.24f, 0.05f), 0.01f, 0.4f, turn: new Vector3(0, i * 70, 0))
                .Use(petals.Mix(petals.Light(0.35f), i % 3 * 0.3f))
                .Lathe(head - new Vector3(0, 0.08f, 0), [(0.05f, 0), (0.095f, 0.07f), (0.07f, 0.17f), (0, 0.13f)], 6, 0.01f);
        }
        LightAsGround(mesh);
    };

    private static void Ears(MeshBuilder mesh)
    {
        var random = new Random(5);
        mesh.Gradient = (0.8f, 1.14f);
        mesh.Use(0xE2B44A).Box(new Vector3(0, 0.04f, 0), new Vector3(0.7f, 0.06f, 0.94f), 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.24f, 0, 0.24f]) // from afar, nothing else is left of the rows
            mesh.Use(0xE8B848).Ball(new Vector3(x, 0.14f, 0), new Vector3(0.13f, 0.3f, 0.5f));
        for (var i = 0; i < 28; i++)
        {
            var foot = new Vector3((i % 4 - 1.5f) * 0.17f + random.NextSingle() * 0.1f, 0, (i / 4 - 3) * 0.135f + random.NextSingle() * 0.09f);
            var height = 0.52f + random.NextSingle() * 0.16f;
            var lean = random.NextSingle() * 360;
            mesh.Use(i % 3 == 0 ? 0xF7D560u : i % 3 == 1 ? 0xECBE45u : 0xE0A93Au)
                .Box(foot + new Vector3(0, height * 0.4f, 0), new Vector3(0.035f, height * 0.8f, 0.035f), 0, turn: new Vector3(0, lean, 0))
                .Box(foot + new Vector3(0, height * 0.92f, 0), new Vector3(0.085f, 0.24f, 0.085f), 0.02f, 0.6f, turn: new Vector3(8, lean, 6));
        }
        LightAsGround(mesh);
    }

    private static Action<MeshBuilder> Cushions(Paint leaf, Paint bloom) => mesh =>
    {
        mesh.Gradient = (0.8f, 1.14f);
        foreach (var z in (ReadOnlySpan<float>)[-0.26f, 0.26f])
        {
            mesh.Use(leaf).Ball(new Vector3(0, 0.1f, z), new Vector3(0.28f, 0.17f, 0.24f))
                .Use(bloom).Ball(new Vector3(0, 0.26f, z), new Vector3(0.25f, 0.09f, 0.22f));
            for (var i = 0; i < 11; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * 2.4f);
                var foot = new Vector3(sine, 0, cosine) * (0.05f + i * 0.02f);
                mesh.Use(i % 2 == 0 ? bloom : bloom.Light(0.18f))
                    .Rod(new Vector3(0, 0.2f, z) + foot, new Vector3(0, 0.52f - i * 0.012f, z) + foot * 1.7f, 0.08f, 0.035f, 5, 0);
            }
        }
        LightAsGround(mesh);
    };

    private static void Heads(MeshBuilder mesh)
    {
        mesh.Gradient = (0.7f, 1.12f);
        foreach (var z in (ReadOnlySpan<float>)[-0.27f, 0.27f])
        {
            for (var leaf = 0; leaf < 6; leaf++)
            {
                var (sine, cosine) = MathF.SinCos(leaf * MathF.Tau / 6 + z);
                mesh.Use(leaf % 2 == 0 ? 0x5FA860u : 0x74BC6Eu).Ball(new Vector3(sine * 0.15f, 0.09f, z + cosine * 0.15f), new Vector3(0.14f, 0.08f, 0.14f), 1);
            }
            mesh.Use(0xB6E08A).Ball(new Vector3(0, 0.16f, z), new Vector3(0.16f, 0.14f, 0.16f));
        }
        mesh.Shade();
    }

    private static void Gourds(MeshBuilder mesh)
    {
        mesh.Gradient = (0.66f, 1.1f);
        mesh.Use(0x5C9A3E).Tube([new Vector3(-0.1f, 0.04f, -0.5f), new Vector3(0.12f, 0.07f, -0.1f), new Vector3(-0.08f, 0.05f, 0.5f)], 0.035f, 5);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(0.2f, -0.22f, 0.27f), (-0.22f, 0.2f, 0.21f)])
        {
            for (var rib = 0; rib < 6; rib++)
            {
                var (sine, cosine) = MathF.SinCos(rib * MathF.Tau / 6);
                mesh.Use(rib % 2 == 0 ? 0xF58A24u : 0xE87418u)
                    .Ball(new Vector3(x + sine * size * 0.45f, size * 0.72f, z + cosine * size * 0.45f), new Vector3(size * 0.6f, size * 0.76f, size * 0.6f),
                        1);
            }
            mesh.Use(0x5C7A34).Rod(new Vector3(x, size * 1.2f, z), new Vector3(x + 0.05f, size * 1.2f + 0.14f, z), 0.045f, 0.03f, 5);
        }
        for (var i = 0; i < 5; i++)
            mesh.Use(0x6FAE48).Ball(new Vector3(MathF.Sin(i * 2.2f) * 0.32f, 0.12f, -0.45f + i * 0.22f), new Vector3(0.17f, 0.04f, 0.15f), 1);
        mesh.Shade();
    }

    private static void Bound(MeshBuilder mesh)
    {
        mesh.Gradient = (0.74f, 1.12f);
        for (var i = 0; i < 5; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 5);
            var turn = new Vector3(-cosine * 14, 0, sine * 14);
            mesh.Use(i % 2 == 0 ? 0xEFC24Au : 0xDDA93Cu)
                .Lathe(new Vector3(sine * 0.3f, 0, cosine * 0.3f), [(0.2f, 0), (0.11f, 0.48f), (0.24f, 0.86f), (0, 0.92f)], 8, 0.03f, turn);
        }
        mesh.Use(0xA8683A).Lathe(new Vector3(0, 0.44f, 0), [(0.3f, 0), (0.32f, 0.04f), (0.3f, 0.09f)], 12, 0.01f).Shade();
    }

    /// <summary>Or half of the stalks would be black.</summary>
    private static void LightAsGround(MeshBuilder mesh)
    {
        foreach (ref var corner in CollectionsMarshal.AsSpan(mesh.Corners))
        {
            corner.Normal = Vector3.Normalize(corner.Normal * 0.45f + Vector3.UnitY);
            corner.Light = 0.58f + 0.42f * Math.Clamp(corner.Position.Y / 0.4f, 0, 1);
        }
    }

    /// <summary>It looks towards the player, who comes from the sunny side.</summary>
    private static void Sunflower(MeshBuilder mesh, float along)
    {
        using var place = mesh.Place(new Vector3(0, 0, along));
        mesh.Use(0x5D9A3A).Rod(Vector3.Zero, new Vector3(0, 0.86f, 0), 0.035f, sides: 5)
            .Ball(new Vector3(0.14f, 0.42f, 0), new Vector3(0.16f, 0.03f, 0.10f), 1)
            .Ball(new Vector3(-0.14f, 0.56f, 0.02f), new Vector3(0.15f, 0.03f, 0.10f), 1);
        using (mesh.Place(new Vector3(0, 0.92f, -0.04f), pitch: -52))
        {
            for (var i = 0; i < 10; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
                mesh.Use(i % 2 == 0 ? 0xFFC928u : 0xFFB01Eu).Ball(new Vector3(cosine * 0.19f, 0, sine * 0.19f), new Vector3(0.09f, 0.025f, 0.09f), 1);
            }
            mesh.Use(0x7A4A22).Ball(new Vector3(0, 0.02f, 0), new Vector3(0.15f, 0.06f, 0.15f), 2);
        }
    }
}
