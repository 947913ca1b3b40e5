namespace Engine;

/// <summary>A straight way through the world. With a radius it is as thick as a ball that flies along it.</summary>
public readonly record struct Ray(Vector3 From, Vector3 Along, float Radius = 0)
{
    /// <summary>Whatever holds its start is met there. Other rays pass out of what they start in.</summary>
    public bool MeetsStart { get; init; }

    public static Ray Between(Vector3 from, Vector3 to, float radius = 0) => new(from, to - from, radius);

    /// <summary>So many metres along a direction of any length.</summary>
    public static Ray Towards(Vector3 from, Vector3 direction, float length, float radius = 0) =>
        new(from, Vector3.Normalize(direction) * length, radius);
}
