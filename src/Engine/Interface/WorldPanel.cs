namespace Engine;

/// <summary>A branch of the interface on a plane in the world: its node's rectangle, one unit for each metre divided by <see cref="UnitsPerMetre"/>.</summary>
public sealed class WorldPanel : Piece
{
    public float UnitsPerMetre { get; init; } = 100;
}
