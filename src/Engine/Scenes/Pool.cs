namespace Engine;

/// <summary>
/// Copies of templates that are used again and again. Fields keep their values between two lives:
/// whoever has state for one life resets it when enabled.
/// </summary>
public static class Pool
{
    private static readonly List<Shelf> shelves = [];

    /// <summary>At a pose in the world, with the template's scale.</summary>
    public static T Take<T>(ITemplate<T> template, Vector3 position, Quaternion rotation, Node? parent = null) where T : class
    {
        var node = Fetch(template, parent);
        node.SetPose(position, rotation);
        SwitchOn(node);
        return Wanted<T>(node);
    }

    public static T Take<T>(ITemplate<T> template, Vector3 position) where T : class => Take(template, position, Quaternion.Identity);

    /// <summary>Under a parent, at the template's local pose.</summary>
    public static T Take<T>(ITemplate<T> template, Node parent) where T : class
    {
        var node = Fetch(template, parent);
        node.LieAs(template.Sample);
        SwitchOn(node);
        return Wanted<T>(node);
    }

    /// <summary>Off and away from its parent; its place stays. Nothing happens to what is gone or back already; a stranger is only switched off.</summary>
    public static void Return(Node node)
    {
        if (node.IsGone)
            return;
        if (!node.IsOut || !node.Template!.Shelf.TakeBack(node))
        {
            node.IsOn = false;
            return;
        }
        var (position, rotation) = (node.Position, node.Rotation);
        node.IsOn = false;
        node.EndLife();
        node.Hang(null, null);
        node.SetPose(position, rotation);
    }

    /// <summary>Makes copies ahead of time. They have woken, but start at their first real use.</summary>
    public static void WarmUp(ITemplate template, int count)
    {
        var made = new List<Node>(count);
        for (var i = 0; i < count; i++)
        {
            var node = Fetch(template, null);
            SwitchOn(node);
            made.Add(node);
        }
        foreach (var node in made)
            Return(node);
    }

    /// <summary>When so many copies are out, the oldest is taken back and given out anew. 0 lifts the limit.</summary>
    public static void Limit(ITemplate template, int capacity) => template.Shelf.Capacity = capacity;

    public static bool IsUsedFor(ITemplate template) => template.Shelf.IsUsed;

    /// <summary>Is this copy out of a pool right now?</summary>
    public static bool Owns(Node node) => node.IsOut;

    /// <summary>Copies in use and at rest.</summary>
    internal static int Count => shelves.Sum(static shelf => shelf.Count);

    internal static void Clear()
    {
        foreach (var shelf in shelves)
            shelf.Clear();
        shelves.Clear();
    }

    private static Node Fetch(ITemplate template, Node? parent)
    {
        var shelf = template.Shelf;
        if (!shelf.IsUsed)
            shelves.Add(shelf);
        var node = shelf.Take();
        node.Hang(parent, parent is null ? Scenes.Active : null);
        node.LocalScale = template.Sample.LocalScale;
        return node;
    }

    private static void SwitchOn(Node node)
    {
        node.IsOn = true;
        node.RefreshLife(); // a new copy was on all the time
    }

    private static T Wanted<T>(Node node) where T : class => node as T ?? node.Need<T>();
}
