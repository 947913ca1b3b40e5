namespace Content;

/// <summary>The ground of a land with water: flat, but for the shallows into which whoever walks into the water sinks.</summary>
internal static class Shallows
{
    /// <summary>Metres: so deep that one drowns, and so shallow that a glider's shadow does not dive.</summary>
    private const float Depth = 0.55f;

    private const float Spacing = 0.5f;

    /// <summary>Where the water begins to count, seen from the shore, and where it is deep.</summary>
    private const float Shore = -0.1f, Deep = -1.2f;

    /// <summary>Roads lead across on boards.</summary>
    private const float Boards = 0.4f;

    public static LandCollider Build(LandPlan plan, Vector2 from, Vector2 to)
    {
        var (water, road) = (Distances.ToWater(plan), Distances.ToRoads(plan));
        return new LandCollider(from, to, Spacing, (x, z) =>
            plan.IsFrozen(x, z) || road(x, z) > Boards ? -Depth * Noise.Step(Shore, Deep, water(x, z)) : 0);
    }
}
