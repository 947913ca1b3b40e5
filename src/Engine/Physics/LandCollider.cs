namespace Engine;

/// <summary>
/// Ground with one height for each place. Bridges, ramps, walls and cliffs are boxes.
/// Its node must not be turned or scaled, and no body can carry it.
/// </summary>
/// <param name="from">The corner with the least x and z, seen from the node.</param>
/// <param name="spacing">Metres between two measured heights; the ground is flat in between.</param>
public sealed class LandCollider(Vector2 from, Vector2 to, float spacing, Func<float, float, float> height) : Collider
{
    private readonly HeightField land = new(from, to, spacing, height);

    internal override Shape ShapeAt(Vector3 scale) =>
        Body is null ? Shape.Ground(land) : throw new InvalidOperationException($"{this} is land, and {Body} cannot carry it.");
}
