using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The rise, stay and fall of a layer's loudness.</summary>
internal static class Envelope
{
    /// <summary>How many times e a decay falls, on top of a straight line to silence.</summary>
    public const double Steepness = 5;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Shape(Span<float> samples, double attack, double hold)
    {
        var rise = Math.Min((int)(attack * Mixer.Rate), samples.Length);
        for (var i = 0; i < rise; i++)
            samples[i] *= (float)i / rise;

        var falling = samples[Math.Min((int)((attack + hold) * Mixer.Rate), samples.Length)..];
        double gain = 1, step = Math.Exp(-Steepness / Math.Max(falling.Length, 1));
        float left = 1, less = 1f / Math.Max(falling.Length, 1);
        foreach (ref var sample in falling)
        {
            sample *= (float)gain * left;
            gain *= step;
            left -= less;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Tremble(Span<float> samples, Wobble wobble)
    {
        float turn = 0, step = (float)(wobble.Rate / Mixer.Rate), half = (float)wobble.Depth / 2;
        foreach (ref var sample in samples)
        {
            sample *= 1 - half + half * Waves.Sine(turn);
            if ((turn += step) >= 1)
                turn--;
        }
    }

    /// <summary>Glides from one chance loudness to the next, softly at both.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Disturb(Span<float> samples, Unrest unrest, Grains grains)
    {
        float depth = (float)unrest.Depth, from = Next(), to = Next(), along = 0, step = (float)(unrest.Rate / Mixer.Rate);
        foreach (ref var sample in samples)
        {
            sample *= from + (to - from) * along * along * (3 - 2 * along);
            if ((along += step) < 1)
                continue;
            along--;
            (from, to) = (to, Next());
        }

        float Next() => 1 - depth * (0.5f + 0.5f * grains.Next());
    }

    /// <summary>Fades both ends so that they add up to a steady loudness where a loop closes.</summary>
    public static void Seam(Span<float> samples)
    {
        var seam = Recording.Count(Rendering.Seam);
        for (var i = 0; i < seam; i++)
        {
            var gain = (float)Math.Sin((i + 0.5) / seam * Math.PI / 2);
            samples[i] *= gain;
            samples[^(i + 1)] *= gain;
        }
    }
}
