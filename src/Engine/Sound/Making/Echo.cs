using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>An answering room at work: blurred first, then sent through eight delays that feed each other, duller every round.</summary>
internal sealed class Echo
{
    private const int Lines = 8;
    private static readonly double[] milliseconds = [11.3, 13.9, 17.1, 19.7, 23.3, 27.7, 31.9, 36.1];
    private static readonly Vector256<float> toLeft = Vector256.Create(0.6f, 0, -0.6f, 0, 0.6f, 0, -0.6f, 0);
    private static readonly Vector256<float> toRight = Vector256.Create(0, 0.6f, 0, -0.6f, 0, 0.6f, 0, -0.6f);

    /// <summary>The delays side by side: eight values for each sample of the past.</summary>
    private readonly float[] past;
    private readonly int[] lengths = new int[Lines];
    private readonly int mask;
    private readonly Vector256<float> keep;
    private readonly float fresh;
    private readonly Blur leftEarly, leftLate, rightEarly, rightLate;
    private Vector256<float> dulled;
    private int now;

    public Echo(Room room)
    {
        var kept = new float[Lines];
        for (var i = 0; i < Lines; i++)
        {
            var seconds = milliseconds[i] * room.Size / 1000;
            lengths[i] = (int)(seconds * Mixer.Rate);
            kept[i] = (float)Math.Pow(10, -3 * seconds / room.Seconds);
        }
        keep = Vector256.Create(kept);
        fresh = 1 - (float)room.Dull;
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)lengths[^1] + 1);
        past = new float[size * Lines];
        mask = size - 1;
        (leftEarly, leftLate) = (new(3.1 * room.Size), new(7.9 * room.Size));
        (rightEarly, rightLate) = (new(3.7 * room.Size), new(6.8 * room.Size));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public (float Left, float Right) Next(float left, float right)
    {
        left = leftLate.Next(leftEarly.Next(left));
        right = rightLate.Next(rightEarly.Next(right));
        var heard = Vector256.Create(Past(0), Past(1), Past(2), Past(3), Past(4), Past(5), Past(6), Past(7));
        dulled += (heard - dulled) * fresh;
        var taps = dulled * keep;
        var shared = Vector256.Create(Vector256.Sum(taps) * (2f / Lines));
        var input = Vector256.Create(left, right, left, right, left, right, left, right);
        (taps - shared + input).CopyTo(past, now * Lines);
        now = (now + 1) & mask;
        return (Vector256.Sum(taps * toLeft), Vector256.Sum(taps * toRight));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Past(int line) => past[((now - lengths[line]) & mask) * Lines + line];

    /// <summary>Spreads a click over time without colouring it.</summary>
    private sealed class Blur(double milliseconds)
    {
        private const float Share = 0.62f;

        private readonly float[] delay = new float[Math.Max(4, (int)(milliseconds * Mixer.Rate / 1000))];
        private int at;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public float Next(float sample)
        {
            var old = delay[at];
            var next = sample + Share * old;
            delay[at] = next;
            if (++at == delay.Length)
                at = 0;
            return old - Share * next;
        }
    }
}
