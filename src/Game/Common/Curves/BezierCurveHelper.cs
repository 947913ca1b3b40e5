namespace Game;

/// <summary>Places on Bézier curves of up to 12 points.</summary>
public static class BezierCurveHelper
{
    private const int MostPoints = 12;

    private static readonly int[][] binomicalCoefficients = [.. Enumerable.Range(0, MostPoints).Select(MakeRow)];

    /// <summary>From 0 at the first point to 1 at the last. Before 0 the curve goes on.</summary>
    public static Vector3 GetBezierPositionForTime(float time, IReadOnlyList<Vector3> bezierPoints)
    {
        var last = bezierPoints.Count - 1;
        if (last < 1)
            return last < 0 ? Vector3.Zero : bezierPoints[0];
        if (last >= MostPoints)
        {
            Log.Warn($"A curve has {bezierPoints.Count} points, and {MostPoints} are the most: only its end is used.");
            return bezierPoints[last];
        }
        time = MathF.Min(time, 1);
        var position = Vector3.Zero;
        for (var i = 0; i <= last; i++)
            position += binomicalCoefficients[last][i] * MathF.Pow(1 - time, last - i) * MathF.Pow(time, i) * bezierPoints[i];
        return position;
    }

    /// <summary>With a step that divides 1, from the first point to the last.</summary>
    public static List<Vector3> GetPositionsByBezierPoints(IReadOnlyList<Vector3> bezierPoints, float stepTime) => Sample(bezierPoints, stepTime, 1.05f);

    /// <summary>Rounds the corner between two lines, from so far before it to so far before the next point.</summary>
    public static List<Vector3> RoundLine(Vector3 centerPosition, Vector3 nextPosition, Vector3 previousPosition, float roundDistance, float roundStep)
    {
        var arriving = (centerPosition - previousPosition).ToDirection();
        var leaving = (nextPosition - centerPosition).ToDirection();
        return Sample([centerPosition - arriving * roundDistance, centerPosition, nextPosition - leaving * roundDistance], roundStep, 1.00001f);
    }

    /// <summary>A step that leads nowhere gives the first point only.</summary>
    private static List<Vector3> Sample(IReadOnlyList<Vector3> points, float step, float end)
    {
        var positions = new List<Vector3>();
        for (var time = 0f; time < end; time += step)
        {
            positions.Add(GetBezierPositionForTime(time, points));
            if (!(step > 0))
                break;
        }
        return positions;
    }

    private static int[] MakeRow(int number)
    {
        var row = new int[number + 1];
        row[0] = 1;
        for (var i = 1; i <= number; i++)
            row[i] = row[i - 1] * (number - i + 1) / i;
        return row;
    }
}
