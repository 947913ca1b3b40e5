namespace Engine;

/// <summary>The paints of one season or region.</summary>
public sealed record GroundColours
{
    public required Colour Grass { get; init; }
    public required Colour GrassLight { get; init; }
    public required Colour GrassDark { get; init; }
    public required Colour Road { get; init; }
    public required Colour RoadLight { get; init; }
    public required Colour RoadEdge { get; init; }
    public required Colour Shore { get; init; }
    public Colour Shallow { get; init; } = new(0.50f, 0.90f, 0.86f);
    public Colour Deep { get; init; } = new(0.10f, 0.50f, 0.68f);

    /// <summary>From open water, 0, to still ice, 1.</summary>
    public float Frozen { get; init; }
}
