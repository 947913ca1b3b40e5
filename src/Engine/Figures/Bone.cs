namespace Engine;

/// <summary>A rigid piece of a figure. Numbers of parents are smaller than those of their children; −1 is the figure itself.</summary>
public readonly record struct Bone(int Parent, Vector3 Pivot)
{
    /// <summary>Goes with its parent, but does not turn with it: a chest over swaying hips, a turret that keeps its aim.</summary>
    public bool IsLevel { get; init; }
}

/// <summary>
/// An arm or a leg: two bones that bend so that their end reaches a place. A pose moves the end, by the number of the foot, or of the
/// second bone where there is none.
/// </summary>
public sealed record Limb(int First, int Second, int Foot = -1)
{
    /// <summary>Where the end is at rest.</summary>
    public required Vector3 End { get; init; }

    /// <summary>The side to which elbow or knee points.</summary>
    public required Vector3 Pole { get; init; }

    /// <summary>Metres that the shoulder comes along when the place is out of reach.</summary>
    public float Give { get; init; }

    /// <summary>The bone in whose space the end is moved; −1 is the figure, so that feet stay on the ground.</summary>
    public int Home { get; init; } = -1;

    /// <summary>The bone that the hand may hold, and where.</summary>
    public int Holds { get; init; } = -1;
    public Vector3 Grip { get; init; }
}
