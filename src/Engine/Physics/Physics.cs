using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What the game asks of the world of bodies and colliders. Triggers are left out unless asked for.</summary>
public static class Physics
{
    static Physics() => App.AtReset(static () =>
    {
        World = new World();
        Gravity = EarthGravity;
    });

    private static readonly Vector3 EarthGravity = new(0, -9.81f, 0);

    /// <summary>Metres per second squared.</summary>
    public static Vector3 Gravity { get; set; } = EarthGravity;

    internal static World World { get; private set; } = new();

    /// <summary>The first thing on a ray's way.</summary>
    public static bool Cast(in Ray ray, uint mask, out Hit hit, bool triggers = false)
    {
        World.Follow();
        return World.Cast(ray, mask, triggers, out hit);
    }

    /// <summary>Many rays at once, each with its own hit.</summary>
    public static void Cast(ReadOnlySpan<Ray> rays, uint mask, Span<Hit> hits, bool triggers = false)
    {
        World.Follow();
        for (var ray = 0; ray < rays.Length; ray++)
            World.Cast(rays[ray], mask, triggers, out hits[ray]);
    }

    /// <summary>Nothing solid lies between two points: the cheapest way to ask for a line of sight.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)] // thousands of rays a step: to hand over the vectors would cost as much as to look
    public static bool IsFree(Vector3 from, Vector3 to, uint mask)
    {
        World.Follow();
        return World.IsFree(from, to - from, mask);
    }

    /// <summary>No solid is near a place, so that all lines of sight around it are free. One look for many rays; where it is not sure, it says no.</summary>
    public static bool IsEmpty(Vector3 centre, float reach, uint mask)
    {
        World.Follow();
        return World.IsEmpty(Extent.Around(centre, new Vector3(reach)), mask);
    }

    /// <summary>Whoever a sphere touches, in the order of their numbers. What does not fit into the buffer is not seen.</summary>
    public static int Overlap(Vector3 centre, float radius, uint mask, Span<Collider> found, bool triggers = false)
    {
        World.Follow();
        return World.Overlap(Solid.Of(Shape.Ball(radius), centre, Quaternion.Identity), mask, triggers, found);
    }

    /// <summary>Whoever a turned box touches.</summary>
    public static int Overlap(Vector3 centre, Vector3 size, Quaternion rotation, uint mask, Span<Collider> found, bool triggers = false)
    {
        World.Follow();
        return World.Overlap(Solid.Of(Shape.Box(size), centre, rotation), mask, triggers, found);
    }

    /// <summary>Two colliders pass through each other, or no longer do. Forgotten when either goes off.</summary>
    public static void Ignore(Collider one, Collider other, bool ignore = true)
    {
        if (one.Exists() && other.Exists())
            World.Ignore(one.TakeNumber(), other.TakeNumber(), ignore);
    }

    /// <summary>Before anything steps: places are those of the simulation.</summary>
    internal static void BeginStep() => World.ShowSimulated();

    internal static void Step()
    {
        World.Step();
        Contacts.Pass(World);
    }

    internal static void ShowBetweenSteps() => World.ShowBetween(Clock.StepShare);
}
