namespace Engine;

/// <summary>Destroyed nodes and components, waiting for the frame's end to be told.</summary>
internal static class Graveyard
{
    /// <summary>Components of the largest level, which all go at once.</summary>
    private const int FirstRoom = 8192;

    private static readonly List<Node> nodes = [];
    private static readonly List<Component> components = [], dying = new(FirstRoom);

    public static void Add(Node node) => nodes.Add(node);

    public static void Add(Component component) => components.Add(component);

    /// <summary>Whatever is destroyed by these last steps is told in the same go.</summary>
    public static void Bury()
    {
        while (nodes.Count + components.Count > 0)
        {
            dying.AddRange(components);
            components.Clear();
            foreach (var node in nodes)
                node.Bury(dying);
            nodes.Clear();
            foreach (var component in dying)
                component.RefreshSwitch();
            foreach (var component in dying)
                component.DestroyOnce();
            dying.Clear();
        }
    }

    public static void Clear()
    {
        nodes.Clear();
        components.Clear();
        dying.Clear();
    }
}
