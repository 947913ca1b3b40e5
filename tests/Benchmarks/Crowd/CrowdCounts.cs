namespace Benchmarks;

/// <summary>What happened in a crowd: shows that it was all computed, and that nobody sank into others to save contacts.</summary>
internal sealed class CrowdCounts
{
    /// <summary>A smaller gap, in metres, counts as touching.</summary>
    private const float Touching = 0.02f;

    public int HitWalkers, HitCrates, Spent, Asked, Answered, Reached, Censuses;
    public double DistanceSum, SpeedSum;
    public float Highest;
    private int pairs, atCrates;
    private double overlapSum;
    private float deepest;

    public void NotePair(float gap)
    {
        if (gap >= Touching)
            return;
        pairs++;
        overlapSum += MathF.Max(0, -gap);
        deepest = MathF.Max(deepest, -gap);
    }

    public void NoteCrate(float gap)
    {
        if (gap >= Touching)
            return;
        atCrates++;
        deepest = MathF.Max(deepest, -gap);
    }

    /// <summary>Each count with the range in which it must lie; solvers differ a little.</summary>
    public IEnumerable<(string Name, double Value, double Least, double Most)> Walking =>
    [
        ("hits_on_walkers", HitWalkers, 14_000, 15_500),
        ("hits_on_boxes", HitCrates, 16_400, 17_700),
        ("shots_spent", Spent, 1_100, 1_600),
        ("answered", Answered, 52_500, 53_000),
        ("mean_distance", DistanceSum / Answered, 9.6, 9.7),
        ("waypoints", Reached, 1_600, 1_660),
        ("mean_speed", SpeedSum / Censuses, 2.82, 2.86),
        ("touching_pairs", (double)pairs / Censuses, 78, 90),
        ("touching_boxes", (double)atCrates / Censuses, 12.5, 15),
        ("mean_overlap", overlapSum / Math.Max(1, pairs), 0, 0.007),
        ("deepest_overlap", deepest, 0, 0.11),
        ("highest_centre", Highest, 0.89, 0.91),
    ];

    /// <summary>Where nobody walks, the geometry alone says how it ends.</summary>
    public IEnumerable<(string Name, double Value, double Least, double Most)> Standing =>
    [
        ("standing_hits_on_walkers", HitWalkers, 11_239 * 0.998, 11_239 * 1.002),
        ("standing_hits_on_boxes", HitCrates, 16_585 * 0.998, 16_585 * 1.002),
        ("standing_shots_spent", Spent, 1_728 * 0.998, 1_728 * 1.002),
        ("standing_asked", Asked, 54_000, 54_000),
        ("standing_answered", Answered, 47_790, 47_790),
        ("standing_mean_distance", DistanceSum / Answered, 10.525, 10.535),
    ];
}
