using System.Runtime.CompilerServices;

namespace Engine;

public enum HissKind { White, Pink, Brown, Crackle }

/// <summary>Air, dust, fire and thunder.</summary>
public sealed class Hiss : SoundLayer
{
    public HissKind Kind { get; init; }

    /// <summary>Crackle only: pops a second.</summary>
    public double Pops { get; init; } = 60;

    internal override void Fill(Span<float> samples, Rendering rendering)
    {
        rendering.Grains.Fill(samples);
        switch (Kind)
        {
            case HissKind.Pink:
                MakePink(samples);
                break;
            case HissKind.Brown:
                MakeBrown(samples);
                break;
            case HissKind.Crackle:
                MakeCrackle(samples, rendering.Grains);
                break;
        }
    }

    /// <summary>Three slow followers that add up to a fall of 3 decibels an octave (Paul Kellet's).</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void MakePink(Span<float> samples)
    {
        float slow = 0, middle = 0, fast = 0;
        foreach (ref var sample in samples)
        {
            slow = 0.99765f * slow + sample * 0.0990460f;
            middle = 0.96300f * middle + sample * 0.2965164f;
            fast = 0.57000f * fast + sample * 1.0526913f;
            sample = (slow + middle + fast + sample * 0.1848f) * 0.35f;
        }
    }

    private static void MakeBrown(Span<float> samples)
    {
        var slow = 0f;
        foreach (ref var sample in samples)
        {
            slow = 0.985f * slow + sample * 0.09f;
            sample = slow * 2;
        }
    }

    private void MakeCrackle(Span<float> samples, Grains grains)
    {
        var pop = 0f;
        var rare = 1 - 2 * Pops / Mixer.Rate;
        foreach (ref var sample in samples)
        {
            pop = sample > rare ? grains.Next() : pop * 0.9f;
            sample = pop;
        }
    }
}
