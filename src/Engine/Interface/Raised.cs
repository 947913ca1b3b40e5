namespace Engine;

/// <summary>While it is on, its node is painted above its siblings and pressed before them, wherever it stands among them. Below 0 it lies under them.</summary>
public sealed class Raised(int order = 1) : Piece
{
    public int Order { get; set; } = order;
}
