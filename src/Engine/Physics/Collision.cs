namespace Engine;

/// <summary>Two solid colliders have struck each other, told from one side.</summary>
/// <param name="Own">The collider on the listener's node.</param>
/// <param name="Point">Where they touch first.</param>
/// <param name="Normal">Points out of the other one.</param>
/// <param name="Speed">Of the other one as the own one saw it, before the blow.</param>
public readonly record struct Collision(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, Vector3 Speed)
{
    /// <summary>The body that carries the other one, if any.</summary>
    public Body? Body => Other.Body;
}
