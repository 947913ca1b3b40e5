namespace Engine;

/// <summary>The space around a sound: a few walls that answer, then a tail that dies away.</summary>
/// <param name="Level">Decibels of the answer.</param>
/// <param name="Dull">How much treble each round loses, from 0 to 1.</param>
public sealed record Room(double Size, double Seconds, double Level, double Dull)
{
    /// <summary>A wooden box, for the interface.</summary>
    public static readonly Room Box = new(0.25, 0.25, -15, 0.35);

    /// <summary>Open ground with houses and trees around.</summary>
    public static readonly Room Yard = new(3, 0.6, -12, 0.7);

    /// <summary>Hills that answer a big blast.</summary>
    public static readonly Room Valley = new(4.5, 1.6, -10, 0.7);

    /// <summary>A warm hall, for music and great moments.</summary>
    public static readonly Room Hall = new(1.5, 1.6, -10, 0.45);

    internal void Apply(float[] left, float[] right)
    {
        var echo = new Echo(this);
        var gain = (float)Decibels.ToGain(Level);
        var isMono = ReferenceEquals(left, right);
        for (var i = 0; i < left.Length; i++)
        {
            var (wetLeft, wetRight) = echo.Next(left[i], right[i]);
            if (isMono)
            {
                left[i] += (wetLeft + wetRight) * 0.7f * gain;
                continue;
            }
            left[i] += wetLeft * gain;
            right[i] += wetRight * gain;
        }
    }
}
