using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A plucked string.</summary>
public sealed class Pluck : SoundLayer
{
    /// <summary>Hertz.</summary>
    public double Pitch { get; init; } = 220;

    /// <summary>0 for a thumb on nylon, 1 for a plectrum on steel.</summary>
    public double Bright { get; init; } = 0.4;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal override void Fill(Span<float> samples, Rendering rendering)
    {
        var period = Mixer.Rate / (Pitch * rendering.Pitch);
        var softness = (float)(0.5 - 0.35 * Bright);
        var whole = (int)(period - softness - 0.1);
        var part = period - softness - whole;
        var tuning = (float)((1 - part) / (1 + part));
        var keep = (float)Math.Pow(10, -3 * period / Mixer.Rate / Math.Max(Hold + Decay, 0.05));

        Span<float> loop = new float[whole];
        Pick(loop, rendering.Grains);
        float before = 0, tunedIn = 0, tunedOut = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var now = loop[at];
            samples[i] += now;
            var soft = keep * (now + softness * (before - now));
            before = now;
            tunedOut = tuning * (soft - tunedOut) + tunedIn;
            tunedIn = soft;
            loop[at] = tunedOut;
            if (++at == whole)
                at = 0;
        }
    }

    /// <summary>A burst of noise, softened, and hollowed where the finger plucks.</summary>
    private void Pick(Span<float> loop, Grains grains)
    {
        float smooth = 0, sum = 0;
        var follow = (float)(0.15 + 0.75 * Bright);
        foreach (ref var value in loop)
            value = smooth += follow * (grains.Next() - smooth);
        var raw = loop.ToArray();
        var finger = Math.Max(1, loop.Length / 5);
        for (var i = 0; i < loop.Length; i++)
            sum += loop[i] = raw[i] - raw[(i + finger) % raw.Length];
        foreach (ref var value in loop)
            value -= sum / loop.Length;
    }
}
