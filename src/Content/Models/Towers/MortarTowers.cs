/*
 * Shapes the grenade launcher, the howitzer and the missile rack, each for a given number of
 * stars, by writing parts into a MeshBuilder. Each method lays the pedestal on the bone its caller
 * chose, then goes on to Top for what turns and Slide for what recoils; two of them return to Foot
 * for the ammunition beside the gun. Bone and paint hold until the next On or Use, so the order of
 * calls decides what moves with what. Points are measured from the tower's foot, on the upper
 * bones too.
 */
using static Content.Paints;
using static Content.TowerFigures;

namespace Content;

/// <summary>Towers that fire in an arc.</summary>
internal static class MortarTowers
{
    /// <summary>
    /// TowerFigures hinges the bones Gun and Slide here, and Top at the same height on the axis.
    /// Two methods also build their barrels around these points, so a change moves barrel and hinge
    /// together, but not the muzzle, which TowerFigures holds as numbers of its own.
    /// </summary>
    public static readonly Vector3 GrenadeLauncherAt = new(0, 1.66f, 0), HowitzerAt = new(0, 1.70f, 0), MissileAt = new(0, 1.95f, -0.05f);

    /// <summary>Where the missiles of the rack lie, from the launcher's hinge.</summary>
    public static readonly Vector3[] Missiles = [new(-0.24f, 0.16f, 0.15f), new(0.24f, 0.16f, 0.15f), new(-0.24f, -0.22f, 0.15f), new(0.24f, -0.22f, 0.15f)];

