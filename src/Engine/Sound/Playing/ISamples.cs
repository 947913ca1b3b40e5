namespace Engine;

/// <summary>A finished sound that voices read from.</summary>
internal interface ISamples
{
    /// <summary>Writes the next samples and moves on. Returns how many there were: fewer than asked for at the end.</summary>
    int Read(ref double at, double pitch, bool loops, Span<float> left, Span<float> right);
}
