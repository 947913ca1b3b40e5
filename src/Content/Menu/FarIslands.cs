namespace Content;

/// <summary>Small islands that drift in the menu's sky to the left and right, where a wide window has room for them.</summary>
internal static class FarIslands
{
    /// <summary>Place, size, seconds of one swing, and how many trees grow there.</summary>
    private static readonly (Vector3 At, float Size, float Beat, int Trees)[] islands =
    [
        (new(-4.1f, 2.3f, -3), 0.2f, 6, 2), (new(-6.4f, -0.4f, -4), 0.34f, 8, 5), (new(-8.9f, 2, -2), 0.24f, 7, 3),
        (new(4.4f, 0.1f, -4), 0.24f, 7, 3), (new(6.3f, 2.4f, -3), 0.3f, 9, 4), (new(8.8f, -0.6f, -2), 0.26f, 6, 2),
    ];

    /// <summary>In front of the sky, which they have as their parent.</summary>
    /// <param name="pitch">degrees by which the player looks down on them</param>
    public static Node Of(Biome biome, float pitch = 0)
    {
        var upright = Turning.FromAngles(new Vector3(-pitch, 0, 0));
        var all = new Node("Islands");
        for (var i = 0; i < islands.Length; i++)
        {
            var (at, size, beat, trees) = islands[i];
            var island = new Node("Island")
            {
                LocalPosition = at, LocalScale = new Vector3(size), LocalRotation = upright * Turning.FromYaw(i * 70),
                Components = { new ModelView { Model = Island.Of(biome) }, new Moving { Bobs = new Vector3(0, 0.12f, 0), Beat = beat } },
            };
            for (var tree = 0; tree < trees; tree++)
            {
                var (sine, cosine) = MathF.SinCos(tree * 2.4f + i);
                var away = 0.6f + 0.36f * tree;
                var model = biome.Trees[(i + tree) % biome.Trees.Length];
                var plant = new Node(model.Name) { Components = { new ModelView { Model = model } } };
                island.Children.Add(Island.Put(plant, cosine * away, sine * away, tree * 80, 0.9f));
            }
            all.Children.Add(island);
        }
        return all;
    }
}
