namespace Content;

internal static class Effect
{
    /// <summary>One sight made of several systems of particles, for the given scale. It plays as soon as it is there.</summary>
    public static Template<Node> Of(string name, float scale, params ParticleRecipe[] recipes) => new($"Effects/{name}", () =>
    {
        var node = new Node(name) { LocalScale = new Vector3(scale) };
        foreach (var recipe in recipes)
            node.Components.Add(new Particles(recipe) { PlaysByItself = true });
        return node;
    });

    public static Template<Node> Of(string name, params ParticleRecipe[] recipes) => Of(name, 1, recipes);
}
