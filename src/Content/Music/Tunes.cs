namespace Content;

/// <summary>
/// The game's two pieces. Both grow from one figure, a leap of a sixth that steps back down:
/// at home in F major, on the battlefield in D minor.
/// </summary>
public static class Tunes
{
    /// <summary>
    /// Three minutes: the melody, a thoughtful middle, the melody with everyone; a walk, an evening, a dream in a far key, a march of small feet,
    /// the middle from afar, and home again. Who plays what changes from round to round.
    /// </summary>
    public static readonly Tune Menu = new("Music/Menu")
    {
        Tempo = 96, Level = -4,
        Chords = $"{Home} | {Thoughts} | {Home} | {Stroll} | {Dusk} | {Dream} | {Home} | {Thoughts} | F | Dm7 | Bbmaj7 | C7 | F/A | Bb | Gm7 C7 | F C7sus",
        Parts =
        {
            new() { By = Band.Marimba, Notes = Melody, Bars = ..8, Octave = -1, Level = 0, Pan = -0.1, Rounds = "X.." },
            new() { By = Band.Guitar, Notes = Melody, Bars = ..8, Octave = -1, Level = 0, Pan = -0.1, Rounds = ".X." },
            new() { By = Band.Whistle, Notes = Melody, Bars = ..8, Octave = -1, Level = -7, Pan = -0.1, Rounds = "..X" },
            new() { By = Band.MusicBox, Notes = Melody, Bars = 4..8, Level = -8, Pan = 0.3 },
            new() { By = Band.Whistle, Notes = Middle, Bars = 8..16, Octave = -1, Level = -5, Rounds = "XX." },
            new() { By = Band.Marimba, Notes = Middle, Bars = 8..16, Octave = -1, Level = -1, Rounds = "..X" },
            new() { By = Band.Whistle, Notes = Melody, Bars = 16..24, Octave = -1, Level = -6, Pan = 0.1 },
            new() { By = Band.MusicBox, Notes = Melody, Bars = 16..24, Level = -5, Pan = 0.35, Rounds = "X.X." },
            new() { By = Band.Marimba, Notes = Answer, Bars = 16..24, Level = -4, Pan = -0.35 },
            new() { By = Band.Guitar, Notes = Walk, Bars = 24..32, Octave = -1, Level = -1, Pan = -0.1, Rounds = "X." },
            new() { By = Band.Marimba, Notes = Walk, Bars = 24..32, Octave = -1, Level = -2, Pan = -0.1, Rounds = ".X" },
            new() { By = Band.Marimba, Notes = ". . . . 5 . 4 . . . . . 3 . 4 5", Lowest = "F4", Bars = 28..32, Level = -6, Pan = 0.35, Rounds = "X." },
            new() { By = Band.Whistle, Notes = Evening, Bars = 32..40, Octave = -1, Level = -6, Pan = 0.1, Rounds = "X.X" },
            new() { By = Band.Horn, Notes = Evening, Bars = 32..40, Octave = -1, Level = -10, Pan = 0.1, Rounds = ".X." },
            new() { By = Band.MusicBox, Notes = Cloud, Bars = 40..48, Octave = -1, Level = -3, Pan = 0.1, Rounds = "X.X" },
            new() { By = Band.Whistle, Notes = Cloud, Bars = 40..48, Octave = -1, Level = -7, Pan = 0.1, Rounds = ".X." },
            new() { By = Band.Marimba, Notes = SmallFeet, Bars = 48..56, Octave = -1, Level = -1, Pan = -0.15 },
            new() { By = Band.Whistle, Notes = Answer, Bars = 48..56, Level = -11, Pan = 0.3, Rounds = ".X.X" },
            new() { By = Band.Guitar, Notes = Middle, Bars = 56..64, Octave = -1, Level = -2, Pan = -0.2 },
            new() { By = Band.MusicBox, Notes = ". . . . 6 - 5 -", Lowest = "F4", Bars = 56..64, Level = -9, Pan = 0.4 },
            new() { By = Band.Whistle, Notes = Melody, Bars = 64..72, Octave = -1, Level = -6, Pan = 0.1, Rounds = "X.XX" },
            new() { By = Band.MusicBox, Notes = Melody, Bars = 64..72, Octave = -1, Level = -2, Pan = 0.1, Rounds = ".X.." },
            new() { By = Band.Marimba, Notes = Answer, Bars = 64..72, Level = -4, Pan = -0.35 },

            new() { By = Band.Guitar, Notes = "1 3 4 3 5 4 3 4", Lowest = "F3", Bars = ..24, Level = -6, Pan = -0.4, Rounds = "X." },
            new() { By = Band.Guitar, Notes = "1 4 3 5 4 3 4 5", Lowest = "F3", Bars = ..24, Level = -6, Pan = -0.4, Rounds = ".X" },
            new() { By = Band.Guitar, Notes = ". . 5 . . . 6 .", Lowest = "F3", Bars = 8..24, Level = -7, Pan = 0.45 },
            new() { By = Band.Guitar, Notes = ". 3+4 . 3+4 . 3+4 . 4+5", Lowest = "F3", Bars = 24..32, Level = -10, Pan = 0.4 },
            new() { By = Band.Guitar, Notes = "1 - 3 - 4 - 5 -", Lowest = "F3", Bars = 32..40, Level = -6, Pan = -0.4 },
            new() { By = Band.Guitar, Notes = "1 3 4 5 6 5 4 3", Lowest = "F3", Bars = 40..48, Level = -7, Pan = -0.4 },
            new() { By = Band.Guitar, Notes = ". 3+4 . 3+5 . 3+4 . 3+5", Lowest = "F3", Bars = 48..56, Level = -9, Pan = 0.4 },
            new() { By = Band.Guitar, Notes = "1 3 4 5 4 3 4 3", Lowest = "F3", Bars = 56.., Level = -6, Pan = 0.35 },
            new() { By = Band.Strings, Notes = "1+2+3 - - - 1+2+3 - - -", Lowest = "A3", Bars = ..48, Level = -13 },
            new() { By = Band.Strings, Notes = "1+2+3 - - - 1+2+3 - - -", Lowest = "A3", Bars = 56.., Level = -12 },
            new() { By = Band.SoftBass, Notes = "R - - - V - . r", Lowest = "F1", Octave = 1, Bars = ..8, Level = -8 },
            new() { By = Band.SoftBass, Notes = "R - - r V - r -", Lowest = "F1", Octave = 1, Bars = 8..24, Level = -8 },
            new() { By = Band.SoftBass, Notes = "R - . . V - . .", Lowest = "F1", Octave = 1, Bars = 24..56, Level = -8 },
            new() { By = Band.SoftBass, Notes = "R - - r V - r -", Lowest = "F1", Octave = 1, Bars = 56.., Level = -8 },

            new() { By = Drums.Heart, Notes = "X . . . x . . .", Bars = 4..32, Level = -13 },
            new() { By = Drums.Brush, Notes = ". . X . . . X x", Bars = 8..32, Level = -12, Pan = 0.15 },
            new() { By = Drums.Shaker, Notes = "x x X x x x X x", Bars = 16..24, Level = -14, Pan = -0.3 },
            new() { By = Drums.Brush, Notes = "x . X . x x X .", Bars = 48..56, Level = -11, Pan = 0.15 },
            new() { By = Drums.Heart, Notes = "X . . . x . . .", Bars = 48.., Level = -13 },
            new() { By = Drums.Brush, Notes = ". . X . . . X x", Bars = 60.., Level = -12, Pan = 0.15 },
            new() { By = Drums.Shaker, Notes = "x x X x x x X x", Bars = 64.., Level = -14, Pan = -0.3 },
        },
    };

