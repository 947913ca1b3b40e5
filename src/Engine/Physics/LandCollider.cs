namespace Engine;

/// <summary>Ground with one height for each place. Bridges, ramps, walls and cliffs are boxes.</summary>
public sealed class LandCollider : Collider
{
    /// <param name="from">The corner with the least x and z, seen from the node, which must not be turned or scaled.</param>
    /// <param name="spacing">Metres between two measured heights; the ground is flat in between.</param>
    public LandCollider(Vector2 from, Vector2 to, float spacing, Func<float, float, float> height) => _ = (from, to, spacing, height);
}
