namespace Engine;

/// <summary>The last steps of every sound: warmth, the wanted loudness, no peak over the top, no silent end.</summary>
internal static class Finish
{
    private const float Knee = 0.6f, Top = 0.94f;
    private const float Silence = 0.0006f;
    private const int FadeSamples = 200;

    public static void Apply(float[] left, float[] right, double drive, double loudness)
    {
        if (drive > 0)
        {
            Warm(left, drive);
            if (!ReferenceEquals(left, right))
                Warm(right, drive);
        }
        // Rounding peaks costs loudness, so a second pass makes up for it.
        if (Level(left, right, loudness))
            Level(left, right, loudness);
    }

    public static Recording Trim(float[] left, float[] right)
    {
        var end = left.Length;
        while (end > 1 && Math.Abs(left[end - 1]) < Silence && Math.Abs(right[end - 1]) < Silence)
            end--;
        var isMono = ReferenceEquals(left, right);
        left = Shorten(left, end);
        return new Recording(left, isMono ? left : Shorten(right, end));
    }

    private static float[] Shorten(float[] samples, int end)
    {
        var shorter = samples[..end];
        var fade = Math.Min(end, FadeSamples);
        for (var i = 0; i < fade; i++)
            shorter[^(i + 1)] *= (float)i / fade;
        return shorter;
    }

    private static void Warm(float[] samples, double drive)
    {
        var peak = samples.Max(Math.Abs);
        foreach (ref var sample in samples.AsSpan())
            sample /= peak;
        Saturation.Apply(samples, drive);
    }

    /// <summary>Returns whether any peak had to be rounded.</summary>
    private static bool Level(float[] left, float[] right, double loudness)
    {
        var gain = (float)Decibels.ToGain(loudness - Loudness.Loudest(left, right));
        var isRounded = Scale(left, gain);
        return ReferenceEquals(left, right) ? isRounded : Scale(right, gain) | isRounded;
    }

    private static bool Scale(float[] samples, float gain)
    {
        var isRounded = false;
        foreach (ref var sample in samples.AsSpan())
        {
            sample *= gain;
            var over = Math.Abs(sample) - Knee;
            if (over <= 0)
                continue;
            sample = Math.Sign(sample) * (Knee + (Top - Knee) * Saturation.Curve(over / (Top - Knee)));
            isRounded = true;
        }
        return isRounded;
    }
}