    private const string
        Home = "F | Dm7 | Bbmaj7 | C7 | F/A | Bb | Gm7 C7 | F",
        Thoughts = "Dm7 | Am7 | Bbmaj7 | F/A | Gm7 | A7 | Bbmaj7 | C7sus C7",
        Stroll = "Bb | F/A | Gm7 | F | Bb | C7 | Am7 Dm7 | Gm7 C7",
        Dusk = "Dm7 | Dm7 | Gm7 | Gm7 | Bbmaj7 | F/A | Gm7 | C7sus C7",
        Dream = "Db | Bbm7 | Gbmaj7 | Ab7 | Db/F | Gb | Gm7 | C7sus C7";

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

    private const string Walk = """
        D5 - F5 - Bb5 - - . | C5 - F5 - A5 - - . | Bb5 - A5 G5 - - D5 - | F5 - - C5 - - - . |
        D5 - F5 - Bb5 - A5 G5 | G5 - - E5 - - C5 . | E5 - C5 - F5 - D5 - | G5 - F5 D5 E5 - - .
        """;

    private const string Evening = """
        A5 - - - - - F5 - | E5 - - - D5 - - - | Bb5 - - - - - G5 - | F5 - - - D5 - - . |
        D5 - - - F5 - A5 - | G5 - - - F5 - - - | D5 - - - Bb5 - A5 - | G5 - - - E5 - - .
        """;

