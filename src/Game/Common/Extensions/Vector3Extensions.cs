namespace Game;

public static class Vector3Extensions
{
    private const float Shortest = 1e-5f;

    /// <summary>Too short to point anywhere.</summary>
    public static bool IsNothing(this Vector3 vector) => vector.LengthSquared() < Shortest * Shortest;

    /// <summary>The same direction with the length 1. Nothing stays nothing.</summary>
    public static Vector3 ToDirection(this Vector3 vector)
    {
        var length = vector.Length();
        return length > Shortest ? vector / length : Vector3.Zero;
    }

    /// <summary>Degrees from 0 to 180; 0 for nothing.</summary>
    public static float AngleTo(this Vector3 one, Vector3 other)
    {
        var lengths = one.Length() * other.Length();
        return lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(one, other) / lengths, -1, 1)));
    }

    public static bool Approximately(this Vector3 a, Vector3 b) =>
        FloatExtensions.Approximately(a.X, b.X) && FloatExtensions.Approximately(a.Y, b.Y) && FloatExtensions.Approximately(a.Z, b.Z);

    public static Vector2 ToVector2(this Vector3 vector) => new(vector.X, vector.Y);

    /// <summary>A copy with the given parts replaced.</summary>
    public static Vector3 SetValues(this Vector3 vector, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        new(float.IsNaN(x) ? vector.X : x, float.IsNaN(y) ? vector.Y : y, float.IsNaN(z) ? vector.Z : z);

    /// <summary>A copy with the given parts added.</summary>
    public static Vector3 AddValues(this Vector3 vector, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        vector + new Vector3(float.IsNaN(x) ? 0 : x, float.IsNaN(y) ? 0 : y, float.IsNaN(z) ? 0 : z);

    /// <summary>Turns against a positive yaw.</summary>
    public static Vector3 RotatePointByYAxis(this Vector3 vector, float angleInRad) => vector.RotatePointByYAxis(MathF.SinCos(angleInRad));

    /// <summary>For an angle that stays the same.</summary>
    public static Vector3 RotatePointByYAxis(this Vector3 vector, (float Sine, float Cosine) angle) =>
        new(angle.Cosine * vector.X - angle.Sine * vector.Z, vector.Y, angle.Cosine * vector.Z + angle.Sine * vector.X);

    /// <summary>Degrees from one direction to the other, the short way; above 0 for a positive turn about the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis)
    {
        var cross = Vector3.Cross(from, to);
        var angle = float.RadiansToDegrees(MathF.Atan2(cross.Length(), Vector3.Dot(from, to)));
        return Vector3.Dot(axis, cross) >= 0 ? angle : -angle;
    }

    /// <summary>One divided by each part.</summary>
    public static Vector3 Invert(this Vector3 vector) => Vector3.One / vector;

    /// <summary>Any three angles, in degrees.</summary>
    public static Vector3 RandomAngle() => new(Dice.Game.Between(0f, 360f), Dice.Game.Between(0f, 360f), Dice.Game.Between(0f, 360f));
}
