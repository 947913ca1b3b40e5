namespace Engine;

/// <summary>Finished samples. A mono recording holds the same array on both sides.</summary>
internal sealed record Recording(float[] Left, float[] Right) : ISamples
{
    public int Length => Left.Length;

    public static int Count(double seconds) => (int)Math.Ceiling(seconds * Mixer.Rate);

    public int Read(ref double at, double pitch, bool loops, Span<float> left, Span<float> right)
    {
        for (var i = 0; i < left.Length; i++)
        {
            if (at >= Length)
            {
                if (!loops)
                    return i;
                at %= Length;
            }
            var here = (int)at;
            var next = here + 1 < Length ? here + 1 : loops ? 0 : here;
            var part = (float)(at - here);
            left[i] = Left[here] + part * (Left[next] - Left[here]);
            right[i] = Right[here] + part * (Right[next] - Right[here]);
            at += pitch;
        }
        return left.Length;
    }
}
