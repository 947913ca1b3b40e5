namespace Engine;

/// <summary>What nodes are made from.</summary>
public interface ITemplate : IAsset
{
    /// <summary>The last part of the name, which copies carry.</summary>
    string ShortName { get; }

    /// <summary>One copy that never wakes: read authored fields, children and components from it, and change nothing.</summary>
    Node Sample { get; }

    /// <summary>A new copy that sleeps until it joins a scene.</summary>
    Node Build();

    internal Shelf Shelf { get; }
}

/// <summary>Covariant: a template of an enemy fits where one of a unit is asked for.</summary>
public interface ITemplate<out T> : ITemplate where T : class
{
    /// <summary>The sleeping copy's component.</summary>
    T Authored { get; }

    /// <summary>Hangs a copy under a parent at the template's own local pose; without one, at the root of the active scene.</summary>
    T Create(Node? parent = null);

    /// <summary>At a pose in the world.</summary>
    T Create(Vector3 position, Quaternion rotation, Node? parent = null);
}
