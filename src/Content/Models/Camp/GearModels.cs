using static Content.Paints;

namespace Content;

/// <summary>What people hang on, hide behind or carry on their backs for a while.</summary>
public static class GearModels
{
    /// <summary>Metres from the feet of whoever hangs on a parachute: of his shoulders, where its lines end, and of the canopy's rim.</summary>
    public const float Shoulders = 1.3f, Rim = 2.86f;

    /// <summary>Metres from the middle of a soldier's canopy to its rim.</summary>
    public const float CanopyRadius = 1.1f;

    private const float CargoRadius = 1.35f;
    private const int Gores = 10;

    /// <summary>Authored over a figure's feet, without its lines.</summary>
    public static readonly Model Parachute = new("Gear/Parachute", static m => Canopy(m, Blue, CanopyRadius));
    public static readonly Model EnemyParachute = new("Gear/EnemyParachute", static m => Canopy(m, Red, CanopyRadius));

    /// <summary>Authored over a figure's shoulders.</summary>
    public static readonly Model ParachuteLines = new("Gear/ParachuteLines", static m => Lines(m, CanopyRadius, 0));

    /// <summary>For chests and vehicles: a wide one with long lines.</summary>
    public static readonly Model CargoParachute = new("Gear/CargoParachute", ShapeCargoParachute);

    private static void ShapeCargoParachute(MeshBuilder m)
    {
        using (m.Place(new(0, -0.9f, 0), scale: 1.5f))
        {
            Lines(m, CargoRadius, Shoulders);
            Canopy(m, Gold, CargoRadius);
        }
    }

    /// <summary>Its straps lie at the origin; it hangs behind.</summary>
    public static readonly Model Jetpack = new("Gear/Jetpack", ShapeJetpack);

