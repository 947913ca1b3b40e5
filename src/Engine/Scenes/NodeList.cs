using System.Collections;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Children or roots in their order. Gone ones are not among them.</summary>
public sealed class NodeList(Node? owner) : IEnumerable<Node>
{
    private const int UsualRoom = 8;

    private readonly List<Node> nodes = [];

    public int Count => nodes.Count;
    public Node this[int index] => nodes[index];

    /// <summary>Hangs a node here, keeping its local pose. On a living parent it comes to life at once.</summary>
    public void Add(Node node)
    {
        if (owner is null)
            throw new InvalidOperationException("Roots join through their scene.");
        node.Hang(owner, null);
        node.RefreshLife();
    }

    /// <summary>A piece of the interface that stands for its node.</summary>
    public void Add(Piece piece) => Add((Node)piece);

    /// <summary>One after the other.</summary>
    public void Add(params ReadOnlySpan<Node> added)
    {
        foreach (var node in added)
            Add(node);
    }

    public void Add(params ReadOnlySpan<Piece> added)
    {
        foreach (var piece in added)
            Add(piece);
    }

    /// <summary>Destroys them all.</summary>
    public void Clear()
    {
        for (var place = nodes.Count - 1; place >= 0; place--)
            nodes[place].Destroy();
    }

    public int IndexOf(Node node) => nodes.LastPlaceOf(node);

    public Span<Node> AsSpan() => CollectionsMarshal.AsSpan(nodes);

    public List<Node>.Enumerator GetEnumerator() => nodes.GetEnumerator();
    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => nodes.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => nodes.GetEnumerator();

    /// <summary>For effects that will come and go here, so that none of them costs memory in a battle.</summary>
    public void MakeRoom() => nodes.EnsureCapacity(UsualRoom);

    internal void Put(Node node)
    {
        if (nodes.Count == 0)
            MakeRoom();
        nodes.Add(node);
    }

    internal void Take(Node node)
    {
        var index = nodes.LastPlaceOf(node);
        if (index >= 0)
            nodes.RemoveAt(index);
    }

    internal void Move(Node node, int index)
    {
        Take(node);
        nodes.Insert(Math.Clamp(index, 0, nodes.Count), node);
        owner?.ChildrenChanged();
    }
}
