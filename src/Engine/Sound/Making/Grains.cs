namespace Engine;

/// <summary>A small fast source of chance for samples: the same seed always makes the same sound.</summary>
internal sealed class Grains(int seed)
{
    private uint state = (uint)seed * 2654435761u ^ 0x9E3779B9u | 1u;

    /// <summary>From −1 to 1.</summary>
    public float Next() => Next(ref state);

    public double Between(double low, double high) => low + (high - low) * (Next() * 0.5 + 0.5);

    public void Fill(Span<float> samples)
    {
        var local = state;
        foreach (ref var sample in samples)
            sample = Next(ref local);
        state = local;
    }

    private static float Next(ref uint state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / 2147483648f);
    }
}
