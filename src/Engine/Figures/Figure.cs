namespace Engine;

/// <summary>A model that moves: its bones, what it can do, and how it may look.</summary>
public sealed class Figure(string name, Skeleton skeleton, params Model[] skins) : IAsset
{
    public string Name { get; } = name;
    public Skeleton Skeleton { get; } = skeleton;

    /// <summary>From the plainest to the richest, all with the same bones.</summary>
    public IReadOnlyList<Model> Skins { get; } = skins;

    public Model Model => Skins[0];
    public Moves Moves { get; init; } = Moves.Still;

    /// <summary>Where its shots leave it while it aims straight ahead, in its own space.</summary>
    public Vector3 Muzzle { get; init; }

    /// <summary>Metres between two plates of its treads, whose bands run with the ground; 0 without treads.</summary>
    public float Tread { get; init; }

    /// <summary>The same figure with other moves.</summary>
    public Figure Moving(Moves moves) => new(Name, Skeleton, [.. Skins]) { Moves = moves, Muzzle = Muzzle, Tread = Tread };

    public override string ToString() => Name;
}
