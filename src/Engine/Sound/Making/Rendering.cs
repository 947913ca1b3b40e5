namespace Engine;

/// <summary>A sound in the making: its own chance, its own slightly different pitch, and the samples that its layers add up to.</summary>
internal sealed class Rendering(int seed, double pitch, double loop, float[] left, float[] right)
{
    /// <summary>Seconds over which a sustained layer blends from a loop's end into its start.</summary>
    public const double Seam = 0.12;

    private double later, louder = 1, aside;

    public Grains Grains { get; private init; } = new(seed);
    public double Pitch => pitch;

    /// <summary>Seconds of a round; 0 for a sound that ends.</summary>
    public double Loop => loop;

    /// <summary>The same rendering for a part of the sound that starts later, softer and further aside.</summary>
    public Rendering Within(double at, double decibels, double pan) => new(0, pitch, loop, left, right)
    {
        Grains = Grains, later = later + at, louder = louder * Decibels.ToGain(decibels), aside = aside + pan,
    };

    public void Add(ReadOnlySpan<float> samples, double at, double gain, double pan)
    {
        gain *= louder;
        if (ReferenceEquals(left, right))
        {
            Mix(samples, left, at, gain);
            return;
        }
        var (toLeft, toRight) = Panning.Shares(pan + aside);
        Mix(samples, left, at, gain * toLeft);
        Mix(samples, right, at, gain * toRight);
    }

    public void Add(Recording recording, double at, double gain)
    {
        Mix(recording.Left, left, at, gain * louder);
        if (!ReferenceEquals(left, right))
            Mix(recording.Right, right, at, gain * louder);
    }

    /// <summary>What runs past the end of a loop sounds on at its start.</summary>
    private void Mix(ReadOnlySpan<float> from, float[] to, double at, double gain)
    {
        var target = (int)((at + later) * Mixer.Rate);
        while (from.Length > 0 && (loop > 0 || target < to.Length))
        {
            target %= to.Length;
            var run = Math.Min(from.Length, to.Length - target);
            for (var i = 0; i < run; i++)
                to[target + i] += from[i] * (float)gain;
            from = from[run..];
            target += run;
        }
    }
}
