namespace Game;

/// <summary>A line on the ground: an ellipse, a ray at an angle, or a curve through control points.</summary>
public sealed class Lines
{
    /// <summary>Of all its points.</summary>
    public float yPosition;

    public bool isEllipse;
    public Vector3 ellipsePosition;

    /// <summary>Half the ellipse's length along its own x and z.</summary>
    public float a, b;

    /// <summary>Degrees.</summary>
    public float rotationAngle;

    /// <summary>The ray begins at the first one.</summary>
    public List<Vector3> beziePoints = [];

    public bool useAngle;

    /// <summary>Length and direction (degrees) of the ray.</summary>
    public float magnitude, angle;

    /// <summary>Hundredths of the whole between two points.</summary>
    public int step = 1;

    public List<Vector3> GetPositions()
    {
        var positions = new List<Vector3>();
        for (var share = 0; share <= 100; share += Math.Max(1, step))
            positions.Add(At(share * 0.01f) with { Y = yPosition });
        return positions;
    }

    private Vector3 At(float share)
    {
        if (isEllipse)
        {
            var (sine, cosine) = MathF.SinCos(share * MathF.Tau);
            return ellipsePosition + Turn(rotationAngle, cosine * a, sine * b);
        }
        return useAngle ? beziePoints[0] + Turn(angle, magnitude * share, 0) : BezierCurveHelper.GetBezierPositionForTime(share, beziePoints);
    }

    private static Vector3 Turn(float degrees, float x, float z)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector3(x * cosine - z * sine, 0, x * sine + z * cosine);
    }
}
