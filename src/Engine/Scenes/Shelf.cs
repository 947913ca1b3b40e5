namespace Engine;

/// <summary>The pooled copies of one template.</summary>
internal sealed class Shelf(ITemplate template)
{
    private readonly Stack<Node> resting = new();
    private readonly List<Node> inUse = [];

    /// <summary>Most copies alive at once; 0 for no limit. When it is reached, the oldest one is taken back and given out anew.</summary>
    public int Capacity { get; set; }

    public bool IsUsed { get; private set; }

    public int Count => inUse.Count + resting.Count;

    public Node Take()
    {
        IsUsed = true;
        if (Capacity > 0 && inUse.Count >= Capacity)
            Pool.Return(inUse[0]);
        while (resting.TryPop(out var rested))
        {
            if (!rested.IsGone)
                return Use(rested);
        }
        return Use(template.Build());
    }

    /// <summary>False for a copy that this shelf did not give out, or has back already.</summary>
    public bool TakeBack(Node node)
    {
        var index = inUse.LastPlaceOf(node);
        if (index < 0)
            return false;
        inUse.RemoveAt(index);
        node.IsOut = false;
        resting.Push(node);
        return true;
    }

    /// <summary>It was destroyed while out.</summary>
    public void Forget(Node node) => inUse.Remove(node);

    /// <summary>With a single load of another scene all copies go.</summary>
    public void Clear()
    {
        foreach (var node in resting)
            node.Destroy();
        resting.Clear();
        inUse.Clear();
        IsUsed = false;
    }

    private Node Use(Node node)
    {
        inUse.Add(node);
        node.IsOut = true;
        return node;
    }
}