    private const string Cloud = """
        F5 - - Ab5 - - F5 - | Db6 - - - Bb5 - Ab5 - | Bb5 - - - F5 - - - | Ab5 - - Gb5 Eb5 - - . |
        F5 - - Ab5 - - F5 - | Gb5 - - Bb5 - - Db6 - | D6 - - - Bb5 - G5 - | F5 - G5 - E5 - - .
        """;

    /// <summary>The melody again, for those with short legs.</summary>
    private const string SmallFeet = """
        C5 . A5 . G5 F5 G5 A5 | F5 . D5 . A5 . . . | D5 . Bb5 . A5 G5 A5 Bb5 | G5 . E5 . C5 . . . |
        C5 . A5 . G5 F5 G5 A5 | Bb5 . D6 . C6 Bb5 A5 G5 | Bb5 . G5 . E5 . G5 E5 | F5 . C5 . F5 . . .
        """;

    /// <summary>
    /// Three minutes of eleven sections. Each step of tension adds players who make sense without the next; the figures change from section to section,
    /// and who plays them from round to round.
    /// </summary>
    public static readonly Tune Battle = new("Music/Battle")
    {
        Tempo = 120, Level = -5,
        Chords = $"{Field} | {Field} | {Hills} | {Ranks} | {Clouds} | {Field} | {Pursuit} | {Hills} | {Lull} | {Dawn} | {Field}",
        Parts =
        {
            new() { By = Band.DriveBass, Notes = "R . r r R . r V", Lowest = "D1", Octave = 1, Bars = ..24, Level = -9 },
            new() { By = Band.DriveBass, Notes = "R . . r . . R V", Lowest = "D1", Octave = 1, Bars = 24..40, Level = -9 },
            new() { By = Band.DriveBass, Notes = "R . r r R . r V", Lowest = "D1", Octave = 1, Bars = 40..64, Level = -9 },
            new() { By = Band.DriveBass, Notes = "R - - . . . V .", Lowest = "D1", Octave = 1, Bars = 64..72, Level = -9 },
            new() { By = Band.DriveBass, Notes = "R . r r R . r V", Lowest = "D1", Octave = 1, Bars = 72.., Level = -9 },
            new() { By = Band.Strings, Notes = "1+2+3 - - - 1+2+3 - - -", Lowest = "F3", Level = -14 },
            new() { By = Band.Marimba, Notes = "1 . 3 . 2 . 4 3", Lowest = "D4", Bars = ..16, Level = -7, Pan = -0.35, Rounds = "X.X" },
            new() { By = Band.Guitar, Notes = "1 3 4 3 5 4 3 4", Lowest = "D3", Bars = ..16, Level = -6, Pan = -0.35, Rounds = ".X." },
            new() { By = Band.Guitar, Notes = "1 3 4 5 4 3 4 3", Lowest = "D3", Bars = 16..24, Level = -6, Pan = -0.35 },
            new() { By = Band.Marimba, Notes = "1 . . 2 . . 3 . 1 . . 3 . . 2 .", Lowest = "D4", Bars = 24..32, Level = -7, Pan = -0.35 },
            new() { By = Band.Guitar, Notes = "3 . 2 1 . 2 3 .", Lowest = "D4", Bars = 32..40, Level = -7, Pan = 0.3 },
            new() { By = Band.Marimba, Notes = "4 . 3 . 2 3 . 1", Lowest = "D4", Bars = 40..48, Level = -7, Pan = -0.35 },
            new() { By = Band.Guitar, Notes = "1 3 4 3 5 4 3 4", Lowest = "D3", Bars = 48..64, Level = -6, Pan = 0.35, Rounds = "XX." },
            new() { By = Band.Marimba, Notes = "1 . 3 2 . 3 4 .", Lowest = "D4", Bars = 48..64, Level = -7, Pan = 0.35, Rounds = "..X" },
            new() { By = Band.Whistle, Notes = Rest, Bars = 64..72, Octave = -1, Level = -12, Rounds = "X." },
            new() { By = Band.Guitar, Notes = Rest, Bars = 64..72, Octave = -1, Level = -6, Rounds = ".X" },
            new() { By = Band.Marimba, Notes = "1 . 3 . 2 . 4 3", Lowest = "D4", Bars = 72.., Level = -7, Pan = -0.35 },
            new() { By = Drums.Heart, Notes = "X . . . X . . .", Level = -15 },
            new() { By = Drums.Shaker, Notes = "x x X x", Bars = ..64, Level = -14, Pan = 0.3 },
            new() { By = Drums.Shaker, Notes = "x x X x", Bars = 72.., Level = -14, Pan = 0.3 },

            new() { By = Drums.Kick, Notes = "X . . x X . . .", Level = -9, Tension = 1 },
            new() { By = Drums.Snare, Notes = ". . . . X . . . . . x . X . x x", Step = 0.25, Bars = ..24, Level = -8, Tension = 1 },
            new() { By = Drums.Snare, Notes = "X . x x X . x . X . x x X x X x", Step = 0.25, Bars = 24..40, Level = -10, Tension = 1 },
            new() { By = Drums.Snare, Notes = ". . . . X . . . . . x . X . x x", Step = 0.25, Bars = 40.., Level = -8, Tension = 1 },
            new() { By = Drums.Snare, Notes = Roll, Step = 0.25, Bars = 15..16, Level = -9, Tension = 1 },
            new() { By = Drums.Snare, Notes = Roll, Step = 0.25, Bars = 39..40, Level = -9, Tension = 1 },
            new() { By = Drums.Snare, Notes = Roll, Step = 0.25, Bars = 63..64, Level = -9, Tension = 1 },
            new() { By = Drums.Snare, Notes = Roll, Step = 0.25, Bars = 79..80, Level = -9, Tension = 1 },
            new() { By = Drums.Hat, Notes = "X x", Level = -15, Pan = 0.35, Tension = 1 },
            new() { By = Band.ShortStrings, Notes = "1 1 3 1 2 1 3 2", Lowest = "A3", Bars = ..32, Level = -8, Pan = 0.2, Tension = 1 },
            new() { By = Band.ShortStrings, Notes = "1 2 3 . 3 2 1 .", Lowest = "A3", Bars = 32..48, Level = -8, Pan = 0.2, Tension = 1 },
            new() { By = Band.ShortStrings, Notes = "3 . 2 3 . 2 1 2", Lowest = "A3", Bars = 48..64, Level = -8, Pan = 0.2, Tension = 1 },
            new() { By = Band.ShortStrings, Notes = "1 1 3 1 2 1 3 2", Lowest = "A3", Bars = 64.., Level = -8, Pan = 0.2, Tension = 1 },
            new() { By = Band.Marimba, Notes = Hero, Bars = 8..16, Octave = -1, Level = -7, Pan = 0.1, Tension = 1, Rounds = "X.." },
            new() { By = Band.Guitar, Notes = Hope, Bars = 16..24, Octave = -1, Level = -6, Pan = 0.1, Tension = 1, Rounds = ".X" },
            new() { By = Band.Marimba, Notes = March, Bars = 24..32, Octave = -1, Level = -7, Pan = 0.1, Tension = 1, Rounds = ".XX" },
            new() { By = Band.Whistle, Notes = Chase, Bars = 48..56, Octave = -1, Level = -13, Pan = 0.1, Tension = 1, Rounds = "X.X" },
            new() { By = Band.Marimba, Notes = Hope, Bars = 56..64, Octave = -1, Level = -7, Pan = 0.1, Tension = 1, Rounds = "X." },
            new() { By = Band.Guitar, Notes = Morning, Bars = 72..80, Octave = -1, Level = -6, Pan = 0.1, Tension = 1 },

            new() { By = Band.Horn, Notes = Hero, Bars = ..16, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Hope, Bars = 16..24, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = March, Bars = 24..32, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Storm, Bars = 32..40, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Hero, Bars = 40..48, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Chase, Bars = 48..56, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Hope, Bars = 56..64, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Morning, Bars = 72..80, Octave = -1, Level = -6, Tension = 2 },
            new() { By = Band.Horn, Notes = Hero, Bars = 80.., Octave = -1, Level = -6, Tension = 2 },
            new() { By = Drums.Tom, Notes = "X . . X . . X . X . . X . x X X", Level = -6, Pan = -0.2, Tension = 2 },

            new() { By = Band.ShortStrings, Notes = "4 3 4 5 4 3 2 3 4 3 4 5 6 5 4 3", Step = 0.25, Lowest = "D4", Level = -12, Pan = -0.3, Tension = 3 },
            new() { By = Band.Horn, Notes = "1+2 - - 1+2 - - 1+2 -", Lowest = "D4", Level = -13, Pan = 0.3, Tension = 3 },
            new() { By = Band.Choir, Notes = "1+3 - - - - - - -", Lowest = "D4", Level = -13, Tension = 3 },
            new() { By = Drums.Cymbal, Notes = "X - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - -", Level = -6, Tension = 3 },
        },
    };

