namespace Game;

/// <summary>Seen from the parent.</summary>
public sealed record ChangePositionsInfo(Node changePositionTransform, Vector3 newPosition);
