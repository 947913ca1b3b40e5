namespace Content;

/// <summary>Where a weapon is held, seen from the chest at rest. Degrees: pitch lowers the muzzle, yaw turns it to the figure's right.</summary>
public readonly record struct Hold(Vector3 At, float Yaw = 0, float Pitch = 0, float Roll = 0)
{
    public Quaternion Turn => Turning.FromAngles(new Vector3(Pitch, Yaw, Roll));

    public static Hold Between(Hold from, Hold to, float share) => new(Vector3.Lerp(from.At, to.At, share),
        float.Lerp(from.Yaw, to.Yaw, share), float.Lerp(from.Pitch, to.Pitch, share), float.Lerp(from.Roll, to.Roll, share));
}