    private const string
        Field = "Dm | Bb | Gm | A7 | Dm | Bb | Gm A7 | Dm",
        Hills = "F | C | Gm | Dm | Bb | F/A | Gm | A7sus A7",
        Ranks = "Dm | Dm | Gm | Dm | Bb | C | A7 | A7",
        Clouds = "Gm | Dm | Gm | Dm | Eb | Bb | A7sus | A7",
        Pursuit = "F | C | Dm | Bb | F | C | Gm | A7",
        Lull = "Bb | F/A | Gm | Dm | Bb | C | Dm | A7sus A7",
        Dawn = "D | Bm | G | A7 | D | Bm | Em7 | A7sus A7";

    private const string Hero = """
        A4 - - F5 - - E5 D5 | Bb4 - - D5 - - - . | Bb4 - - G5 - - F5 E5 | C#5 - - E5 - - - . |
        A4 - - F5 - - E5 D5 | Bb5 - - - A5 - G5 F5 | G5 - - F5 E5 - C#5 - | D5 - - - - - . .
        """;

    private const string Hope = """
        C5 - C5 F5 - - A5 - | G5 - - E5 - - - . | D5 - D5 G5 - - Bb5 - | A5 - - F5 - - - . |
        D6 - - C6 - - Bb5 - | C6 - - A5 - - - . | Bb5 - - A5 - - G5 - | A5 - - - G5 - E5 -
        """;

