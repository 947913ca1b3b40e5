namespace Game;

/// <summary>Turns its node about the middle of what is seen.</summary>
public sealed class ObjectCenterOffset : Component
{
    /// <summary>In the node's own space.</summary>
    public Vector3 centerOffset;

    public Vector3 CenterOffset => centerOffset;

    /// <param name="axis">of the world</param>
    public void RotateAround(float angle, Vector3 axis) => Node.TurnAbout(Node.ToWorldPoint(centerOffset), axis, angle);
}
