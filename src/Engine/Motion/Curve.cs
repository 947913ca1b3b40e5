namespace Engine;

/// <summary>A point of a <see cref="Curve"/>; slopes that are left out follow the neighbours.</summary>
public readonly record struct CurveKey(float Time, float Value, float? SlopeBefore = null, float? SlopeAfter = null);

/// <summary>A value over time, drawn through keys. Outside its keys it holds the end values.</summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException("A curve needs at least one key.");
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (one, other) => one.Time.CompareTo(other.Time));
    }

    /// <summary>Smooth through points: <c>Curve.Through((0, 0), (0.6f, 1.2f), (1, 1))</c></summary>
    public static Curve Through(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = new CurveKey(points[i].Time, points[i].Value);
        return new Curve(keys);
    }

    /// <summary>A straight line; without numbers from (0, 0) to (1, 1).</summary>
    public static Curve Line(float from = 0, float to = 1, float seconds = 1)
    {
        var slope = (to - from) / seconds;
        return new Curve(new CurveKey(0, from, slope, slope), new CurveKey(seconds, to, slope, slope));
    }

    public ReadOnlySpan<CurveKey> Keys => keys;

    /// <summary>The time of the last key.</summary>
    public float End => keys[^1].Time;

    public float At(float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return Between(i - 1, i, time);
        }
        return keys[^1].Value;
    }

    private float Between(int before, int after, float time)
    {
        var (from, to) = (keys[before], keys[after]);
        var span = to.Time - from.Time;
        var share = (time - from.Time) / span;
        var (square, cube) = (share * share, share * share * share);
        return (2 * cube - 3 * square + 1) * from.Value + (cube - 2 * square + share) * span * (from.SlopeAfter ?? SlopeAt(before))
            + (3 * square - 2 * cube) * to.Value + (cube - square) * span * (to.SlopeBefore ?? SlopeAt(after));
    }

    private float SlopeAt(int key)
    {
        var (before, after) = (keys[Math.Max(0, key - 1)], keys[Math.Min(keys.Length - 1, key + 1)]);
        return after.Time > before.Time ? (after.Value - before.Value) / (after.Time - before.Time) : 0;
    }
}