    private const string March = """
        D5 - D5 E5 F5 - D5 - | A5 - - - F5 - - . | G5 - G5 A5 Bb5 - G5 - | A5 - - - F5 - - . |
        F5 - F5 G5 F5 - D5 - | G5 - G5 A5 G5 - E5 - | A5 - - - G5 - E5 - | C#5 - - - A4 - - .
        """;

    private const string Storm = """
        Bb4 - - D5 - - G5 - | F5 - - E5 D5 - - . | Bb4 - - D5 - - G5 - | A5 - - - F5 - - . |
        G5 - - Bb5 - - G5 - | F5 - - D5 - - Bb4 - | D5 - - - E5 - - - | C#5 - - - E5 - - .
        """;

    private const string Chase = """
        A4 C5 F5 - - - C5 - | G5 - E5 - C5 - - . | A4 D5 F5 - - - A5 - | F5 - D5 - Bb4 - - . |
        A5 - G5 F5 C5 - - . | G5 - F5 E5 C5 - - . | Bb4 - D5 - G5 - F5 - | E5 - - - C#5 - - .
        """;

    /// <summary>Only somebody who whistles to himself, while the drums go on.</summary>
    private const string Rest = """
        F5 - - - D5 - - - | C5 - - - A5 - - - | Bb5 - - - G5 - - - | A5 - - - F5 - - . |
        D5 - - - F5 - - - | E5 - - - G5 - - - | F5 - - - A5 - - - | G5 - - - E5 - - .
        """;

    /// <summary>The hero's own melody, for once in the light.</summary>
    private const string Morning = """
        A4 - - F#5 - - E5 D5 | B4 - - D5 - - - . | B4 - - G5 - - F#5 E5 | C#5 - - E5 - - - . |
        A4 - - F#5 - - A5 - | F#5 - - D5 - - B4 - | G5 - - B5 - A5 G5 - | D5 - - - C#5 - E5 -
        """;

    private const string Roll = "x . x x X . x x X x x x X X X X";
}
