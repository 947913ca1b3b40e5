namespace Engine;

/// <summary>What lies below its node is seen and pressed only within its rectangle.</summary>
public sealed class ClipArea(float radius = 0) : Piece
{
    /// <summary>Of the corners. Square ones cost much less.</summary>
    public float Radius { get; set; } = radius;
}
