namespace Content;

/// <summary>
/// Where the enemy walks and where towers may rise, seen from above as (x, z). The base stands at (0, 0), the squad starts at (0, 9).
/// </summary>
public sealed record BattleMap(string Name)
{
    public static readonly Vector2 Base = new(0, 0), Start = new(0, 9);

    /// <summary>From the enemy's end to 3 m in front of the base's middle.</summary>
    public required Vector2[][] Lanes { get; init; }

    /// <summary>In the order in which they open.</summary>
    public required Vector2[] Spots { get; init; }

    /// <summary>Where the farthest lane begins.</summary>
    public float End => Lanes.Max(static lane => lane[0].Y);
}