    /// <summary>As many tubes as stars.</summary>
    public static void GrenadeLauncher(MeshBuilder m, int star)
    {
        // Must come before On(Top): the pedestal picks no bone itself and would otherwise turn
        // with the gun. It ends at a height of 1.26, so the drum that starts at 1.25 leaves no
        // gap.
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.58f, 0.18f, sides: 18);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.60f, 1.62f, 0), new(0.18f, 0.66f, 0.62f), 0.08f, 0.7f, 2)
                .Use(trim).Drum(new(side * 0.68f, 1.66f, 0), 0.15f, 0.06f, sides: 12, turn: new(0, 0, -side * 90));
        }
        // X goes to the side, Y fore and aft before the tilt. A star other than 1 to 3 gets four
        // tubes.
        ReadOnlySpan<Vector2> tubes = star switch
        {
            1 => [Vector2.Zero],
            2 => [new(-0.24f, 0), new(0.24f, 0)],
            3 => [new(-0.25f, -0.15f), new(0.25f, -0.15f), new(0, 0.26f)],
            _ => [new(-0.24f, -0.24f), new(0.24f, -0.24f), new(-0.24f, 0.24f), new(0.24f, 0.24f)],
        };
        // More tubes must be thinner. At 0.68 a body of radius 0.31 is 0.42 wide and stands free
        // in a spacing of 0.48, while the collars, 0.50 wide, just merge.
        var wide = star == 1 ? 1.25f : star == 2 ? 0.74f : 0.68f;
        // The mouth rises ahead, where the grenades go.
        foreach (var at in tubes)
        {
            // A tube is built upright and tipped 36 degrees forward about the hinge. With one star
            // its mouth lies at -0.10 + 1.25 * (1.02 - 0.36) = 0.725 along that tilt, just short
            // of the muzzle in TowerFigures, about 0.745 from the hinge.
            using (m.On(Slide).Place(GrenadeLauncherAt, pitch: 36))
            {
                using (m.Place(new(at.X, -0.10f, at.Y), scale: wide))
                {
                    m.Use(Iron)
                        .Lathe(new(0, -0.36f, 0),
                            [(0, 0), (0.22f, 0.02f), (0.31f, 0.16f), (0.30f, 0.80f), (0.37f, 0.84f), (0.37f, 1.02f), (0.25f, 1.02f), (0.23f, 0.65f),
                            (0, 0.62f)], 18, 0.03f)
                        .Use(trim).Lathe(new(0, 0.10f, 0), [(0.30f, 0), (0.335f, 0.02f), (0.335f, 0.12f), (0.30f, 0.14f)], 18, 0.01f);
                }
            }
        }
        m.On(Foot);
        for (var i = 0; i < 4; i++)
        {
            // Three grenades lie in a row at Z -0.78, -0.54 and -0.30. The fourth has i % 3 == 0,
            // so it starts from the first one's place and moves 0.24 forward and 0.18 up, onto the
            // middle one.
            m.Use(Olive).Ball(new(-0.52f + i % 3 * 0.02f, 1.37f + (i == 3 ? 0.18f : 0), -0.78f + i % 3 * 0.24f - (i == 3 ? -0.24f : 0)), 0.13f)
                .Use(Gold)
                .Drum(new(-0.52f + i % 3 * 0.02f, 1.48f + (i == 3 ? 0.18f : 0), -0.78f + i % 3 * 0.24f - (i == 3 ? -0.24f : 0)), 0.04f, 0.05f, sides: 6);
        }
    }

    /// <summary>A long heavy barrel between two wheels.</summary>
    public static void Howitzer(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.62f, 0.16f, sides: 18)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 1.52f, -0.30f), new(0.66f, 0.30f, 1.04f), 0.09f, smooth: 2);
        foreach (var side in Both.Sides)
        {
            Wheels.Tyre(m, new(side * 0.66f, 1.68f, 0.05f), 0.42f, 0.18f, trim);
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.38f, 1.72f, 0.06f), new(0.13f, 0.52f, 0.52f), 0.06f, 0.7f, 2)
                .Box(new(side * 0.52f, 2.02f, 0.62f), new(0.66f, 0.62f, 0.10f), 0.05f, smooth: 2, turn: new(-16, side * 12, 0));
        }
        // The barrel is built along Z and raised 24 degrees. Its end at 2.25 lies just behind the
        // muzzle in TowerFigures, (0, 2.62, 2.07), which is about 2.265 from the hinge along that
        // line. The flat black ball at 2.255 passes for the bore.
        using (m.On(Slide).Place(HowitzerAt, pitch: -24))
        {
            m.Use(Iron).Rod(new(0, 0, -0.55f), new(0, 0, 0.40f), 0.27f, 0.23f, 16, 0.05f).Rod(new(0, 0, 0.30f), new(0, 0, 1.95f), 0.18f, 0.155f, 16)
                .Use(IronDark).Rod(new(0, 0, 1.80f), new(0, 0, 2.25f), 0.245f, sides: 16, bevel: 0.06f)
                .Use(Black).Ball(new(0, 0, 2.255f), new Vector3(0.16f, 0.16f, 0.02f), 1)
                .Use(trim).Rod(new(0, 0, 0.55f), new(0, 0, 0.68f), 0.215f, sides: 16).Rod(new(0, 0, 1.35f), new(0, 0, 1.46f), 0.20f, sides: 16);
            // The strip runs from 0.725 to 1.275, between the two trim rings.
            if (star == 4)
                m.Use(Fire).Box(new(0, 0.20f, 1.00f), new(0.08f, 0.05f, 0.55f), 0.02f);
        }
        // Back to Foot, so that the shells stay put when the gun turns or recoils.
        m.On(Foot);
        for (var i = 0; i < 3; i++)
            m.Use(Copper).Lathe(new(0.78f, 1.26f, -0.42f + i * 0.22f), [(0, 0), (0.085f, 0.01f), (0.085f, 0.26f), (0.05f, 0.36f), (0, 0.42f)], 10, 0.01f);
    }

    /// <summary>A rack for four missiles, which are pictures of their own: each that is thrown leaves its cell empty.</summary>
    public static void Missile(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.60f, 0.18f, sides: 18).Use(Iron).Drum(new(0, 1.38f, 0), 0.26f, 0.30f, 0.20f, 14);
        foreach (var side in Both.Sides)
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.62f, 1.80f, -0.05f), new(0.14f, 0.72f, 0.50f), 0.06f, 0.7f, 2);
        // An open-fronted box with a shelf and a wall crossing at its middle and a plate behind.
        // The four cells must stay around the points in Missiles: MissileAt plus the first of them
        // is (-0.24, 2.11, 0.10), inside the upper cell on that side.
        m.On(Slide)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 2.34f, -0.05f), new(1.06f, 0.10f, 1.16f), 0.05f, smooth: 2)
            .Box(new(0, 1.54f, -0.05f), new(1.06f, 0.10f, 1.16f), 0.05f, smooth: 2)
            .Use(BlueDark).Box(new(0, 1.94f, -0.05f), new(1.04f, 0.07f, 1.12f), 0.03f).Box(new(0, 1.94f, -0.05f), new(0.07f, 0.82f, 1.12f), 0.03f)
            .Box(new(0, 1.94f, -0.58f), new(1.00f, 0.80f, 0.07f), 0.03f);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.50f, 1.94f, -0.05f), new(0.09f, 0.86f, 1.16f), 0.04f, smooth: 2)
                .Use(trim).Box(new(side * 0.50f, 2.34f, 0.50f), new(0.14f, 0.15f, 0.12f), 0.04f)
                .Box(new(side * 0.50f, 1.55f, 0.50f), new(0.14f, 0.15f, 0.12f), 0.04f);
        }
        m.Use(star > 2 ? Gold : White).Slab(new(0, 2.41f, -0.05f), MeshBuilder.Star(0.30f), 0.07f, 0.02f, new(-90, 0, 0));
        if (star == 4)
            m.Use(Spark).Box(new(0, 2.41f, 0.46f), new(0.70f, 0.05f, 0.06f), 0.02f);
    }
}
