namespace Engine;

/// <summary>A view that a camera can take.</summary>
/// <param name="Reach">metres to what it looks at; 0 when that is nothing in particular</param>
internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, float Lens, float Shake, float Reach)
{
    private Vector3 Goal => Position + Vector3.Transform(Vector3.UnitZ, Rotation) * Reach;

    /// <summary>Between two that look at something it swings round that, and never loses sight of it.</summary>
    public static CameraPose Mix(CameraPose from, CameraPose to, float share)
    {
        var (position, rotation) = (Vector3.Lerp(from.Position, to.Position, share), Quaternion.Slerp(from.Rotation, to.Rotation, share));
        var reach = float.Lerp(from.Reach, to.Reach, share);
        if (from.Reach > 0 && to.Reach > 0)
        {
            var (old, wanted) = (Turning.ToAngles(from.Rotation), Turning.ToAngles(to.Rotation));
            var turn = new Vector3(Turning.Shortest(old.X, wanted.X), Turning.Shortest(old.Y, wanted.Y), 0);
            rotation = Turning.FromAngles(old + turn * share);
            position = Vector3.Lerp(from.Goal, to.Goal, share) - Vector3.Transform(Vector3.UnitZ, rotation) * reach;
        }
        return new CameraPose(position, rotation, float.Lerp(from.Lens, to.Lens, share), float.Lerp(from.Shake, to.Shake, share), reach);
    }
}
