namespace Content;

/// <summary>
/// The game's two pieces. Both grow from one figure, a leap of a sixth that steps back down:
/// at home in F major, on the battlefield in D minor.
/// </summary>
public static class Tunes
{
    /// <summary>Sixty seconds: the melody, a thoughtful middle, the melody again with everyone.</summary>
    public static readonly Tune Menu = new("Music/Menu")
    {
        Tempo = 96, Level = -4,
        Chords = """
            F | Dm7 | Bbmaj7 | C7 | F/A | Bb | Gm7 C7 | F |
            Dm7 | Am7 | Bbmaj7 | F/A | Gm7 | A7 | Bbmaj7 | C7sus C7 |
            F | Dm7 | Bbmaj7 | C7 | F/A | Bb | Gm7 C7 | F C7sus
            """,
        Parts =
        {
            new() { By = Band.Marimba, Notes = Melody, Bars = ..8, Octave = -1, Level = 0, Pan = -0.1 },
            new() { By = Band.MusicBox, Notes = Melody, Bars = 4..8, Level = -8, Pan = 0.3 },
            new() { By = Band.Whistle, Notes = Middle, Bars = 8..16, Octave = -1, Level = -5 },
            new() { By = Band.Whistle, Notes = Melody, Bars = 16..24, Octave = -1, Level = -6, Pan = 0.1 },
            new() { By = Band.MusicBox, Notes = Melody, Bars = 16..24, Level = -5, Pan = 0.35 },
            new() { By = Band.Marimba, Notes = Answer, Bars = 16..24, Level = -4, Pan = -0.35 },

            new() { By = Band.Guitar, Notes = "1 3 4 3 5 4 3 4", Lowest = "F3", Level = -6, Pan = -0.4 },
            new() { By = Band.Guitar, Notes = ". . 5 . . . 6 .", Lowest = "F3", Bars = 8.., Level = -7, Pan = 0.45 },
            new() { By = Band.Strings, Notes = "1+2+3 - - - 1+2+3 - - -", Lowest = "A3", Level = -13 },
            new() { By = Band.SoftBass, Notes = "R - - - V - . r", Lowest = "F1", Octave = 1, Bars = ..8, Level = -8 },
            new() { By = Band.SoftBass, Notes = "R - - r V - r -", Lowest = "F1", Octave = 1, Bars = 8.., Level = -8 },

            new() { By = Drums.Heart, Notes = "X . . . x . . .", Bars = 4.., Level = -13 },
            new() { By = Drums.Brush, Notes = ". . X . . . X x", Bars = 8.., Level = -12, Pan = 0.15 },
            new() { By = Drums.Shaker, Notes = "x x X x x x X x", Bars = 16.., Level = -14, Pan = -0.3 },
        },
    };

    private const string Melody = """
        C5 - - A5 - - G5 F5 | D5 - - F5 - - - - | D5 - - Bb5 - - A5 G5 | E5 - - G5 - - - . |
        C5 - - A5 - - G5 F5 | D6 - - - C6 - Bb5 A5 | Bb5 - - A5 G5 - E5 - | F5 - - - - - . .
        """;

    private const string Middle = """
        F5 - E5 D5 - - A5 - | G5 - - E5 - - - . | D5 - E5 F5 - - Bb5 - | A5 - - F5 - - - . |
        Bb5 - A5 G5 - - D6 - | C#6 - - A5 - - - . | D6 - C6 Bb5 - - A5 - | G5 - - - E5 - - .
        """;

    /// <summary>Fills the melody's long notes.</summary>
    private const string Answer = """
        . . . . . . . . | . . . . A4 C5 F5 - | . . . . . . . . | . . . . Bb4 C5 E5 - |
        . . . . . . . . | F4 - Bb4 - . . . . | . . . . . . . . | . . A4 C5 F5 - G5 -
        """;

