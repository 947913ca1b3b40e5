using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// How high a wave really goes. Loudspeakers draw a curve through the samples, and between two of them it may rise well above both.
/// </summary>
internal sealed class Peaks
{
    /// <summary>Samples by which the answer comes late: the curve between two of them depends on those that follow.</summary>
    public const int Late = Taps / 2;

    private const int Taps = 16;

    /// <summary>A quarter, half and three quarters of the way from one sample to the next.</summary>
    private static readonly Vector512<float> first = Between(0.25), second = Between(0.5), third = Between(0.75);

    /// <summary>Twice the same, so that the last sixteen always lie side by side.</summary>
    private readonly float[] past = new float[2 * Taps];
    private int at;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Next(float sample)
    {
        past[at] = past[at + Taps] = sample;
        if (++at == Taps)
            at = 0;
        var recent = Vector512.Create(past, at);
        var sides = Math.Max(Math.Abs(Vector512.Dot(recent, first)), Math.Abs(Vector512.Dot(recent, third)));
        var middle = Math.Abs(Vector512.Dot(recent, second));
        return Math.Max(Math.Max(sides, middle), Math.Abs(past[at + Late]));
    }

    /// <summary>The shares of sixteen neighbours in the curve between the middle two.</summary>
    private static Vector512<float> Between(double way)
    {
        var shares = new float[Taps];
        for (var i = 0; i < Taps; i++)
        {
            var away = i - (Late - 1) - way;
            shares[i] = (float)(Math.Sin(Math.PI * away) / (Math.PI * away) * (0.5 + 0.5 * Math.Cos(Math.PI * away / Late)));
        }
        return Vector512.Create(shares);
    }
}
