namespace Player;

/// <summary>Brings the squad somewhere with the stick, and round whatever stands in its way.</summary>
internal sealed class Walk(Finger finger)
{
    /// <summary>Metres that the player looks ahead, the squad's room on both sides, and where he begins to slow down.</summary>
    private const float Ahead = 3, Shoulders = 0.5f, SlowsDownFrom = 1.5f;

    /// <summary>What he walks to is no wall.</summary>
    private const float GoalSize = 1.8f;

    private const float Turn = 20, SharpestTurn = 160;

    private const uint Walls = LayerMask.Barriers | 1u << Layer.Rail;

    private static readonly Vector3 knees = new(0, 0.6f, 0);

    /// <summary>Of the wall that he follows now; 0 in the open.</summary>
    private int side;

    /// <summary>False once it is there.</summary>
    public bool Go(Vector3 from, Vector3 to, float near)
    {
        var way = new Vector3(to.X - from.X, 0, to.Z - from.Z);
        var distance = way.Length();
        if (distance <= near)
        {
            side = 0;
            finger.Lift();
            return false;
        }
        way = FindWay(from, way / distance, distance - GoalSize);
        finger.Steer(new Vector2(way.X, way.Z) * Math.Clamp(distance / SlowsDownFrom, 0.4f, 1));
        return true;
    }

    /// <summary>Straight on, or along the wall on the side once chosen.</summary>
    private Vector3 FindWay(Vector3 from, Vector3 way, float distance)
    {
        if (distance <= 0 || IsFree(from, way, MathF.Min(distance, Ahead)))
        {
            side = 0;
            return way;
        }
        for (var turn = Turn; turn <= SharpestTurn; turn += Turn)
        {
            foreach (var hand in (ReadOnlySpan<int>)[1, -1])
            {
                var along = Vector3.Transform(way, Turning.FromYaw(turn * hand));
                if (side == -hand || !IsFree(from, along, Ahead / 2))
                    continue;
                side = hand;
                return along;
            }
        }
        side = -side;
        return way;
    }

    private static bool IsFree(Vector3 from, Vector3 way, float distance) =>
        !Physics.Cast(Ray.Between(from + knees, from + knees + way * distance, Shoulders), Walls, out _);
}
