namespace Engine;

/// <summary>A loaded scene and its topmost nodes.</summary>
public sealed class Scene(string name, int index)
{
    public string Name { get; } = name;
    public int Index { get; } = index;
    public NodeList Roots { get; } = new(null);

    /// <summary>Hangs a node at the scene's root, where it comes to life.</summary>
    public void Add(Node node)
    {
        node.Hang(null, this);
        node.RefreshLife();
    }

    public override string ToString() => Name;
}
