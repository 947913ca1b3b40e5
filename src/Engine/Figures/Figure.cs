namespace Engine;

/// <summary>A model that moves: its bones and what it can do.</summary>
public sealed class Figure(string name, Model model, Skeleton skeleton) : IAsset
{
    public string Name { get; } = name;
    public Model Model { get; } = model;
    public Skeleton Skeleton { get; } = skeleton;
    public Moves Moves { get; init; } = Moves.None;

    public override string ToString() => Name;
}
