namespace Content;

/// <summary>
/// Where the enemy walks and where towers may rise, seen from above as (x, z). The base stands at (0, 0), the squad starts at (0, 9).
/// </summary>
public sealed record BattleMap(string Name)
{
    public static readonly Vector2 Base = new(0, 0), Start = new(0, 9);

    /// <summary>Metres from the middle of a build spot to whatever may grow beside it.</summary>
    public const float PadRadius = 2.1f;

    /// <summary>From the enemy's end to 3 m in front of the base's middle.</summary>
    public required Vector2[][] Lanes { get; init; }

    /// <summary>In the order in which they open.</summary>
    public required Vector2[] Spots { get; init; }

    /// <summary>Where the farthest lane begins.</summary>
    public float End => Lanes.Max(static lane => lane[0].Y);

    /// <summary>Degrees by which a tower turns to face the nearest lane, or along it, towards the enemy.</summary>
    public float YawTowardsLane(Vector2 from, bool isUpTheLane = false)
    {
        var (nearest, up) = (new Vector2(float.MaxValue), Vector2.UnitY);
        foreach (var lane in Lanes)
        {
            for (var i = 1; i < lane.Length; i++)
            {
                var way = lane[i - 1] - lane[i];
                var point = lane[i] + way * Math.Clamp(Vector2.Dot(from - lane[i], way) / way.LengthSquared(), 0, 1);
                if (Vector2.Distance(point, from) < Vector2.Distance(nearest, from))
                    (nearest, up) = (point, way);
            }
        }
        var direction = isUpTheLane ? up : nearest - from;
        return float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Y));
    }
}
