/*
 * Holds the small models of debris and groups them in four rows that follow the materials of the
 * pedestals: wood and sandbags, concrete, gold, and blue stone with crystal. Each piece is shaped
 * around the origin rather than on the ground.
 */
using static Content.Paints;

namespace Content;

/// <summary>Pieces of fallen towers, by their stars.</summary>
public static class RuinModels
{
    /// <summary>
    /// Marble mixes the same paint as the four-star pedestal, and crystal has the profile of its
    /// pillars' flames, lowered by half its height of 0.44 to centre it. Change them together.
    /// </summary>
    private static readonly Model
        plank = Piece("Plank", static m => m
            .Use(Wood).Box(default, new(0.22f, 0.12f, 0.95f), 0.03f)
            .Use(WoodDark).Box(new(0, 0.02f, 0.30f), new(0.26f, 0.12f, 0.10f), 0.02f)),
        sack = Piece("Sack", static m => m.Use(Sandbag).Box(default, new(0.6f, 0.28f, 0.36f), 0.13f, smooth: 2)),
        stone = Piece("Stone", static m => m.Use(Concrete).Box(default, new(0.52f, 0.38f, 0.44f), 0.07f, 0.8f, turn: new(8, 20, 0))),
        slab = Piece("Slab", static m => m.Use(ConcreteDark).Box(default, new(0.66f, 0.16f, 0.46f), 0.04f, 0.9f)),
        plate = Piece("Plate", static m => m
            .Use(Blue.Shiny(0.4f)).Box(default, new(0.50f, 0.12f, 0.50f), 0.05f, 0.9f, 2)
            .Use(White).Slab(new(0, 0.06f, 0), MeshBuilder.Star(0.16f), 0.05f, 0.01f, new(-90, 0, 0))),
        trim = Piece("Trim", static m => m.Use(Gold).Box(default, new(0.62f, 0.13f, 0.16f), 0.04f)),
        marble = Piece("Marble", static m => m.Use(BlueDark.Mix(Blue, 0.35f).Shiny(0.35f)).Box(default, new(0.50f, 0.40f, 0.42f), 0.06f, 0.8f)),
        crystal = Piece("Crystal", static m => m.Use(Spark).Lathe(new(0, -0.22f, 0), [(0.09f, 0), (0.16f, 0.15f), (0, 0.44f)], 6, 0.01f));

    /// <summary>
    /// Must stay below the models: static fields are set in the order of the text, and the rows
    /// would otherwise hold nulls. A piece may stand twice in a row.
    /// </summary>
    public static readonly Model[][] All = [[plank, sack, plank], [stone, slab, plate], [stone, trim, plate, slab], [marble, trim, plate, crystal]];

    private static Model Piece(string name, Action<MeshBuilder> build) => new($"Ruins/{name}", build);
}
