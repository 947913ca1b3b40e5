namespace Engine;

/// <summary>
/// A way through space, walked at constant speed. One path can be drawn anew for each flight, at no cost:
/// <c>path.Smooth(start, top, end)</c>
/// </summary>
public sealed class Path
{
    private const int UsualSamples = 10;

    /// <summary>How far ahead the direction is read, as a share of the whole.</summary>
    private const float LookAhead = 0.01f;

    private readonly List<Vector3> dots = [];

    /// <summary>Metres from the start to each dot.</summary>
    private readonly List<float> distances = [];

    /// <summary>The dot at each point that the path was drawn through.</summary>
    private readonly List<int> points = [];

    public float Length => distances.Count == 0 ? 0 : distances[^1];

    public Path Straight(params ReadOnlySpan<Vector3> through)
    {
        Clear();
        foreach (var point in through)
            AddPoint(point);
        return this;
    }

    /// <summary>A soft curve through all points.</summary>
    public Path Smooth(params ReadOnlySpan<Vector3> through) => Smooth(UsualSamples, through);

    public Path Smooth(int samplesBetween, params ReadOnlySpan<Vector3> through)
    {
        Clear();
        for (var i = 0; i < through.Length; i++)
        {
            if (i > 0)
            {
                var (from, to) = (through[i - 1], through[i]);
                var before = i > 1 ? through[i - 2] : 2 * from - to;
                var after = i + 1 < through.Length ? through[i + 1] : 2 * to - from;
                for (var sample = 1; sample < samplesBetween; sample++)
                    AddDot(Soft(before, from, to, after, (float)sample / samplesBetween));
            }
            AddPoint(through[i]);
        }
        return this;
    }

    /// <summary>A cubic Bézier curve: it leaves towards the first control point and arrives from the second.</summary>
    public Path Bezier(Vector3 start, Vector3 end, Vector3 control, Vector3 otherControl, int samples = 2 * UsualSamples)
    {
        Clear();
        AddPoint(start);
        for (var sample = 1; sample < samples; sample++)
            AddDot(BezierAt(start, control, otherControl, end, (float)sample / samples));
        AddPoint(end);
        return this;
    }

    /// <summary>Fills the buffer with places on a cubic Bézier curve, the first on its start and the last on its end.</summary>
    public static void SampleBezier(Vector3 start, Vector3 control, Vector3 otherControl, Vector3 end, Span<Vector3> into)
    {
        for (var i = 0; i < into.Length; i++)
            into[i] = BezierAt(start, control, otherControl, end, into.Length > 1 ? i / (into.Length - 1f) : 0);
    }

    /// <summary>The place at a share of the length.</summary>
    public Vector3 At(float share)
    {
        if (dots.Count < 2)
            return dots.Count == 0 ? Vector3.Zero : dots[0];
        var distance = Math.Clamp(share, 0, 1) * Length;
        var after = distances.BinarySearch(distance);
        after = Math.Clamp(after < 0 ? ~after : after, 1, dots.Count - 1);
        var span = distances[after] - distances[after - 1];
        return span <= 0 ? dots[after] : Vector3.Lerp(dots[after - 1], dots[after], (distance - distances[after - 1]) / span);
    }

    /// <summary>Where it leads from there; of no length on a path of no length.</summary>
    public Vector3 DirectionAt(float share)
    {
        var from = Math.Clamp(share, 0, 1 - LookAhead);
        var way = At(from + LookAhead) - At(from);
        return way.LengthSquared() < 1e-12f ? Vector3.Zero : Vector3.Normalize(way);
    }

    /// <summary>The last of its points that has been reached at a share of the length.</summary>
    public int PointReachedAt(float share)
    {
        var distance = share * Length + 1e-4f;
        var reached = 0;
        while (reached + 1 < points.Count && distances[points[reached + 1]] <= distance)
            reached++;
        return reached;
    }

    private static Vector3 Soft(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float share)
    {
        var (square, cube) = (share * share, share * share * share);
        return 0.5f * (2 * from + (to - before) * share + (2 * before - 5 * from + 4 * to - after) * square + (3 * from - before - 3 * to + after) * cube);
    }

    private static Vector3 BezierAt(Vector3 start, Vector3 control, Vector3 otherControl, Vector3 end, float share)
    {
        var rest = 1 - share;
        return rest * rest * rest * start + 3 * rest * rest * share * control + 3 * rest * share * share * otherControl + share * share * share * end;
    }

    private void Clear()
    {
        dots.Clear();
        distances.Clear();
        points.Clear();
    }

    private void AddPoint(Vector3 point)
    {
        points.Add(dots.Count);
        AddDot(point);
    }

    private void AddDot(Vector3 dot)
    {
        distances.Add(dots.Count == 0 ? 0 : Length + Vector3.Distance(dots[^1], dot));
        dots.Add(dot);
    }
}
