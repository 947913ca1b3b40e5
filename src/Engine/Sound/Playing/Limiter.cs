namespace Engine;

/// <summary>Sees each peak two milliseconds before it is heard and turns the whole mix down in time, so that nothing ever clips.</summary>
internal sealed class Limiter
{
    /// <summary>Samples.</summary>
    private const int Ahead = 96, Late = Peaks.Late, Delay = Ahead + Late;
    private const float Top = 0.84f;

    private static readonly float recovery = (float)Math.Exp(-1 / (0.14 * Mixer.Rate));

    private readonly Peaks leftPeaks = new(), rightPeaks = new();
    private readonly float[] left = new float[Delay], right = new float[Delay];
    private readonly float[] wanted = [.. Enumerable.Repeat(1f, Ahead)], recent = [.. Enumerable.Repeat(1f, Ahead)];
    private float held = 1, sum = Ahead;
    private int at, heard;

    public void Apply(Span<float> toLeft, Span<float> toRight)
    {
        for (var i = 0; i < toLeft.Length; i++)
        {
            var peak = Math.Max(leftPeaks.Next(toLeft[i]), rightPeaks.Next(toRight[i]));
            wanted[at] = peak > Top ? Top / peak : 1;
            held = Math.Min(Lowest(), 1 - (1 - held) * recovery);

            // The average over the look-ahead turns each step into a ramp that is complete when the peak comes out.
            sum += held - recent[at];
            recent[at] = held;
            var gain = Math.Min(1, sum / Ahead);
            (toLeft[i], left[heard]) = (left[heard] * gain, toLeft[i]);
            (toRight[i], right[heard]) = (right[heard] * gain, toRight[i]);
            if (++at == Ahead)
                at = 0;
            if (++heard == Delay)
                heard = 0;
        }
    }

    private float Lowest()
    {
        var lowest = 1f;
        foreach (var gain in wanted)
            lowest = Math.Min(lowest, gain);
        return lowest;
    }
}
