using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>How loud samples are to an ear in front of small speakers: deep bass hardly counts, the region of speech counts more.</summary>
internal static class Loudness
{
    private const int Window = Mixer.Rate / 10, Hop = Mixer.Rate / 50;
    private const double DeepestHertz = 130;

    /// <summary>Decibels of the loudest tenth of a second.</summary>
    public static double Loudest(float[] left, float[] right)
    {
        const int span = Window / Hop;
        var energies = Energies(left, right);
        double best = 0;
        for (var i = 0; i < energies.Length; i++)
        {
            double sum = 0;
            for (var j = i; j < Math.Min(i + span, energies.Length); j++)
                sum += energies[j];
            best = Math.Max(best, sum / Window);
        }
        return 10 * Math.Log10(best + 1e-12);
    }

    /// <summary>The weighted energy of each fiftieth of a second.</summary>
    private static double[] Energies(float[] left, float[] right)
    {
        var energies = new double[left.Length / Hop + 1];
        Add(left, energies);
        if (ReferenceEquals(left, right))
            return energies;
        Add(right, energies);
        foreach (ref var energy in energies.AsSpan())
            energy /= 2;
        return energies;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Add(float[] samples, double[] energies)
    {
        var k = Math.Tan(Math.PI * DeepestHertz / Mixer.Rate);
        var scale = 1 / (1 + Math.Sqrt(2) * k + k * k);
        double feedback = 2 * (1 - k * k) * scale, further = (1 - Math.Sqrt(2) * k + k * k) * scale;
        double a = 0, b = 0, c = 0, d = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            // The head lifts the treble by 4 decibels (ITU-R BS.1770, at 48 kHz).
            var x = samples[i] + 1.69065929318241 * a - 0.73248077421585 * b;
            var lifted = 1.53512485958697 * x - 2.69169618940638 * a + 1.19839281085285 * b;
            b = a;
            a = x;
            var y = lifted + feedback * c - further * d;
            var weighted = scale * (y - 2 * c + d);
            d = c;
            c = y;
            energies[i / Hop] += weighted * weighted;
        }
    }
}
