namespace Engine;

/// <summary>
/// What one instrument plays. Besides notes its line may hold "1" to "9", the tones of the present chord from <see cref="Lowest"/> upwards,
/// "R" for the chord's bass, "V" for its fifth, and "X" for a stroke of a drum. A short line repeats until the part ends.
/// </summary>
public sealed class TunePart
{
    public required Instrument By { get; init; }
    public required string Notes { get; init; }

    /// <summary>Beats a step.</summary>
    public double Step { get; init; } = 0.5;
    public string Lowest { get; init; } = "C4";

    /// <summary>Octaves up or down.</summary>
    public int Octave { get; init; }

    /// <summary>Decibels.</summary>
    public double Level { get; init; }
    public double Pan { get; init; }

    /// <summary>Bars in which it plays, counted from 0; the last is not played.</summary>
    public Range Bars { get; init; } = ..;

    /// <summary>The rounds through the tune in which it plays: "X.." is the first of each three. Parts that take turns keep a tune fresh for an hour.</summary>
    public string Rounds { get; init; } = "X";

    /// <summary>The tension from which it is heard: 0 always, 3 only in the worst moments. See <see cref="Mixer.Tension"/>.</summary>
    public int Tension { get; init; }
}
