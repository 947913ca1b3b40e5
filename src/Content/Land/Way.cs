namespace Content;

/// <summary>A road, path or river through some points (x, z), with rounded bends.</summary>
public sealed record Way(float Width, params Vector2[] Points)
{
    /// <summary>Metres before and after a corner in which the way bends.</summary>
    private const float Bend = 3.2f;
    private const int Steps = 5;

    /// <summary>As short straight stretches.</summary>
    public IEnumerable<(Vector2 From, Vector2 To)> Stretches()
    {
        var last = Points[0];
        for (var i = 1; i + 1 < Points.Length; i++)
        {
            var corner = Points[i];
            var enter = corner + Towards(corner, Points[i - 1]);
            var leave = corner + Towards(corner, Points[i + 1]);
            yield return (last, enter);
            last = enter;
            for (var step = 1; step <= Steps; step++)
            {
                var share = step / (float)Steps;
                var next = Vector2.Lerp(Vector2.Lerp(enter, corner, share), Vector2.Lerp(corner, leave, share), share);
                yield return (last, next);
                last = next;
            }
        }
        yield return (last, Points[^1]);
    }

    private static Vector2 Towards(Vector2 from, Vector2 to)
    {
        var length = Vector2.Distance(from, to);
        return (to - from) * (MathF.Min(Bend, length * 0.48f) / length);
    }
}
