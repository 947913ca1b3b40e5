namespace Engine;

/// <summary>Rounds loud peaks as a warm amplifier does.</summary>
internal static class Saturation
{
    public static void Apply(Span<float> samples, double decibels)
    {
        var push = (float)Decibels.ToGain(decibels);
        var back = 1 / Curve(push);
        foreach (ref var sample in samples)
            sample = Curve(sample * push) * back;
    }

    /// <summary>Close to tanh, and much cheaper.</summary>
    public static float Curve(float x)
    {
        x = Math.Clamp(x, -3, 3);
        return x * (27 + x * x) / (27 + 9 * x * x);
    }
}
