namespace Game;

/// <summary>Where somebody on foot can walk in a straight line.</summary>
internal static class Barriers
{
    private const float Shoulders = 0.35f;

    /// <summary>Lower things do not stop anybody.</summary>
    private static readonly Vector3 knees = new(0, 0.5f, 0);

    public static bool IsWayFree(Vector3 from, Vector3 to) => Physics.IsFree(from + knees, to + knees, LayerMask.Barriers);

    /// <summary>As far from one place towards another as his shoulders let him.</summary>
    public static Vector3 Reach(Vector3 from, Vector3 to)
    {
        var ray = Ray.Between(from + knees, to + knees, Shoulders);
        return Physics.Cast(ray, LayerMask.Barriers, out var wall) ? from + ray.Along.ToDirection() * wall.Distance : to;
    }

    /// <summary>The nearest place where somebody can stand who comes down from above. In the middle of a large building it stays where it was.</summary>
    /// <param name="ground">from which he can walk on; null where he can everywhere</param>
    public static Vector3 FindRoom(Vector3 place, OpenGround? ground)
    {
        const float Step = 0.5f, Farthest = 12, Turn = 20;
        Collider[] inTheWay = [null!];
        for (var away = 0f; away <= Farthest; away += Step)
        {
            for (var yaw = 0f; yaw < 360; yaw += Turn)
            {
                var beside = place + Vector3.Transform(new Vector3(0, 0, away), Turning.FromYaw(yaw));
                if (ground?.IsAt(beside) != false && Physics.Overlap(beside + knees, Shoulders, LayerMask.Barriers, inTheWay) == 0)
                    return beside;
            }
        }
        return place;
    }
}
