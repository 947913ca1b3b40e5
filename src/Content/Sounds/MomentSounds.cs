namespace Content;

/// <summary>What everyone must hear. The tunes quote the game's own melody.</summary>
public static class MomentSounds
{
    public static readonly SoundEffect WaveHorn = new("Moments/WaveHorn")
    {
        Loudness = -18, Room = Room.Valley, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Band.Horn, Notes = "D3 - D3 A3 - - - - - - -", Step = 0.14 },
            new Phrase { By = Band.Horn, Notes = "D3 - D3 D4 - - - - - - -", Step = 0.14, Level = -5 },
            new Phrase { By = Band.Horn, Notes = "D2 - D2 D2 - - - - - - -", Step = 0.14, Level = -12 },
            new Phrase { By = Drums.Tom, Notes = "C3 . C3 C3", Step = 0.14, Level = -3 },
        },
    };

    public static readonly SoundEffect WaveCleared = new("Moments/WaveCleared")
    {
        Loudness = -19, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Band.Marimba, Notes = "C5 F5 A5 C6 - - -", Step = 0.1 },
            new Phrase { By = Band.Horn, Notes = ". . . F4+A4+C5 - - - -", Step = 0.1, Level = -3 },
            new Phrase { By = Band.MusicBox, Notes = ". . . C6 F6", Step = 0.1, Level = -4 },
            new Phrase { By = Drums.Snare, Notes = "C4 C4 C4 C4", Step = 0.1, Level = -12 },
        },
    };

    /// <summary>At his death play <see cref="BlastSounds.Boss"/>.</summary>
    public static readonly SoundEffect BossArrives = new("Moments/BossArrives")
    {
        Loudness = -15, Room = Room.Valley, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Drums.Tom, Notes = "C3 . C3 C3 . . C3 . . .", Step = 0.16, Level = 3 },
            new Phrase { By = Band.Horn, Notes = "D2+D3 - - Eb2+Eb3 - - D2+A2+D3 - - - - - -", Step = 0.16, Level = 3 },
            new Phrase { By = Band.Choir, Notes = ". . . . . . D3+F3+A3 - - - - - -", Step = 0.16, Level = -4 },
            new Tone
            {
                Form = Waveform.Saw, Pitch = new(92, 52, 0.9), Singers = 2, Apart = 0.5, BandPass = new(420, 900, 0.4), Ring = 2.5,
                Tremble = new(27, 0.85), At = 0.96, Attack = 0.12, Hold = 0.3, Decay = 0.9, Drive = 8, Level = -10,
            },
            new Phrase { By = Drums.Cymbal, Notes = "C4", At = 0.96, Level = -7 },
        },
    };

    /// <summary>Let the music go within 0.3 seconds first.</summary>
    public static readonly SoundEffect Win = new("Moments/Win")
    {
        Loudness = -17, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Band.Horn, Notes = "C4 - - A4 - - G4 F4 D5 - C5 - - - - - - -", Step = 0.135 },
            new Phrase { By = Band.Horn, Notes = "F3+A3 - - C4+F4 - - - - Bb3+F4 - A3+F4 - - - - - - -", Step = 0.135, Level = -5 },
            new Phrase { By = Band.SoftBass, Notes = "F2 - - F2 - - - - Bb2 - F2 - - - - - - -", Step = 0.135, Level = -8 },
            new Phrase { By = Band.Marimba, Notes = ". . . . . . . . . . F5 A5 C6 F6", Step = 0.135, Level = -4 },
            new Phrase { By = Band.MusicBox, Notes = ". . . . . . . . . . . . . F6+C7", Step = 0.135, Level = -7 },
            new Phrase { By = Drums.Snare, Notes = "C4 . c4 C4 . . c4 c4 C4 . C4", Step = 0.135, Level = -9 },
            new Phrase { By = Drums.Cymbal, Notes = "C4", At = 1.35, Level = -7 },
        },
    };

    /// <summary>The same tune, slower and in minor, that ends on a friendlier chord: try again.</summary>
    public static readonly SoundEffect Lose = new("Moments/Lose")
    {
        Loudness = -20, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Band.Whistle, Notes = "A4 - - F5 - - E5 D5 C5 - - - - - -", Step = 0.2 },
            new Phrase { By = Band.Strings, Notes = "D4+F4 - - - - - - - F4+A4 - - - - - -", Step = 0.2, Level = -5 },
            new Phrase { By = Band.SoftBass, Notes = "D2 - - - - - Bb2 - F2 - - - - - -", Step = 0.2, Level = -9 },
            new Phrase { By = Band.Guitar, Notes = "D3 A3 F4 A3 . . Bb3 D4 F3 C4 F4 A4", Step = 0.2, Level = -6 },
        },
    };

    /// <summary>A new rank: a roll of the drum, and the melody's leap.</summary>
    public static readonly SoundEffect RankUp = new("Moments/RankUp")
    {
        Loudness = -18, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Drums.Snare, Notes = "c4 c4 c4 c4 C4 c4 C4 C4 C4", Step = 0.06, Level = -7 },
            new Phrase { By = Band.Horn, Notes = "F3+C4 - A3+F4 - C4+A4 - - - - -", Step = 0.13, At = 0.5 },
            new Phrase { By = Band.Marimba, Notes = ". . . . F5 A5 C6", Step = 0.13, At = 0.5, Level = -4 },
            new Phrase { By = Drums.Cymbal, Notes = "C4", At = 1.02, Level = -8 },
            Chimes.Sparkle(1.05, 12),
        },
    };

    /// <summary>The base stands again, and the fight goes on.</summary>
    public static readonly SoundEffect Revived = new("Moments/Revived")
    {
        Loudness = -18, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Phrase { By = Band.Strings, Notes = "D4+F4+A4 - - F4+A4+C5 - - -", Step = 0.16, Level = -3 },
            new Phrase { By = Band.Horn, Notes = ". . . C4+F4 - - -", Step = 0.16 },
            new Phrase { By = Drums.Tom, Notes = "C3 . C3 C3", Step = 0.16, Level = -2 },
            Chimes.Sparkle(0.5, 10),
        },
    };

    /// <summary>Wind over the map, from one place to the next.</summary>
    public static readonly SoundEffect Travel = new("Moments/Travel")
    {
        Loudness = -25, Room = Room.Hall, IsStereo = true, Manners = new(SoundGroup.Interface, 1, 0.3),
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(350, 1600, 0.5), Ring = 1.2, Attack = 0.4, Decay = 0.5, Pan = -0.6 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(1500, 420, 0.6), Ring = 1.2, At = 0.35, Attack = 0.3, Decay = 0.6, Pan = 0.6 },
            new Phrase { By = Band.MusicBox, Notes = "F5 C6", Step = 0.2, At = 0.4, Level = -10 },
        },
    };

    /// <summary>Everybody faster, for a while.</summary>
    public static readonly SoundEffect RushBegins = new("Moments/RushBegins")
    {
        Loudness = -19, Room = Room.Hall, IsStereo = true, Manners = Habits.Moment,
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = new(110, 440, 0.5), Singers = 2, LowPass = new(600, 3000, 0.5), Attack = 0.3, Decay = 0.25, Wide = 0.5,
                Level = -8,
            },
            new Phrase { By = Drums.Snare, Notes = "c4 c4 c4 c4 C4 C4 C4 C4", Step = 0.06, Level = -3 },
            new Phrase { By = Band.Horn, Notes = "D4+A4+D5 - -", Step = 0.12, At = 0.5 },
        },
    };

    public static readonly SoundEffect RushEnds = new("Moments/RushEnds")
    {
        Loudness = -24, Room = Room.Hall, IsStereo = true, Manners = new(SoundGroup.Moments, 1, 0.5),
        Layers =
        {
            new Tone { Form = Waveform.Saw, Pitch = new(440, 110, 0.5), Singers = 2, LowPass = new(2600, 500, 0.5), Attack = 0.02, Decay = 0.55, Wide = 0.5 },
            new Phrase { By = Band.Marimba, Notes = "A4 D4", Step = 0.14, At = 0.2, Level = 3 },
        },
    };

    /// <summary>One of the last seconds of anything that runs out.</summary>
    public static readonly SoundEffect LastSeconds = new("Moments/LastSeconds")
    {
        Loudness = -27, Room = Room.Box, Manners = new(SoundGroup.Interface, 1, 0.3),
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 880, Decay = 0.07 },
            new Bell { Of = Overtones.Wood, Pitch = 587, At = 0.16, Decay = 0.09, Level = -3 },
        },
    };
}
