using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A state variable filter whose frequency may glide without clicks.</summary>
internal static class Filter
{
    private const int Step = 32;

    private enum Kind { Low, High, Band }

    public static void LowPass(Span<float> samples, Glide frequency, double ring) => Run(samples, frequency, ring, Kind.Low);
    public static void HighPass(Span<float> samples, Glide frequency, double ring) => Run(samples, frequency, ring, Kind.High);
    public static void BandPass(Span<float> samples, Glide frequency, double ring) => Run(samples, frequency, ring, Kind.Band);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Run(Span<float> samples, Glide frequency, double ring, Kind kind)
    {
        float first = 0, second = 0, damping = (float)(1 / ring);
        for (var start = 0; start < samples.Length; start += Step)
        {
            var hertz = Math.Clamp(frequency.At((double)start / Mixer.Rate), 10, Mixer.Rate * 0.45);
            var g = (float)Math.Tan(Math.PI * hertz / Mixer.Rate);
            var a1 = 1 / (1 + g * (g + damping));
            var a2 = g * a1;
            var a3 = g * a2;
            foreach (ref var sample in samples.Slice(start, Math.Min(Step, samples.Length - start)))
            {
                var rest = sample - second;
                var band = a1 * first + a2 * rest;
                var low = second + a2 * first + a3 * rest;
                first = 2 * band - first;
                second = 2 * low - second;
                sample = kind switch
                {
                    Kind.Low => low,
                    Kind.High => sample - damping * band - low,
                    _ => damping * band,
                };
            }
        }
    }
}
