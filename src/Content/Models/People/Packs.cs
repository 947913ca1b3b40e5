/*
 * Makes gear for the trunk as closures: a factory takes paints and sizes and returns a Worn, and
 * no mesh is built until that delegate is called with a MeshBuilder. The builder keeps the chosen
 * bone and paint from call to call, so each delegate picks its own bone first and may leave
 * another one selected. Coordinates are those of the whole body, with +Y up, +Z towards the chest,
 * -Z towards the back and +X to the right. Two of the pieces share Belt, which draws on the bone
 * that its caller chose.
 */
using static Content.Human;
using static Content.Paints;

namespace Content;

/// <summary>What hangs on a back, and on a chest. It is the second thing that one sees from above.</summary>
internal static class Packs
{
    private static readonly Vector3 flat = new(90, 0, 0);

    /// <summary>
    /// The centre moves back by half the depth, so the front face stays at z = -0.22 against the
    /// back however deep the sack is. With a size of (0.42, 0.36, 0.20) the sack is centred at z =
    /// -0.32, the pocket at -0.44, and the roll lies at y = 1.05 and sticks out 0.021 past both
    /// sides.
    /// </summary>
    public static Worn Rucksack(Paint cloth, Vector3 size) => m => m.On(Torso).Use(cloth).Box(new Vector3(0, 0.84f, -0.22f - size.Z / 2), size, 0.07f, 0.92f, 2)
        .Use(cloth.Dark()).Box(new Vector3(0, 0.80f, -0.24f - size.Z), size * new Vector3(0.6f, 0.45f, 0.3f), 0.03f)
        .Use(cloth.Light())
        .Rod(new Vector3(-size.X * 0.55f, 0.87f + size.Y / 2, -0.20f - size.Z / 2), new Vector3(size.X * 0.55f, 0.87f + size.Y / 2, -0.20f - size.Z / 2),
            0.08f);

    /// <summary>Spare rockets, tips up.</summary>
    public static Worn Rockets(Paint body, Paint tip) => m =>
    {
        m.On(Torso).Use(Leather).Box(new Vector3(0, 0.78f, -0.32f), new Vector3(0.46f, 0.34f, 0.22f), 0.06f, smooth: 2);
        foreach (var x in (ReadOnlySpan<float>)[-0.15f, 0, 0.15f])
        {
            // The factor 1.1 fans the outer rockets out: x = 0.15 at the foot becomes 0.165 at the
            // top. The tip starts at 1.10, 0.02 below the end of the body at 1.12, so that no gap
            // shows between them.
            m.Use(body).Rod(new Vector3(x, 0.78f, -0.32f), new Vector3(x * 1.1f, 1.12f, -0.36f), 0.065f)
                .Use(tip).Lathe(new Vector3(x * 1.1f, 1.10f, -0.36f), [(0.085f, 0), (0.07f, 0.09f), (0, 0.20f)], 10);
        }
    };

