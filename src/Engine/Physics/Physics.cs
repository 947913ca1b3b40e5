namespace Engine;

/// <summary>What the game asks of the world of bodies and colliders. Triggers are left out unless asked for.</summary>
public static class Physics
{
    /// <summary>Metres per second squared.</summary>
    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>The first thing on a ray's way.</summary>
    public static bool Cast(in Ray ray, uint mask, out Hit hit, bool triggers = false)
    {
        hit = default;
        return false;
    }

    /// <summary>Many rays at once, each with its own hit.</summary>
    public static void Cast(ReadOnlySpan<Ray> rays, uint mask, Span<Hit> hits, bool triggers = false)
    {
        for (var ray = 0; ray < rays.Length; ray++)
            Cast(rays[ray], mask, out hits[ray], triggers);
    }

    /// <summary>Nothing solid lies between two points: the cheapest way to ask for a line of sight.</summary>
    public static bool IsFree(Vector3 from, Vector3 to, uint mask) => !Cast(Ray.Between(from, to), mask, out _);

    /// <summary>Whoever a sphere touches, in the order of their numbers. What does not fit into the buffer is not seen.</summary>
    public static int Overlap(Vector3 centre, float radius, uint mask, Span<Collider> found, bool triggers = false) => 0;

    /// <summary>Whoever a turned box touches.</summary>
    public static int Overlap(Vector3 centre, Vector3 size, Quaternion rotation, uint mask, Span<Collider> found, bool triggers = false) => 0;

    /// <summary>Two colliders pass through each other, or no longer do. Forgotten when either goes off.</summary>
    public static void Ignore(Collider one, Collider other, bool ignore = true) { }

    internal static void Step() { }
}
