namespace Game;

/// <summary>Where the squad can walk in a level. Whoever flies may leave it by a few metres.</summary>
/// <param name="distance">metres from a place, as (x, z), to the nearest such ground; below 0 on it</param>
public sealed class OpenGround(Func<float, float, float> distance) : Component
{
    private const float Leeway = 5;

    /// <summary>The way to go from there: along the border, where somebody wants to fly on into the blue.</summary>
    public Vector3 Bend(Vector3 place, Vector3 direction)
    {
        const float Step = 0.5f;
        if (distance(place.X, place.Z) < Leeway)
            return direction;
        var away = new Vector3(
            distance(place.X + Step, place.Z) - distance(place.X - Step, place.Z), 0,
            distance(place.X, place.Z + Step) - distance(place.X, place.Z - Step)).ToDirection();
        return direction - away * MathF.Max(0, Vector3.Dot(direction, away));
    }
}
