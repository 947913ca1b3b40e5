namespace Engine;

/// <summary>
/// Holds the body on its node to another one and lets the two bend there, up to a limit in each direction, from the pose in which they woke.
/// For the bones of whoever falls limp. Give these a layer that does not meet itself.
/// </summary>
public sealed class BodyJoint(Body to) : Component
{
    public Body To { get; } = to;

    /// <summary>Where the two hold each other, seen from this node.</summary>
    public Vector3 Place { get; init; }

    public float MostDegrees { get; init; } = 60;
}
