/*
 * Builds the base under a tower and tells the tower's shape which metal matches it. Build picks a
 * wooden platform with sandbags for one star and a stone base for the others, with pillars from
 * three stars on. Both end at a height of 1.26, which the towers rely on when they set their
 * turning parts on top. No method here chooses a bone, so the parts go to the one the caller has
 * set.
 */
using static Content.Paints;

namespace Content;

/// <summary>What towers stand on. Each star adds mass and shine: wood and sandbags, stone, gold, light.</summary>
internal static class Pedestal
{
    /// <summary>The metal of a star's edges and rings.</summary>
    public static Paint Trim(int star) => star > 2 ? Gold : Steel;

    public static void Build(MeshBuilder m, int star)
    {
        if (star == 1)
        {
            Platform(m);
            return;
        }
        Paint trim = Trim(star), stone = star == 4 ? BlueDark.Mix(Blue, 0.35f).Shiny(0.35f) : Concrete;
        m.Use(stone)
            .Lathe(Vector3.Zero, [(0, 0), (1.24f, 0), (1.24f, 0.26f), (1.00f, 0.36f), (0.86f, 1.02f), (1.04f, 1.08f), (1.04f, 1.26f), (0, 1.26f)], 8, 0.05f)
            .Use(trim).Lathe(new(0, 0.10f, 0), [(1.22f, 0), (1.28f, 0.02f), (1.28f, 0.10f), (1.22f, 0.12f)], 8, 0.01f)
            .Lathe(new(0, 1.12f, 0), [(1.02f, 0), (1.085f, 0.02f), (1.085f, 0.10f), (1.02f, 0.12f)], 8, 0.01f);
        // Panels face the four sides at 0, 90, 180 and 270 degrees; pillars take the corners
        // between them, from 45 degrees on. The panels lean back 9 degrees because the wall
        // narrows from 1.00 to 0.86 on its way up.
        for (var i = 0; i < 4; i++)
        {
            using (m.Place(Vector3.Zero, i * 90))
            {
                m.Use(star == 4 ? White : Blue).Box(new(0, 0.66f, 0.88f), new(0.46f, 0.48f, 0.14f), 0.04f, 0.9f, turn: new(-9, 0, 0))
                    .Use(trim).Slab(new(0, 0.68f, 0.94f), MeshBuilder.Star(0.15f), 0.07f, 0.02f, new(-9, 0, 0));
            }
            if (star > 2)
                Pillar(m, i * 90 + 45, star);
        }
    }

    /// <summary>A ring of sandbags.</summary>
    public static void Sandbags(MeshBuilder m, float radius, int count, float from = 0, float to = 360)
    {
        // Half a step is added so that a full ring doesn't put its first and last bag on the same
        // spot: ten bags lie at 18, 54 and so on to 342 degrees. Shades alternate, so an odd count
        // in a full ring brings two alike together. A count of zero draws nothing.
        for (var i = 0; i < count; i++)
        {
            using (m.Place(Vector3.Zero, float.Lerp(from, to, (i + 0.5f) / count)))
                m.Use(i % 2 == 0 ? Sandbag : Sandbag.Dark(0.1f)).Box(new(0, 0.17f, radius), new(0.64f, 0.30f, 0.37f), 0.14f, smooth: 2);
        }
    }

    private static void Platform(MeshBuilder m)
    {
        m.Use(Wood).Drum(new(0, 0.10f, 0), 0.95f, 1.02f, 0.82f, 10, 0.05f)
            .Use(WoodDark).Drum(new(0, 1.08f, 0), 1.00f, 0.18f, sides: 10, bevel: 0.05f).Drum(new(0, 0.42f, 0), 0.94f, 0.10f, 0.92f, 10);
        for (var i = 0; i < 10; i++)
        {
            // The posts lean 7 degrees to follow the drum, which narrows from 0.95 to 0.82 over
            // 1.02. They share their angles with the ten sandbags.
            using (m.Place(Vector3.Zero, i * 36 + 18))
                m.Use(WoodDark.Dark(0.1f)).Box(new(0, 0.60f, 0.885f), new(0.10f, 0.98f, 0.08f), 0.03f, turn: new(-7, 0, 0));
        }
        Sandbags(m, 1.14f, 10);
    }

    private static void Pillar(MeshBuilder m, float yaw, int star)
    {
        using (m.Place(Vector3.Zero, yaw))
        {
            // The closing Use(Gold) paints what comes next in either branch, the bowl or the ball.
            m.Use(star == 4 ? White : BlueDark).Box(new(0, 0.48f, 1.04f), new(0.30f, 0.86f, 0.30f), 0.07f, 0.8f, 2).Use(Gold);
            if (star == 4)
            {
                m.Lathe(new(0, 0.92f, 1.02f), [(0.10f, 0), (0.16f, 0.04f), (0.12f, 0.12f), (0.08f, 0.14f)], 10, 0.01f)
                    .Use(Spark).Lathe(new(0, 1.04f, 1.02f), [(0.09f, 0), (0.16f, 0.15f), (0, 0.44f)], 6, 0.01f);
            }
            else
                m.Ball(new(0, 0.97f, 1.04f), 0.13f);
        }
    }
}
