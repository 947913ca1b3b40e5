/*
 * Defines a bunker that fires a fan of three bullets at short range through a slit. Unlike the
 * other towers here it doesn't stand on the common pedestal: the shape method draws its own walls
 * and roof and takes only the trim colour from Pedestal. Star by star it changes its material,
 * ornaments and number of drawn barrels, while the build method sets the fan to three bullets
 * whatever the star. The gun lies low, at y 0.92, and hinge, muzzle and slit all depend on that
 * height.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>
    /// Ordinary, heavy and golden differ only in how their tracers look. They must stay above
    /// PillBox, whose initialiser reads the last two directly.
    /// </summary>
    public static readonly Template<Bullet>
        PillBoxBullet = new("Shots/PillBoxBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1250 }, Layer.SquadShot, new Tracer { Length = 0.9f, Width = 0.1f, Colour = 0xFF8A20 })),
        HeavyPillBoxBullet = new("Shots/HeavyPillBoxBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1250 }, Layer.SquadShot, new Tracer { Length = 1.1f, Width = 0.13f, Colour = 0xFF5A14, Brightness = 2 })),
        GoldenPillBoxBullet = new("Shots/GoldenPillBoxBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1250 }, Layer.SquadShot,
                new Tracer { Length = 1.4f, Width = 0.14f, Colour = 0xFFE87A, Brightness = 2.2f }));

    /// <summary>Three bullets at a time for whoever comes near.</summary>
    public static readonly TowerKind PillBox = new(TowerUnitType.PillBox)
    {
        Look = new(ShapePillBox) { Hinge = new(0, 0.92f, 0.55f), Muzzle = new(0, 0.92f, 1.68f), Kick = 0.14f },
        FlashAbove = 0.35f,
        Steel = [180, 230, 370],
        Heavy = HeavyPillBoxBullet,
        Golden = (GoldenPillBoxBullet, MuzzleEffects.GoldenPillBox),
        FirstStar = new(Damage: 18, ShotsPerSecond: 1.5f, Health: 700, Radius: 5.5f, HalfAngle: 60),
        Recipe = BuildPillBox,
    };

    private static Node BuildPillBox(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var gun = post.Part(turret.Children[0], Cradle);
        // Firing returns the controller with its common settings, and the fan is set on it before
        // Muzzle takes it.
        var fan = Firing(PillBoxBullet);
        fan.bulletsCount = 3;
        fan.scatterAngle = 24;
        // The same unit class as the machine gun's, but without a gunner or his animator, so a
        // change to MachineGunUnit reaches this tower too and must allow for those being unset.
        return post.Stand(new MachineGunUnit(), turret, post.Muzzle(gun, fan, MuzzleEffects.PillBox), gun);
    }

    /// <summary>A low bunker with a slit; the gun turns inside it.</summary>
    private static void ShapePillBox(MeshBuilder m, int star)
    {
        var trim = Pedestal.Trim(star);
        // Star 1 is sandbag, star 4 dark blue, and stars 2 and 3 fall through to concrete.
        var stone = star == 1 ? Sandbag.Dark(0.05f) : star == 4 ? BlueDark.Mix(Blue, 0.35f).Shiny(0.35f) : Concrete;
        // The wall ends at y 0.70 and the roof begins at 1.10. In that slit of 0.40 the thickest
        // part of the gun, radius 0.155 around 0.92, reaches from 0.765 to 1.075 and so touches
        // neither. The black drum makes the inside look dark.
        m.Use(stone).Lathe(Vector3.Zero, [(0, 0), (1.30f, 0), (1.22f, 0.62f), (1.16f, 0.70f), (0, 0.70f)], 10, 0.06f)
            .Lathe(new(0, 1.10f, 0), [(0, 0), (1.20f, 0), (1.26f, 0.06f), (1.20f, 0.22f), (0.86f, 0.48f), (0.40f, 0.62f), (0, 0.66f)], 20, 0.05f)
            .Use(Black).Drum(new(0, 0.66f, 0), 1.02f, 0.50f, sides: 14);
        // The pillars stand at 72, 126, 180, 234 and 288 degrees, so the slit stays open at the
        // front, around 0, where the gun looks out.
        for (var i = 0; i < 5; i++)
        {
            using (m.Place(Vector3.Zero, 72 + i * 54))
                m.Use(stone.Dark(0.08f)).Box(new(0, 0.88f, 1.02f), new(0.72f, 0.52f, 0.26f), 0.06f);
        }
        if (star == 1)
            Pedestal.Sandbags(m, 1.34f, 8, 40, 320);
        else
        {
            m.Use(trim).Lathe(new(0, 1.10f, 0), [(1.18f, 0), (1.29f, 0.02f), (1.29f, 0.11f), (1.18f, 0.13f)], 20, 0.01f)
                .Lathe(new(0, 0.06f, 0), [(1.28f, 0), (1.34f, 0.02f), (1.34f, 0.12f), (1.26f, 0.14f)], 10, 0.01f);
        }
        m.Use(star == 1 ? WoodDark : star == 4 ? White : Blue.Shiny(0.4f))
            .Lathe(new(0, 1.56f, 0), [(0.62f, 0), (0.62f, 0.10f), (0.34f, 0.22f), (0, 0.26f)], 20, 0.04f)
            .Use(star > 2 ? Gold : White).Slab(new(0, 1.85f, 0), MeshBuilder.Star(0.26f), 0.07f, 0.02f, new(-90, 0, 0));
        // Six spikes at 30, 90 and on to 330 degrees: the half step keeps them off the line
        // straight ahead.
        if (star > 2)
            for (var i = 0; i < 6; i++)
                using (m.Place(Vector3.Zero, i * 60 + 30))
                    m.Use(star == 4 ? Spark : Gold).Lathe(new(0, 1.34f, 1.00f), [(0.13f, 0), (0.10f, 0.11f), (0, 0.34f)], 8, 0.01f, new(40, 0, 0));
        m.On(Slide);
        // From star 3 on there are two barrels; at 0.17 to each side, tips of radius 0.155 leave a
        // gap of 0.03. The cast gives the conditional a type, which two bare collection
        // expressions would lack.
        foreach (var x in star < 3 ? (ReadOnlySpan<float>)[0] : [-0.17f, 0.17f])
        {
            m.Use(Iron).Rod(new(x, 0.92f, 0.30f), new(x, 0.92f, 1.48f), 0.11f, sides: 12)
                .Use(IronDark).Rod(new(x, 0.92f, 1.36f), new(x, 0.92f, 1.66f), 0.155f, sides: 12, bevel: 0.04f)
                .Use(trim).Rod(new(x, 0.92f, 1.20f), new(x, 0.92f, 1.29f), 0.135f, sides: 12);
        }
    }
}
