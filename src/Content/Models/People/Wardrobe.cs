/*
 * Derives variants of an outfit: four ranks, winter and desert. The with expressions leave the
 * given outfit unchanged, and extra clothes are added to Gear by combining delegates, which run in
 * the order they were added and work from a null Gear too. Each rank starts from the plain outfit
 * and not from the rank before, so pads are not put on twice.
 */
using static Content.Human;
using static Content.Paints;

namespace Content;

/// <summary>What goes over any outfit: clothes for the weather, and armour that shows how far a soldier has come.</summary>
internal static class Wardrobe
{
    private static readonly Paint fur = 0xF3EBDD;

    /// <summary>As he comes, with pads, in armour, in gold.</summary>
    public static Outfit[] Ranks(Outfit outfit) =>
    [
        outfit,
        outfit with { Gear = outfit.Gear + Pads(BlueDark) },
        outfit with { Gear = outfit.Gear + Pads(Steel) + Armour(Steel, Blue, outfit.Bulk) + Pompon(Steel) },
        outfit with { Gear = outfit.Gear + Pads(Gold) + Armour(Blue.Shiny(0.5f), Gold, outfit.Bulk) + Epaulettes() + Pompon(Gold) },
    ];

    /// <summary>
    /// Covers bare arms and replaces whatever gloves there were. The furs need the outfit's bulk to
    /// fit round the hips.
    /// </summary>
    public static Outfit ForWinter(Outfit outfit) => outfit with
    {
        Trousers = outfit.Trousers.Mix(White, 0.45f), HasBareArms = false, Gloves = BlueDark, Gear = outfit.Gear + Furs(outfit.Bulk),
    };

    public static Outfit ForDesert(Outfit outfit) => outfit with
    {
        Trousers = outfit.Trousers.Mix(0xD9B98A, 0.7f), Boots = 0x9A6B42, HasBareArms = true, Gear = outfit.Gear + Neckerchief(),
    };

    /// <summary>
    /// The shoulder pads sit on the torso and keep still when the arms swing; the knee pads go with
    /// the shins.
    /// </summary>
    private static Worn Pads(Paint plate) => m =>
    {
        foreach (var side in Both.Sides)
        {
            m.On(Torso).Use(plate).Ball(new(side * 0.375f, 0.945f, 0), new Vector3(0.165f, 0.115f, 0.18f), 3, new(0, 0, -side * 16))
                .On(side > 0 ? ShinR : ShinL).Ball(new(side * Knee.X, Knee.Y - 0.01f, 0.075f), new Vector3(0.095f, 0.085f, 0.06f));
        }
    };

    /// <summary>
    /// Width, depth and forward shift grow with bulk, but height does not. The front face is at
    /// (0.05 + 0.225) * bulk and the badge at 0.285 * bulk, so for 1.2 they are at 0.33 and 0.342.
    /// </summary>
    private static Worn Armour(Paint plate, Paint badge, float bulk) => m =>
    {
        m.On(Torso).Use(plate).Box(new(0, 0.80f, 0.05f * bulk), new Vector3(0.50f * bulk, 0.36f, 0.45f * bulk), 0.13f, 1.06f, 3)
            .Use(badge).Slab(new(0, 0.83f, 0.285f * bulk), MeshBuilder.Star(0.11f), 0.04f, 0.012f);
        foreach (var side in Both.Sides)
            m.On(side > 0 ? ForearmR : ForearmL).Use(plate).Drum(new(side * Elbow.X, Elbow.Y - 0.15f, 0), 0.104f, 0.12f, 0.108f, 12, 0.02f);
    };

    /// <summary>On top of any hat: from above, that is what one sees of a soldier.</summary>
    private static Worn Pompon(Paint metal) => m => m.On(Human.Head)
        .Use(metal).Lathe(new(0, 1.50f, -0.04f), [(0.10f, 0), (0.09f, 0.14f), (0.15f, 0.19f), (0.15f, 0.22f), (0, 0.24f)], 14, 0.02f)
        .Ball(new(0, 1.83f, -0.04f), 0.14f, 3);

    /// <summary>
    /// The stars lie face up near the top of the shoulder pads, at y = 1.06, and share their 16
    /// degree tilt.
    /// </summary>
    private static Worn Epaulettes() => m =>
    {
        foreach (var side in Both.Sides)
            m.On(Torso).Use(White).Slab(new(side * 0.40f, 1.055f, 0), MeshBuilder.Star(0.10f), 0.04f, 0.01f, new(-90, 0, -side * 16));
    };

    private static Worn Furs(float bulk) => m =>
    {
        m.On(Torso).Use(fur).Lathe(new(0, 0.955f, 0), [(0.20f, 0), (0.30f, 0.02f), (0.315f, 0.075f), (0.27f, 0.125f), (0.18f, 0.12f)], 14, 0.02f)
            .On(Hips).Lathe(new(0, 0.42f, 0), [(0.24f * bulk, 0), (0.285f * bulk, 0.02f), (0.285f * bulk, 0.08f), (0.24f * bulk, 0.10f)], 12, 0.02f);
        // No paint is chosen here: the cuffs keep the fur set above, since changing the bone does
        // not change the paint.
        foreach (var side in Both.Sides)
            m.On(side > 0 ? FootR : FootL).Drum(new(side * Ankle.X, 0.19f, -0.02f), 0.145f, 0.07f, 0.150f, 12, 0.02f);
    };

    private static Worn Neckerchief() => m => m.On(Torso)
        .Use(0xE8C88E).Lathe(new(0, 0.965f, 0), [(0.20f, 0), (0.27f, 0.02f), (0.25f, 0.09f), (0.17f, 0.10f)], 14, 0.02f)
        .Slab(new(0, 0.93f, 0.205f), [new(-0.15f, 0.06f), new(0.15f, 0.06f), new(0, -0.15f)], 0.04f, 0.012f, new(-6, 0, 0));
}