    /// <summary>A basket full of grenades.</summary>
    public static Worn Basket(Paint grenade) => m =>
    {
        // The profile runs up the outside, over the rim and down the inside to a floor 0.28 above
        // the base, at y = 0.90. The grenades, centred at y = 1.0, rest on that floor, so the two
        // heights must change together.
        m.On(Torso).Use(Wood).Lathe(new Vector3(0, 0.62f, -0.40f), [(0, 0), (0.19f, 0), (0.25f, 0.38f), (0.21f, 0.38f), (0.18f, 0.28f), (0, 0.28f)], 12, 0.02f)
            .Use(WoodDark).Drum(new Vector3(0, 0.74f, -0.40f), 0.225f, 0.05f, 0.232f, 12, 0.01f);
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns, offset by 0.5 radians so that the four do not line up with the axes.
            // For i = 0 the grenade is at x = 0.053, z = -0.303.
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 4 + 0.5f);
            m.Use(grenade).Ball(new Vector3(sine * 0.11f, 1.0f, -0.40f + cosine * 0.11f), 0.105f)
                .Use(Gold).Drum(new Vector3(sine * 0.11f, 1.08f, -0.40f + cosine * 0.11f), 0.035f, 0.05f, sides: 6, bevel: 0.01f);
        }
    };

    /// <summary>A lying drum of cartridges, with a belt of them to the gun.</summary>
    public static Worn AmmunitionDrum(Paint paint) => m =>
    {
        // The gold bands have a radius of 0.218 against the drum's 0.21. Those 0.008 keep them
        // visible on its surface.
        m.On(Torso).Use(paint.Shiny(0.4f)).Rod(new Vector3(-0.26f, 0.84f, -0.38f), new Vector3(0.26f, 0.84f, -0.38f), 0.21f, sides: 16, bevel: 0.04f)
            .Use(Gold).Rod(new Vector3(-0.10f, 0.84f, -0.38f), new Vector3(-0.02f, 0.84f, -0.38f), 0.218f, sides: 16, bevel: 0.01f)
            .Rod(new Vector3(0.08f, 0.84f, -0.38f), new Vector3(0.16f, 0.84f, -0.38f), 0.218f, sides: 16, bevel: 0.01f);
        // Belt chooses no bone itself and relies on the Torso set above. The path leaves the right
        // end of the drum and comes round the right side to the front.
        Belt(m, [new(0.28f, 0.78f, -0.34f), new(0.42f, 0.60f, -0.18f), new(0.42f, 0.50f, 0.04f), new(0.36f, 0.60f, 0.20f)]);
    };

    /// <summary>A glowing cell between two coils.</summary>
    public static Worn Cell(Paint case_, Paint glow) => m =>
    {
        m.On(Torso).Use(case_.Shiny(0.4f)).Box(new Vector3(0, 0.80f, -0.30f), new Vector3(0.48f, 0.46f, 0.18f), 0.06f, smooth: 2)
            .Use(glow).Lathe(new Vector3(0, 0.66f, -0.44f), [(0, 0), (0.10f, 0.02f), (0.10f, 0.38f), (0, 0.42f)], 12)
            .Use(Steel).Drum(new Vector3(0, 0.62f, -0.44f), 0.13f, 0.09f, sides: 12).Drum(new Vector3(0, 1.01f, -0.44f), 0.13f, 0.09f, sides: 12);
        foreach (var side in Both.Sides)
        {
            m.Use(Iron).Drum(new Vector3(side * 0.19f, 0.64f, -0.40f), 0.075f, 0.42f, sides: 10)
                .Use(Gold).Drum(new Vector3(side * 0.19f, 1.04f, -0.40f), 0.05f, 0.05f, sides: 8);
        }
    };

    /// <summary>
    /// The cross is drawn twice, on the back face and on the lid, so that it can also be seen from
    /// above. Its bars are sunk partly into the case: the back face is at z = -0.46 and the bars
    /// reach -0.48.
    /// </summary>
    public static Worn Box(Paint paint, Paint cross) => m => m.On(Torso)
        .Use(paint).Box(new Vector3(0, 0.84f, -0.34f), new Vector3(0.48f, 0.42f, 0.24f), 0.07f, 0.95f, 2)
        .Use(cross).Box(new Vector3(0, 0.86f, -0.455f), new Vector3(0.26f, 0.09f, 0.05f), 0.02f)
        .Box(new Vector3(0, 0.86f, -0.455f), new Vector3(0.09f, 0.26f, 0.05f), 0.02f)
        .Box(new Vector3(0, 1.045f, -0.34f), new Vector3(0.24f, 0.04f, 0.08f), 0.015f)
        .Box(new Vector3(0, 1.045f, -0.34f), new Vector3(0.08f, 0.04f, 0.24f), 0.015f);

    public static Worn Boomerang(Paint wood, Paint stripe) => m =>
    {
        // The placement holds only inside the using block. If it were not disposed, the tilt and
        // the scale would also apply to whatever is drawn next.
        using (m.On(Torso).Place(new Vector3(0, 0.80f, -0.27f), pitch: -80, scale: 1.15f))
            Weapons.ThrownBoomerang(m, wood, stripe);
    };

    /// <summary>A cape of leaves.</summary>
    public static Worn Leaves(Paint cloth) => m =>
    {
        m.On(Torso).Use(cloth.Dark(0.1f)).Box(new Vector3(0, 0.80f, -0.20f), new Vector3(0.58f, 0.56f, 0.16f), 0.07f, 0.85f, 2);
        for (var i = 0; i < 9; i++)
        {
            // Three rows of three, with the middle row shifted by 0.05 so that the leaves overlap
            // like tiles. Integer division gives the row: i = 4 is row 1, column 0, hence x = 0.05
            // and y = 0.81.
            var x = (i % 3 - 1) * 0.19f + (i / 3 % 2) * 0.05f;
            m.Use(i % 2 == 0 ? 0x2E7F55u : 0x6BB655u)
                .Ball(new Vector3(x, 0.98f - i / 3 * 0.17f, -0.29f), new Vector3(0.11f, 0.12f, 0.035f), 1, new Vector3(22, 0, i * 31));
        }
    };

    /// <summary>A cloak that hangs from the shoulders.</summary>
    public static Worn Cape(Paint cloth) => m => m.On(Torso)
        .Use(cloth).Cloth(8, 5, (u, v) => new Vector3((u - 0.5f) * (0.56f + 0.22f * v), 1.02f - 0.58f * v, -0.17f - 0.13f * v - 0.03f * MathF.Sin(u * 16) * v))
        .Use(cloth.Dark()).Rod(new Vector3(-0.27f, 1.02f, -0.14f), new Vector3(0.27f, 1.02f, -0.14f), 0.07f);

    /// <summary>Mines, stacked like plates.</summary>
    public static Worn Mines(Paint metal, Paint light) => m =>
    {
        m.On(Torso).Use(Leather).Box(new Vector3(0, 0.80f, -0.24f), new Vector3(0.40f, 0.40f, 0.10f), 0.04f);
        for (var i = 0; i < 3; i++)
        {
            // The turn lays the axis along -Z, so the mines stack away from the back. They are
            // 0.09 thick but only 0.085 apart, which lets them sink slightly into one another.
            m.Use(i % 2 == 0 ? metal : metal.Light(0.15f))
                .Drum(new Vector3(0, 0.82f + 0.03f * i, -0.28f - i * 0.085f), 0.24f, 0.09f, 0.20f, 14, turn: new Vector3(-90, 0, 0));
        }
        // Sits on the outer face of the last mine: -0.28 - 2 * 0.085 - 0.09 = -0.54, at that
        // mine's height of 0.88. Another number of mines needs another position here.
        m.Use(light).Ball(new Vector3(0, 0.88f, -0.54f), new Vector3(0.08f, 0.08f, 0.05f));
    };

    /// <summary>Two upright bottles with a hose.</summary>
    public static Worn Tanks(Paint paint) => m =>
    {
        foreach (var side in Both.Sides)
        {
            m.On(Torso)
                .Use(paint.Shiny(0.5f))
                .Lathe(new Vector3(side * 0.15f, 0.56f, -0.36f), [(0, 0), (0.11f, 0.02f), (0.145f, 0.09f), (0.145f, 0.44f), (0.11f, 0.52f), (0, 0.55f)], 12,
                    0.03f).Use(Steel).Drum(new Vector3(side * 0.15f, 1.09f, -0.36f), 0.045f, 0.08f, sides: 8)
                .Use(White).Drum(new Vector3(side * 0.15f, 0.80f, -0.36f), 0.150f, 0.07f, sides: 12, bevel: 0.01f);
        }
        // The hose starts at the valve of the right bottle only and runs round that side to the
        // front.
        m.Use(IronDark).Tube([new(0.15f, 1.14f, -0.36f), new(0.34f, 1.16f, -0.26f), new(0.46f, 0.88f, -0.06f), new(0.40f, 0.66f, 0.12f)], 0.035f, 6);
    };

    /// <summary>Armour on the chest and the shoulders.</summary>
    public static Worn Plate(Paint steel, Paint badge) => m =>
    {
        m.On(Torso).Use(steel).Box(new Vector3(0, 0.79f, 0.02f), new Vector3(0.66f, 0.46f, 0.50f), 0.13f, 1.08f, 2)
            .Use(badge).Slab(new Vector3(0, 0.80f, 0.285f), MeshBuilder.Star(0.13f), 0.05f, 0.015f);
        // The shoulder pieces hang on the upper arms, so they swing with them while the
        // breastplate stays with the torso.
        foreach (var side in Both.Sides)
            m.On(side > 0 ? UpperArmR : UpperArmL).Use(badge).Ball(new Vector3(side * 0.37f, 0.93f, 0), new Vector3(0.18f, 0.14f, 0.19f));
    };

    /// <summary>A broad cloth round the waist, its ends loose.</summary>
    public static Worn Sash(Paint cloth) => m => m.On(Torso)
        .Use(cloth).Lathe(new Vector3(0, 0.53f, 0), [(0.26f, 0), (0.30f, 0.02f), (0.30f, 0.12f), (0.26f, 0.14f)], 14, 0.02f)
        .On(Hips).Box(new Vector3(0.16f, 0.44f, 0.20f), new Vector3(0.10f, 0.24f, 0.04f), 0.02f, turn: new Vector3(-10, 0, 8));

    /// <summary>A vest with three pouches.</summary>
    public static Worn Vest(Paint paint, float bulk = 1) => m =>
    {
        // Bulk widens and deepens the vest but leaves its height alone. The pouches follow the
        // front face at 0.23 * bulk, which is 0.276 for a bulk of 1.2.
        m.On(Torso).Use(paint).Box(new Vector3(0, 0.78f, 0), new Vector3(0.50f * bulk, 0.36f, 0.46f * bulk), 0.10f, 1.04f, 2);
        foreach (var x in (ReadOnlySpan<float>)[-0.15f, 0, 0.15f])
            m.Use(paint.Light(0.15f)).Box(new Vector3(x, 0.68f, 0.23f * bulk), new Vector3(0.12f, 0.14f, 0.08f), 0.03f);
    };

    /// <summary>A belt of cartridges across the chest.</summary>
    public static Worn Bandolier(float bulk = 1) => m =>
    {
        // Only the points on the chest move forward with bulk. The two ends stay at z = 0, where
        // the belt passes over the shoulder and under the arm.
        var depth = 0.21f * bulk;
        Belt(m.On(Torso), [new(-0.26f, 1.00f, 0), new(-0.17f, 0.92f, depth), new(0.02f, 0.78f, depth + 0.02f), new(0.20f, 0.64f, depth), new(0.28f, 0.60f, 0)]);
    };

    /// <summary>
    /// Draws a strap along the path and strings cartridges on it, three to a segment: four points
    /// give 9, five give 12. The caller must have chosen the bone.
    /// </summary>
    private static void Belt(MeshBuilder m, ReadOnlySpan<Vector3> path)
    {
        m.Use(Boot).Tube(path, 0.045f, 6);
        for (var i = 1; i < path.Length; i++)
        {
            for (var step = 0; step < 3; step++)
            {
                // The fractions are 1/6, 1/2 and 5/6, so no cartridge falls on a corner of the
                // path, where two segments would both place one.
                var at = Vector3.Lerp(path[i - 1], path[i], (step + 0.5f) / 3);
                // On the chest, where z is above 0.1, cartridges are pushed 0.035 forward to stand
                // out from the strap. At the sides and on the back they stay on its centre line.
                m.Use(Gold).Ball(at + new Vector3(0, 0, at.Z > 0.1f ? 0.035f : 0), new Vector3(0.03f, 0.065f, 0.03f), 1, new Vector3(0, 0, 35));
            }
        }
    }
}
