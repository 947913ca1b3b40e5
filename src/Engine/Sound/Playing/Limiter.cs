namespace Engine;

/// <summary>Sees each peak two milliseconds before it is heard and turns the whole mix down in time, so that nothing ever clips.</summary>
internal sealed class Limiter
{
    private const int Ahead = 96;
    private const float Top = 0.89f;

    private static readonly float recovery = (float)Math.Exp(-1 / (0.14 * Mixer.Rate));

    private readonly float[] left = new float[Ahead], right = new float[Ahead];
    private readonly float[] wanted = [.. Enumerable.Repeat(1f, Ahead)], recent = [.. Enumerable.Repeat(1f, Ahead)];
    private float held = 1, sum = Ahead;
    private int at;

    public void Apply(Span<float> toLeft, Span<float> toRight)
    {
        for (var i = 0; i < toLeft.Length; i++)
        {
            var peak = Math.Max(Math.Abs(toLeft[i]), Math.Abs(toRight[i]));
            wanted[at] = peak > Top ? Top / peak : 1;
            held = Math.Min(Lowest(), 1 - (1 - held) * recovery);

            // The average over the look-ahead turns each step into a ramp that is complete when the peak comes out.
            sum += held - recent[at];
            recent[at] = held;
            var gain = Math.Min(1, sum / Ahead);
            (toLeft[i], left[at]) = (left[at] * gain, toLeft[i]);
            (toRight[i], right[at]) = (right[at] * gain, toRight[i]);
            if (++at == Ahead)
                at = 0;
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
