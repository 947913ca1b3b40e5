namespace Engine;

/// <summary>Builds the topmost nodes of a scene, in the order in which they wake.</summary>
public sealed class SceneRecipe(string name, int index, Func<IEnumerable<Node>> build) : IAsset
{
    public string Name { get; } = name;

    /// <summary>−1 for scenes that are only loaded by name.</summary>
    public int Index { get; } = index;

    internal Scene Build()
    {
        var scene = new Scene(Name, Index);
        foreach (var node in build())
            node.Hang(null, scene);
        return scene;
    }
}
