namespace Engine;

/// <summary>Turns a bone, which looks forward at rest, towards a place: a neck, a head, an eye.</summary>
public sealed class Aim : BoneGuide
{
    /// <summary>Where it looks. Without one the bone does as the moves say.</summary>
    public Node? Target { get; set; }

    /// <summary>How far it turns, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    public float MostDegrees { get; set; } = 80;

    internal override void Bend(Vector3 pivot, ref Matrix4x4 bone)
    {
        if (!IsEnabled || Weight <= 0 || !Target.Exists())
            return;
        var at = Vector3.Transform(pivot, bone);
        var way = Animator.Node.ToLocalPoint(Target.Position) - at;
        if (way.LengthSquared() < 1e-6f)
            return;
        way = Vector3.Normalize(way);
        var front = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitZ, bone));
        var axis = Vector3.Cross(front, way);
        if (axis.LengthSquared() < 1e-8f)
            return;
        var angle = MathF.Min(MathF.Acos(Math.Clamp(Vector3.Dot(front, way), -1, 1)), float.DegreesToRadians(MostDegrees)) * Weight * Animator.Grip;
        bone *= Matrix4x4.CreateFromAxisAngle(Vector3.Normalize(axis), angle);
        bone.Translation += at - Vector3.Transform(pivot, bone);
    }
}
