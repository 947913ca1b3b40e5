using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finished samples. A mono recording holds the same array on both sides.</summary>
internal sealed record Recording(float[] Left, float[] Right) : ISamples, IPiece<Recording>
{
    /// <summary>Samples that are read at a time.</summary>
    private const int Part = 4096;

    public int Length => Left.Length;

    public static int Count(double seconds) => (int)Math.Ceiling(seconds * Mixer.Rate);

    public static Recording Read(BinaryReader from)
    {
        var isMono = from.ReadBoolean();
        var left = ReadSamples(from);
        return new Recording(left, isMono ? left : ReadSamples(from));
    }

    public void Write(BinaryWriter to)
    {
        var isMono = ReferenceEquals(Left, Right);
        to.Write(isMono);
        WriteSamples(to, Left);
        if (!isMono)
            WriteSamples(to, Right);
    }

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

    /// <summary>Optimised at once: at a start there are millions of samples to read, and none of the time to find out that it matters.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] ReadSamples(BinaryReader from)
    {
        var samples = GC.AllocateUninitializedArray<float>(from.ReadInt32());
        Span<short> steps = stackalloc short[Part];
        for (var done = 0; done < samples.Length; done += Part)
        {
            var part = steps[..Math.Min(Part, samples.Length - done)];
            from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(part));
            for (var i = 0; i < part.Length; i++)
                samples[done + i] = part[i] * (1f / short.MaxValue);
        }
        return samples;
    }

    /// <summary>As finely as a compact disc: no sound is louder than 1.</summary>
    private static void WriteSamples(BinaryWriter to, float[] samples)
    {
        to.Write(samples.Length);
        foreach (var sample in samples)
            to.Write((short)MathF.Round(sample * short.MaxValue));
    }
}
