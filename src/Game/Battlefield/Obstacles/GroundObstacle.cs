namespace Game;

/// <summary>Ground on which boats run aground and break.</summary>
public sealed class GroundObstacle : Component;