    /// <summary>Sixty-four seconds. Each step of tension adds players who make sense without the next.</summary>
    public static readonly Tune Battle = new("Music/Battle")
    {
        Tempo = 120, Level = -9,
        Chords = """
            Dm | Bb | Gm | A7 | Dm | Bb | Gm A7 | Dm |
            Dm | Bb | Gm | A7 | Dm | Bb | Gm A7 | Dm |
            F | C | Gm | Dm | Bb | F/A | Gm | A7sus A7 |
            Dm | Bb | Gm | A7 | Dm | Bb | Gm A7 | Dm
            """,
        Parts =
        {
            new() { By = Band.DriveBass, Notes = "R . r r R . r V", Lowest = "D1", Octave = 1, Level = -9 },
            new() { By = Band.Strings, Notes = "1+2+3 - - - 1+2+3 - - -", Lowest = "F3", Level = -14 },
            new() { By = Band.Marimba, Notes = "1 . 3 . 2 . 4 3", Lowest = "D4", Level = -6, Pan = -0.35 },
            new() { By = Drums.Heart, Notes = "X . . . X . . .", Level = -15 },
            new() { By = Drums.Shaker, Notes = "x x X x", Level = -13, Pan = 0.3 },

            new() { By = Drums.Kick, Notes = "X . . x X . . .", Level = -9, Tension = 1 },
            new() { By = Drums.Snare, Notes = ". . . . X . . . . . x . X . x x", Step = 0.25, Level = -7, Tension = 1 },
            new() { By = Drums.Snare, Notes = "x . x x X . x x X x x x X X X X", Step = 0.25, Bars = 15..16, Level = -8, Tension = 1 },
            new() { By = Drums.Snare, Notes = "x . x x X . x x X x x x X X X X", Step = 0.25, Bars = 23..24, Level = -8, Tension = 1 },
            new() { By = Drums.Snare, Notes = "x . x x X . x x X x x x X X X X", Step = 0.25, Bars = 31..32, Level = -8, Tension = 1 },
            new() { By = Drums.Hat, Notes = "X x", Level = -14, Pan = 0.35, Tension = 1 },
            new() { By = Band.ShortStrings, Notes = "1 1 3 1 2 1 3 2", Lowest = "A3", Level = -7, Pan = 0.2, Tension = 1 },

            new() { By = Band.Horn, Notes = Hero, Bars = ..16, Octave = -1, Level = -5, Tension = 2 },
            new() { By = Band.Horn, Notes = Hope, Bars = 16..24, Octave = -1, Level = -5, Tension = 2 },
            new() { By = Band.Horn, Notes = Hero, Bars = 24..32, Octave = -1, Level = -5, Tension = 2 },
            new() { By = Drums.Tom, Notes = "X . . X . . X . X . . X . x X X", Step = 0.5, Level = -5, Pan = -0.2, Tension = 2 },

            new() { By = Band.ShortStrings, Notes = "4 3 4 5 4 3 2 3 4 3 4 5 6 5 4 3", Step = 0.25, Lowest = "D4", Level = -11, Pan = -0.3, Tension = 3 },
            new() { By = Band.Horn, Notes = "1+2 - - 1+2 - - 1+2 -", Lowest = "D4", Level = -12, Pan = 0.3, Tension = 3 },
            new() { By = Band.Choir, Notes = "1+3 - - - - - - -", Lowest = "D4", Level = -12, Tension = 3 },
            new() { By = Drums.Cymbal, Notes = "X - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - -", Level = -5, Tension = 3 },
        },
    };

    private const string Hero = """
        A4 - - F5 - - E5 D5 | Bb4 - - D5 - - - . | Bb4 - - G5 - - F5 E5 | C#5 - - E5 - - - . |
        A4 - - F5 - - E5 D5 | Bb5 - - - A5 - G5 F5 | G5 - - F5 E5 - C#5 - | D5 - - - - - . .
        """;

    private const string Hope = """
        C5 - C5 F5 - - A5 - | G5 - - E5 - - - . | D5 - D5 G5 - - Bb5 - | A5 - - F5 - - - . |
        D6 - - C6 - - Bb5 - | C6 - - A5 - - - . | Bb5 - - A5 - - G5 - | A5 - - - G5 - E5 -
        """;
}
