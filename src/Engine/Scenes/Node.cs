namespace Engine;

/// <summary>
/// A thing in the one tree of the world and the interface: a soldier, a zone, a window, a button.
/// Its components give it behaviour. It sleeps until it joins a scene, and comes to life in that call.
/// </summary>
public sealed partial class Node
{
    public Node(string name = "Node")
    {
        Name = name;
        Children = new NodeList(this);
        Components = new ComponentList(this);
    }

    public string Name { get; set; }

    /// <summary>Decides who meets whom, and which cameras see it.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value)
                return;
            layer = value;
            for (var collider = firstCollider; collider is not null; collider = collider.NextOnNode)
                collider.ShowAnew();
        }
    }
    private int layer;

    /// <summary>What it was made from, if anything.</summary>
    public ITemplate? Template { get; internal set; }

    public NodeList Children { get; }
    public ComponentList Components { get; }

    /// <summary>The topmost node above this one, or itself.</summary>
    public Node Root
    {
        get
        {
            var root = this;
            while (root.Parent is { } above)
                root = above;
            return root;
        }
    }

    /// <summary>Null while it sleeps and while it rests in a pool.</summary>
    public Scene? Scene => Root.ownScene;
    private Scene? ownScene;

    /// <summary>Its place among its siblings; later ones lie above earlier ones.</summary>
    public int Order
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set => Siblings?.Move(this, value);
    }

    private NodeList? Siblings => Parent?.Children ?? ownScene?.Roots;

    /// <summary>Null puts it at the root of the active scene.</summary>
    public void SetParent(Node? parent, bool keepWorldPose = true)
    {
        if (IsGone || (parent is not null && parent == Parent))
            return;
        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{Name} cannot hang below itself.");
        }
        var (position, rotation, scale) = keepWorldPose ? (Position, Rotation, WorldScale) : default;
        Hang(parent, parent is null ? ownScene ?? Scene ?? Scenes.Active : null);
        if (keepWorldPose)
        {
            WorldScale = scale;
            SetPose(position, rotation);
        }
        RefreshLife();
    }

    /// <summary>Hangs it elsewhere without a word to its components. Without parent and scene it hangs nowhere.</summary>
    internal void Hang(Node? parent, Scene? scene)
    {
        AskLeader();
        Siblings?.Take(this);
        Parent?.ChildrenChanged();
        Parent?.UnsettleChildren();
        CountAllAbove(-1);
        Parent = parent;
        ownScene = scene;
        OwnRect?.Slot = null;
        Siblings?.Put(this);
        CountAllAbove(1);
        FindLeader();
        Parent?.ChildrenChanged();
        Moved(isScaled: true);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
