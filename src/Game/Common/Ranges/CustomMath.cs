namespace Game;

/// <summary>Headings about the upright axis: 0 along +z, 90 along +x.</summary>
public static class CustomMath
{
    public static float YAngle(Vector3 point) => float.RadiansToDegrees(MathF.Atan2(point.X, point.Z));

    public static float YAngleBetweenPoints(Vector3 begin, Vector3 end) => YAngle(end - begin);
}
