namespace Engine;

/// <summary>
/// Code that builds a tree. Each copy runs it anew, so nothing is shared by accident; one sleeping copy answers questions.
/// <typeparamref name="T"/> is the component (or <see cref="Node"/>) that users of a copy want to hold.
/// </summary>
public sealed class Template<T>(string name, Func<Node> recipe) : ITemplate<T> where T : class
{
    public string Name { get; } = name;
    public string ShortName { get; } = name[(name.LastIndexOf('/') + 1)..];

    public Node Sample => sample ??= Build();
    private Node? sample;

    public T Authored => Wanted(Sample);

    Shelf ITemplate.Shelf => shelf ??= new Shelf(this);
    private Shelf? shelf;

    public Node Build()
    {
        var node = recipe();
        node.Name = ShortName;
        node.Template = this;
        return node;
    }

    public T Create(Node? parent = null)
    {
        var node = Build();
        Join(node, parent);
        return Wanted(node);
    }

    public T Create(Vector3 position, Quaternion rotation, Node? parent = null)
    {
        var node = Build();
        node.Hang(parent, parent is null ? Scenes.Active : null);
        node.SetPose(position, rotation);
        node.RefreshLife();
        return Wanted(node);
    }

    private static void Join(Node node, Node? parent)
    {
        node.Hang(parent, parent is null ? Scenes.Active : null);
        node.RefreshLife();
    }

    private T Wanted(Node node) =>
        node as T ?? node.Get<T>() ?? throw new InvalidOperationException($"The template {Name} has no {typeof(T).Name} on its topmost node.");

    public override string ToString() => Name;
}
