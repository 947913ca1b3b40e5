namespace Gallery;

/// <summary>Which frequencies a stretch of samples holds.</summary>
internal static class Spectrum
{
    /// <summary>The strength of each frequency; a sine at full scale measures 1. The number of samples is a power of two.</summary>
    public static float[] Of(float[] samples)
    {
        var data = new Complex[samples.Length];
        for (var i = 0; i < data.Length; i++)
            data[i] = samples[i] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / data.Length)); // fades both ends, or their step would be heard everywhere
        Transform(data);
        var strengths = new float[data.Length / 2];
        for (var i = 0; i < strengths.Length; i++)
            strengths[i] = (float)(data[i].Magnitude * 4 / data.Length);
        return strengths;
    }

    /// <summary>The fast Fourier transform: even and odd samples apart, then joined pair by pair.</summary>
    private static void Transform(Span<Complex> data)
    {
        if (data.Length == 1)
            return;
        var half = data.Length / 2;
        Span<Complex> odd = new Complex[half];
        for (var i = 0; i < half; i++)
            (data[i], odd[i]) = (data[2 * i], data[2 * i + 1]);
        var even = data[..half];
        Transform(even);
        Transform(odd);
        var turn = Complex.One;
        var step = Complex.FromPolarCoordinates(1, -Math.Tau / data.Length);
        for (var i = 0; i < half; i++)
        {
            var turned = odd[i] * turn;
            (data[i], data[i + half]) = (data[i] + turned, data[i] - turned);
            turn *= step;
        }
    }
}
