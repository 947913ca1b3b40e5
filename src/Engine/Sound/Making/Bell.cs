using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Something struck that rings on: every material has its own family of overtones.</summary>
public sealed class Bell : SoundLayer
{
    public Overtones Of { get; init; } = Overtones.Glass;

    /// <summary>Hertz of the lowest tone.</summary>
    public double Pitch { get; init; } = 880;

    /// <summary>Decibels for each overtone more than the last: below 0 duller, above 0 brighter.</summary>
    public double Bright { get; init; }

    internal override void Fill(Span<float> samples, Rendering rendering)
    {
        for (var i = 0; i < Of.Partials.Length; i++)
        {
            var (ratio, level, lasting) = Of.Partials[i];
            var hertz = Pitch * rendering.Pitch * ratio * (1 + Of.Uneven * rendering.Grains.Next());
            if (hertz < Mixer.Rate * 0.45)
                Strike(samples, hertz, Decibels.ToGain(level + Bright * i), (Hold + Decay) / (1 / lasting - 1));
        }
    }

    /// <param name="seconds">How soon it dies by itself, on top of the layer's own decay.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Strike(Span<float> samples, double hertz, double gain, double seconds)
    {
        var turn = Math.Tau * hertz / Mixer.Rate;
        var fade = Math.Exp(-Envelope.Steepness / (seconds * Mixer.Rate));
        double turned = 2 * Math.Cos(turn) * fade, faded = fade * fade;
        double last = 0, current = gain * Math.Sin(turn);
        foreach (ref var sample in samples)
        {
            sample += (float)current;
            (last, current) = (current, turned * current - faded * last);
        }
    }
}
