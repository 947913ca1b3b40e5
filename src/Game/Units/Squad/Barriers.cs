namespace Game;

/// <summary>Where somebody on foot can walk in a straight line.</summary>
internal static class Barriers
{
    public const float Shoulders = 0.35f;

    /// <summary>Lower things do not stop anybody.</summary>
    public static readonly Vector3 Knees = new(0, 0.5f, 0);

    public static bool IsWayFree(Vector3 from, Vector3 to) => Physics.IsFree(from + Knees, to + Knees, LayerMask.Barriers);

    /// <summary>As far from one place towards another as his shoulders let him.</summary>
    public static Vector3 Reach(Vector3 from, Vector3 to)
    {
        var ray = Ray.Between(from + Knees, to + Knees, Shoulders);
        return Physics.Cast(ray, LayerMask.Barriers | 1u << Layer.Chasm, out var wall) ? from + ray.Along.ToDirection() * wall.Distance : to;
    }
}
