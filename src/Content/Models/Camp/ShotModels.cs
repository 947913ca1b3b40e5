using static Content.Paints;

namespace Content;

/// <summary>What flies at the foe. All point along +z.</summary>
public static class ShotModels
{
    private static readonly Vector3 flat = new(90, 0, 0);

    public static readonly Model Plasma = Shot("Plasma", static m => m.Use(((Paint)0x7CFFB0).Lit(1)).Ball(Vector3.Zero, 0.17f, 3)
        .Capsule(new(0, 0, -0.42f), new(0, 0, -0.08f), 0.03f, 0.12f, 8));
    public static readonly Model EnemyPlasma = Shot("EnemyPlasma", static m => m.Use(((Paint)0xC58CFF).Lit(1)).Ball(Vector3.Zero, 0.24f, 3)
        .Capsule(new(0, 0, -0.60f), new(0, 0, -0.10f), 0.04f, 0.17f, 8));
    public static readonly Model Rocket = Shot("Rocket", static m => Missile(m, White, Red, 0.085f, 0.62f));
    public static readonly Model EnemyRocket = Shot("EnemyRocket", static m => Missile(m, RedDark, Gold, 0.085f, 0.62f));
    public static readonly Model TowerMissile = Shot("TowerMissile", static m => Missile(m, White, Blue, 0.15f, 0.95f));
    public static readonly Model Shell = Shot("Shell", ShapeShell);
    public static readonly Model BossShell = Shot("BossShell", ShapeBossShell);
    public static readonly Model Grenade = Shot("Grenade", static m => Egg(m, Olive));
    public static readonly Model EnemyGrenade = Shot("EnemyGrenade", static m => Egg(m, RedDark));
    public static readonly Model Molotov = Shot("Molotov", static m => Weapons.Molotov.Build(m));
    public static readonly Model Bomb = Shot("Bomb", ShapeBomb);
    public static readonly Model Boomerang = Shot("Boomerang", static m => Weapons.ThrownBoomerang(m, Wood, Blue));
    public static readonly Model SteelBoomerang = Shot("SteelBoomerang", static m => Weapons.ThrownBoomerang(m, SteelLight, Blue));
    public static readonly Model GoldBoomerang = Shot("GoldBoomerang", static m => Weapons.ThrownBoomerang(m, Gold, White));
    public static readonly Model Harpoon = Shot("Harpoon", static m => m.Use(Steel).Rod(new(0, 0, -0.55f), new(0, 0, 0.40f), 0.04f)
        .Lathe(new(0, 0, 0.36f), [(0.13f, 0), (0, 0.32f)], 4, 0.01f, flat).Use(Copper).Drum(new(0, 0, -0.55f), 0.07f, 0.08f, turn: flat), isThin: true);
    public static readonly Model Arrow = Shot("Arrow", static m => Feathered(m, Blue), isThin: true);
    public static readonly Model EnemyArrow = Shot("EnemyArrow", static m => Feathered(m, Red), isThin: true);

    private static void ShapeShell(MeshBuilder m) => m.Use(Copper)
        .Lathe(new(0, 0, -0.22f), [(0, 0), (0.13f, 0.01f), (0.13f, 0.26f), (0.08f, 0.42f), (0, 0.50f)], 12, 0.02f, flat)
        .Use(Iron).Drum(new(0, 0, -0.14f), 0.138f, 0.06f, sides: 12, turn: flat);

    private static void ShapeBossShell(MeshBuilder m)
    {
        m.Use(RedDark).Lathe(new(0, 0, -0.45f), [(0, 0), (0.22f, 0.02f), (0.28f, 0.30f), (0.24f, 0.68f), (0, 0.98f)], 14, 0.03f, flat)
            .Use(Gold).Drum(new(0, 0, -0.02f), 0.29f, 0.09f, sides: 14, turn: flat);
        Fins(m, Red, 0.24f, -0.42f);
    }

    private static void ShapeBomb(MeshBuilder m)
    {
        m.Use(BlueDark).Lathe(new(0, 0, -0.40f), [(0, 0), (0.16f, 0.02f), (0.26f, 0.28f), (0.26f, 0.52f), (0.16f, 0.74f), (0, 0.82f)], 14, 0.03f, flat)
            .Use(Gold).Drum(new(0, 0, 0.02f), 0.268f, 0.07f, sides: 14, turn: flat);
        Fins(m, Blue, 0.22f, -0.38f);
    }

    private static void Feathered(MeshBuilder m, Paint feathers) => m.Use(Wood).Rod(new(0, 0, -0.5f), new(0, 0, 0.4f), 0.025f, sides: 6)
        .Use(Steel).Lathe(new(0, 0, 0.38f), [(0.07f, 0), (0, 0.18f)], 4, 0.01f, flat)
        .Use(feathers).Box(new(0, 0, -0.42f), new(0.16f, 0.015f, 0.18f), 0.005f).Box(new(0, 0, -0.42f), new(0.015f, 0.16f, 0.18f), 0.005f);

    /// <param name="isThin">a coarser mesh would lose its shaft</param>
    private static Model Shot(string name, Action<MeshBuilder> build, bool isThin = false) => new($"Shots/{name}", build) { IsNeverCoarse = isThin };

    private static void Missile(MeshBuilder m, Paint body, Paint tip, float radius, float length)
    {
        m.Use(body).Rod(new(0, 0, -length / 2), new(0, 0, length * 0.22f), radius, sides: 12)
            .Use(tip).Lathe(new(0, 0, length * 0.2f), [(radius * 1.12f, 0), (radius, length * 0.12f), (0, length * 0.32f)], 12, 0.01f, flat)
            .Use(IronDark).Rod(new(0, 0, -length * 0.56f), new(0, 0, -length * 0.48f), radius * 0.9f, radius * 0.7f, 10);
        Fins(m, tip, radius * 1.5f, -length * 0.46f);
    }

    private static void Fins(MeshBuilder m, Paint paint, float reach, float at)
    {
        for (var i = 0; i < 4; i++)
        {
            using (m.Place(new(0, 0, at), roll: i * 90 + 45))
            {
                m.Use(paint)
                    .Slab(new(0, reach * 0.8f, 0.06f),
                        [new(-0.16f, -0.3f * reach), new(0.20f, -0.3f * reach), new(0, 0.7f * reach), new(-0.14f, 0.7f * reach)], 0.035f, 0.01f, new(0, 90, 0));
            }
        }
    }

    private static void Egg(MeshBuilder m, Paint paint) => m.Use(paint).Ball(Vector3.Zero, new Vector3(0.17f, 0.20f, 0.17f))
        .Use(IronDark).Drum(new(0, 0.16f, 0), 0.075f, 0.09f, sides: 8).Use(Gold).Drum(new(0, -0.025f, 0), 0.177f, 0.055f, sides: 12, bevel: 0.012f);
}
