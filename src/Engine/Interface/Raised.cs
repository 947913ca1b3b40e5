namespace Engine;

/// <summary>While it is on, its node lies above its siblings, wherever it stands among them; below 0 it lies under them.</summary>
public sealed class Raised(int order = 1) : Piece
{
    public int Order { get; set; } = order;
}
