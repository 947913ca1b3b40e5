namespace Content;

/// <summary>A kind of enemy as waves are made of it: <c>12 * Foes.Riflemen</c></summary>
/// <param name="Gap">Seconds between two of them.</param>
public sealed record Foe(ITemplate<BaseUnit> Template, float Gap = 1)
{
    /// <summary>Metres beside the lane, in turn. Without any, each chooses for himself, and so does who comes alone.</summary>
    public float[] Sides { get; init; } = [];

    public static Party operator *(int count, Foe foe) => new(count, foe);
}

/// <summary>So many of a kind, one after the other.</summary>
public readonly record struct Party(int Count, Foe Foe)
{
    /// <summary>In which they come, if they do.</summary>
    internal Boat? Boat { get; init; }
}
