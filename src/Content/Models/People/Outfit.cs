namespace Content;

/// <summary>Puts something on a body: a hat, a pack, a belt.</summary>
public delegate void Worn(MeshBuilder m);

/// <summary>What somebody looks like. A new kind of soldier is one of these.</summary>
public sealed record Outfit
{
    public required Weapon Weapon { get; init; }
    public required Worn Hat { get; init; }
    public Worn? Pack { get; init; }

    /// <summary>Whatever else there is to wear.</summary>
    public Worn? Gear { get; init; }

    public required Paint Shirt { get; init; }
    public required Paint Trousers { get; init; }
    public Paint Boots { get; init; } = Paints.Boot;
    public Paint Skin { get; init; } = Paints.Skin;

    /// <summary>None: bare hands.</summary>
    public Paint? Gloves { get; init; }

    /// <summary>How broad the chest is.</summary>
    public float Bulk { get; init; } = 1;

    public float Size { get; init; } = 1;
    public bool IsAngry { get; init; }

    /// <summary>Arms without sleeves.</summary>
    public bool HasBareArms { get; init; }
    public Gait Gait { get; init; } = Gait.Squad;
}