    private static void ShapeJetpack(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.5f))
                .Lathe(new(side * 0.19f, -0.26f, -0.36f), [(0, 0), (0.13f, 0.02f), (0.16f, 0.12f), (0.16f, 0.46f), (0.10f, 0.60f), (0, 0.66f)], 14, 0.02f)
                .Use(Gold).Drum(new(side * 0.19f, -0.04f, -0.36f), 0.165f, 0.06f, sides: 14, bevel: 0.01f)
                .Use(IronDark).Drum(new(side * 0.19f, -0.38f, -0.36f), 0.13f, 0.14f, 0.08f, 12)
                .Use(Fire).Ball(new(side * 0.19f, -0.38f, -0.36f), new Vector3(0.09f, 0.03f, 0.09f), 1)
                .Use(White).Box(new(side * 0.40f, -0.02f, -0.36f), new(0.20f, 0.30f, 0.05f), 0.02f, 0.6f, turn: new(0, 0, side * 18));
        }
        m.Use(Iron).Box(new(0, 0, -0.28f), new(0.40f, 0.34f, 0.10f), 0.04f, smooth: 2);
        m.Shade(onGround: false);
    }

    /// <summary>Its bar is where the hands of a gliding figure are.</summary>
    public static readonly Model Glider = new("Gear/Glider", ShapeGlider);

    private static void ShapeGlider(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            m.Use(Red)
                .Cloth(8, 6,
                    (u, v) => new(side * 2.5f * u, 2.45f + 0.28f * MathF.Sin(v * MathF.PI) * (1 - 0.5f * u) - 0.10f * u,
                    1.35f - 1.55f * u - v * (2.0f - 1.25f * u)))
                .Use(White)
                .Cloth(4, 6,
                    (u, v) => new(side * (1.30f + 0.42f * u), 2.47f + 0.28f * MathF.Sin(v * MathF.PI) * (0.74f - 0.08f * u) - 0.05f - 0.017f * u,
                    0.545f - 0.26f * u - v * (1.35f - 0.21f * u)))
                .Use(Iron).Rod(new(0, 2.46f, 1.36f), new(side * 2.5f, 2.36f, -0.20f), 0.035f, sides: 6)
                .Rod(new(0, 2.46f, 0.25f), new(side * 0.42f, 1.32f, 0.30f), 0.025f, sides: 6);
        }
        m.Use(Iron).Rod(new(0, 2.46f, 1.36f), new(0, 2.46f, -0.70f), 0.035f, sides: 6)
            .Rod(new(-0.45f, 1.32f, 0.30f), new(0.45f, 1.32f, 0.30f), 0.03f, sides: 6);
        m.Shade(onGround: false, strength: 0.4f);
    }

    /// <summary>Carried in front by the shield bearer; stands on its own when it drops.</summary>
    public static readonly Model Shield = new("Gear/Shield", ShapeShield);

    private static void ShapeShield(MeshBuilder m)
    {
        m.Use(Steel).Cloth(10, 6, static (u, v) => ShieldAt(u, v, 0))
            .Use(Red.Shiny(0.4f)).Cloth(10, 6, static (u, v) => ShieldAt(0.06f + 0.88f * u, 0.04f + 0.92f * v, 0.035f))
            .Use(Black).Box(new(0, 1.28f, 0.70f), new(0.48f, 0.13f, 0.06f), 0.02f).Use(Gold).Slab(new(0, 0.84f, 0.71f), MeshBuilder.Star(0.22f), 0.06f, 0.015f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.42f, 0.24f), (0.42f, 1.36f), (-0.42f, 0.24f), (-0.42f, 1.36f)])
            m.Use(Gold).Ball(new(x, y, 0.62f), 0.05f, 1);
        m.Use(IronDark).Rod(new(0, 0.62f, 0.58f), new(0, 1.02f, 0.58f), 0.035f);
        m.Shade(strength: 0.5f);
    }

    /// <summary>Armour, a metre long, that hangs at the side of whatever it protects. Its outside looks along +x.</summary>
    public static readonly Model Plate = new("Gear/Plate", ShapePlate);

    private static void ShapePlate(MeshBuilder m)
    {
        m.Use(RedDark.Mix(Red, 0.5f).Shiny(0.4f)).Box(default, new(0.09f, 0.42f, 1), 0.03f, smooth: 2)
            .Use(Gold).Box(new(0.04f, -0.15f, 0), new(0.04f, 0.07f, 0.94f), 0.015f);
        foreach (var along in (ReadOnlySpan<float>)[-0.38f, 0, 0.38f])
            m.Use(Steel).Ball(new(0.05f, 0.10f, along), 0.045f, 1);
        m.Shade(onGround: false, strength: 0.5f);
    }

    /// <summary>For an enemy who has lost his first weapon.</summary>
    public static readonly Model Pistol = new("Gear/Pistol", ShapePistol);

    private static void ShapePistol(MeshBuilder m)
    {
        using (m.Place(Vector3.Zero, scale: Weapon.Size))
            Weapons.Pistol(RedDark).Build(m);
    }

    private static Vector3 ShieldAt(float u, float v, float before)
    {
        var (sine, cosine) = MathF.SinCos((u - 0.5f) * 1.6f);
        return new(sine * 0.72f, 0.08f + 1.44f * v, 0.66f - 0.72f * (1 - cosine) + before);
    }

    private static void Canopy(MeshBuilder m, Paint paint, float radius)
    {
        for (var gore = 0; gore < Gores; gore++)
        {
            var from = gore;
            m.Use(gore % 2 == 0 ? paint : White).Cloth(3, 5, (u, v) =>
            {
                var puffed = 1 + 0.05f * MathF.Sin(u * MathF.PI);
                var (sine, cosine) = MathF.SinCos((from + u) * MathF.Tau / Gores);
                var (out_, up) = MathF.SinCos(v * 1.45f);
                return new(cosine * out_ * radius * puffed, 2.75f + up * 0.63f * radius * puffed, sine * out_ * radius * puffed);
            });
        }
        m.Shade(onGround: false, strength: 0.5f);
    }

    /// <param name="shoulders">the height at which they end</param>
    private static void Lines(MeshBuilder m, float radius, float shoulders)
    {
        for (var gore = 0; gore < Gores; gore++)
        {
            var (z, x) = MathF.SinCos(gore * MathF.Tau / Gores);
            var rim = new Vector3(x * radius, shoulders + Rim - Shoulders, z * radius);
            m.Use(White).Rod(rim, new(x > 0 ? 0.3f : -0.3f, shoulders, 0), 0.012f, sides: 4, bevel: 0.002f);
        }
    }
}
