namespace Engine;

/// <summary>A view that a camera can take.</summary>
internal readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, float Lens, float Shake)
{
    public static CameraPose Mix(CameraPose from, CameraPose to, float share) => new(
        Vector3.Lerp(from.Position, to.Position, share),
        Quaternion.Slerp(from.Rotation, to.Rotation, share),
        float.Lerp(from.Lens, to.Lens, share),
        float.Lerp(from.Shake, to.Shake, share));
}
