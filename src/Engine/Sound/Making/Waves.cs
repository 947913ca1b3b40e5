using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Draws waves into samples. Phases are counted in turns; steps are rounded off, so that high notes stay clean.</summary>
internal static class Waves
{
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Waveform form, Span<float> samples, ref float phase, float step, float gain)
    {
        var x = phase;
        foreach (ref var sample in samples)
        {
            sample += gain * form switch
            {
                Waveform.Sine => Sine(x),
                Waveform.Triangle => Math.Abs(4 * (x < 0.25f ? x + 0.75f : x - 0.25f) - 2) - 1,
                Waveform.Saw => 2 * x - 1 - Corner(x, step),
                _ => (x < 0.5f ? 1 : -1) + Corner(x, step) - Corner(x < 0.5f ? x + 0.5f : x - 0.5f, step),
            };
            if ((x += step) >= 1)
                x--;
        }
        phase = x;
    }

    /// <summary>A sine pushed back and forth by another: anything from a bell to a lightning bolt.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void AddBent(Span<float> samples, ref float phase, float step, ref float bending, float bendStep, float depth, float gain)
    {
        foreach (ref var sample in samples)
        {
            var turns = phase + depth / MathF.Tau * Sine(bending);
            sample += gain * Sine(turns - MathF.Floor(turns));
            if ((phase += step) >= 1)
                phase--;
            if ((bending += bendStep) >= 1)
                bending--;
        }
    }

    /// <summary>A parabola through the sine's zeros and peaks, corrected once: within 0.1 %.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Sine(float turns)
    {
        var x = turns > 0.5f ? turns - 1 : turns;
        var y = x * (8 - 16 * Math.Abs(x));
        return y * (0.775f + 0.225f * Math.Abs(y));
    }

    /// <summary>Rounds off the step of a saw next to its phase 0.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Corner(float x, float step)
    {
        if (x >= step && x <= 1 - step)
            return 0;
        if (x < step)
        {
            x /= step;
            return x + x - x * x - 1;
        }
        x = (x - 1) / step;
        return x * x + x + x + 1;
    }
}
