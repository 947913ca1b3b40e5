namespace Content;

/// <summary>So many of a kind, one after the other.</summary>
public readonly record struct Party(int Count, Foe Foe)
{
    /// <summary>In which they come, if they do.</summary>
    internal Boat? Boat { get; init; }

    /// <summary>Above the lanes, if they do not walk.</summary>
    internal Flight? Flight { get; init; }

    /// <summary>Which they keep on the road; see <see cref="Formations"/>.</summary>
    internal SpawnPresetInfo[]? Formation { get; init; }

    /// <summary>The lane, or a new one of their own for those who do not come by it.</summary>
    internal List<Node> TakeWay(List<Node> lane, Node level) => Flight?.Lay(level) ?? Boat?.Lay(lane, level) ?? lane;
}
