using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Sums about rotations, shared by nodes, cameras and aiming.</summary>
public static class Turning
{
    /// <summary>Cosine of half of 30°.</summary>
    private const float Close = 0.966f;

    /// <summary>Degrees (pitch, yaw, roll), applied roll, pitch, yaw.</summary>
    public static Quaternion FromAngles(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(degrees.Y), float.DegreesToRadians(degrees.X), float.DegreesToRadians(degrees.Z));

    public static Quaternion FromYaw(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));

    /// <summary>Each from 0 to 360.</summary>
    public static Vector3 ToAngles(Quaternion turn)
    {
        var sine = Math.Clamp(2 * (turn.W * turn.X - turn.Y * turn.Z), -1, 1);
        float pitch, yaw, roll;
        if (MathF.Abs(sine) > 0.99999f)
        {
            pitch = MathF.CopySign(MathF.PI / 2, sine);
            yaw = MathF.Atan2(-2 * (turn.X * turn.Z - turn.W * turn.Y), 1 - 2 * (turn.Y * turn.Y + turn.Z * turn.Z));
            roll = 0;
        }
        else
        {
            pitch = MathF.Asin(sine);
            yaw = MathF.Atan2(2 * (turn.X * turn.Z + turn.W * turn.Y), 1 - 2 * (turn.X * turn.X + turn.Y * turn.Y));
            roll = MathF.Atan2(2 * (turn.X * turn.Y + turn.W * turn.Z), 1 - 2 * (turn.X * turn.X + turn.Z * turn.Z));
        }
        return new Vector3(Circle(pitch), Circle(yaw), Circle(roll));

        static float Circle(float radians)
        {
            var degrees = float.RadiansToDegrees(radians);
            return degrees < 0 ? degrees + 360 : degrees;
        }
    }

    /// <summary>Where somebody turned so looks.</summary>
    public static Vector3 Ahead(Quaternion turn) =>
        new(2 * (turn.X * turn.Z + turn.W * turn.Y), 2 * (turn.Y * turn.Z - turn.W * turn.X), 1 - 2 * (turn.X * turn.X + turn.Y * turn.Y));

    /// <summary>Looks along a direction with the head up.</summary>
    public static Quaternion Towards(Vector3 direction)
    {
        var flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        var yaw = flat < 1e-6f ? (Sine: 0, Cosine: 1) : Half(direction.X / flat, direction.Z / flat);
        if (direction.Y == 0)
            return new Quaternion(0, yaw.Sine, 0, yaw.Cosine);
        var length = direction.Length();
        var pitch = Half(-direction.Y / length, flat / length);
        return new Quaternion(pitch.Sine * yaw.Cosine, pitch.Cosine * yaw.Sine, -pitch.Sine * yaw.Sine, pitch.Cosine * yaw.Cosine);
    }

    /// <summary>A share of the way from one rotation to another. Between close ones the straight way is as good as the round one, and much quicker.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)] // to hand over two rotations takes as long as to blend them
    public static Quaternion Blend(Quaternion from, Quaternion to, float share)
    {
        var likeness = Quaternion.Dot(from, to);
        if (MathF.Abs(likeness) <= Close)
            return Quaternion.Slerp(from, to, share);
        var blend = from * (1 - share) + to * MathF.CopySign(share, likeness);
        return blend * (1.5f - blend.LengthSquared() / 2); // so near 1 already, it needs no root to be as long
    }

    /// <summary>Sine and cosine of half an angle.</summary>
    private static (float Sine, float Cosine) Half(float sine, float cosine)
    {
        if (cosine > 0)
        {
            var half = MathF.Sqrt((1 + cosine) / 2);
            return (sine / (2 * half), half);
        }
        var other = MathF.CopySign(MathF.Sqrt((1 - cosine) / 2), sine);
        return (other, sine / (2 * other));
    }

    /// <summary>Up lies along a direction, by the shortest turn.</summary>
    public static Quaternion UpTowards(Vector3 direction)
    {
        var length = direction.Length();
        if (length < 1e-5f)
            return Quaternion.Identity;
        var up = direction.Y / length;
        return up < -0.99999f
            ? new Quaternion(1, 0, 0, 0)
            : Quaternion.Normalize(new Quaternion(direction.Z / length, 0, -direction.X / length, 1 + up));
    }

    /// <summary>From one heading to another the short way, in degrees from −180 to 180.</summary>
    public static float Shortest(float from, float to)
    {
        var difference = (to - from) % 360;
        return difference > 180 ? difference - 360 : difference < -180 ? difference + 360 : difference;
    }

    /// <summary>Turns by at most so many degrees.</summary>
    public static Quaternion Step(Quaternion from, Quaternion to, float mostDegrees)
    {
        var between = float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(from, to)))));
        return between <= mostDegrees ? to : Quaternion.Slerp(from, to, mostDegrees / between);
    }

    /// <summary>Part by part; a part that would be divided by nothing is nothing.</summary>
    internal static Vector3 Share(Vector3 of, Vector3 by) =>
        new(by.X == 0 ? 0 : of.X / by.X, by.Y == 0 ? 0 : of.Y / by.Y, by.Z == 0 ? 0 : of.Z / by.Z);
}
