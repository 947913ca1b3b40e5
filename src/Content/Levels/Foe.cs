namespace Content;

/// <summary>A kind of enemy as waves are made of it: <c>12 * Foes.Riflemen</c></summary>
/// <param name="Name">of its template, without its family</param>
/// <param name="Gap">seconds between two of them</param>
public sealed record Foe(string Name, float Gap = 1)
{
    /// <summary>Metres beside the lane, in turn. Without any, each chooses for himself.</summary>
    public float[] Sides { get; init; } = [];

    public ITemplate<BaseUnit> Template => Assets.Find<ITemplate<BaseUnit>>($"Enemies/{Name}")!;

    public static Party operator *(int count, Foe foe) => new(count, foe);
}

/// <summary>So many of a kind, one after the other.</summary>
public readonly record struct Party(int Count, Foe Foe);
