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

    /// <summary>The same to be heard as well; under another name, beside the silent one.</summary>
    public static Template<Node> With(this Template<Node> effect, Sound sound, string? name = null) =>
        With(name ?? effect.Name, effect, () => new Heard(sound));

    /// <summary>The same with a sound that goes on as long as it does.</summary>
    public static Template<Node> WithLoop(this Template<Node> effect, Sound sound) =>
        With(effect.Name, effect, () => new Speaker { Sound = sound, Loops = true, InWorld = 1, StartsByItself = true });

    private static Template<Node> With(string name, Template<Node> effect, Func<Component> create) => new(name, () =>
    {
        var node = effect.Build();
        node.Components.Add(create());
        return node;
    });
}
