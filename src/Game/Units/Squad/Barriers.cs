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
        return Physics.Cast(ray, LayerMask.Barriers | 1u << Layer.Chasm, out var wall) ? from + ray.Along.ToDirection() * wall.Distance : to;
    }
}
