namespace Content;

/// <summary>Buttons and windows: small wooden things, tuned to the menu's music.</summary>
public static class ButtonSounds
{
    public static readonly SoundEffect Press = new("Buttons/Press")
    {
        Loudness = -25, Room = Room.Box, Takes = 5, Vary = 0.6,
        Layers =
        {
            Blows.Crack(760, 5, 0.06, 4), Blows.Crack(2400, 1, 0.012, -2), Blows.Thud(190, 0.07, -2),
            new Bell { Of = Overtones.Wood, Pitch = 698, Decay = 0.07, Level = -7 },
        },
    };

    /// <summary>A button that cannot be used now.</summary>
    public static readonly SoundEffect Denied = new("Buttons/Denied")
    {
        Loudness = -25, Room = Room.Box,
        Layers =
        {
            new Repeat
            {
                Count = 2, Every = 0.09,
                Of = _ => new Tone { Form = Waveform.Triangle, Pitch = new(196, 165, 0.08), LowPass = 900, Attack = 0.003, Hold = 0.03, Decay = 0.09 },
            },
        },
    };

    public static readonly SoundEffect WindowIn = new("Buttons/WindowIn")
    {
        Loudness = -26, Room = Room.Box, IsStereo = true,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(420, 2400, 0.22), Ring = 1.1, Attack = 0.09, Decay = 0.16, Wide = 0.5 },
            new Phrase { By = Band.Marimba, Notes = "C4 F4", Step = 0.07, At = 0.05, Level = 1 },
        },
    };

    public static readonly SoundEffect WindowOut = new("Buttons/WindowOut")
    {
        Loudness = -27, Room = Room.Box, IsStereo = true,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(2200, 380, 0.2), Ring = 1.1, Attack = 0.03, Decay = 0.17, Wide = 0.5 },
            new Phrase { By = Band.Marimba, Notes = "F4 C4", Step = 0.06, Level = -1 },
        },
    };

    /// <summary>The menu slides to its next part.</summary>
    public static readonly SoundEffect Tab = new("Buttons/Tab")
    {
        Loudness = -27, Room = Room.Box, IsStereo = true,
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 523, Decay = 0.07 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(700, 1900, 0.14), Ring = 1.1, Attack = 0.05, Decay = 0.12, Wide = 0.7, Level = 2 },
            new Phrase { By = Band.Marimba, Notes = "F4", At = 0.06, Level = -3 },
        },
    };

    public static readonly SoundEffect ToggleOn = Toggle("Buttons/ToggleOn", "C4 A4");
    public static readonly SoundEffect ToggleOff = Toggle("Buttons/ToggleOff", "A4 C4");

    /// <summary>For numbers that count up, bars that fill and texts that write themselves.</summary>
    public static readonly SoundEffect Count = new("Buttons/Count")
    {
        Loudness = -33, Takes = 3, Vary = 0.2, Manners = new(SoundGroup.Interface, 4, 0.04),
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 1397, Decay = 0.03 },
            new Hiss { BandPass = 3800, Ring = 1.5, Decay = 0.006, Level = -4 },
        },
    };

    /// <summary>A click of a key that is being wound up: for rings that fill while somebody waits. Raise its pitch with them.</summary>
    public static readonly SoundEffect Winding = new("Buttons/Winding")
    {
        Loudness = -32, Takes = 3, Vary = 0.3, Manners = new(SoundGroup.Interface, 2, 0.06),
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 880, Decay = 0.05 },
            new Bell { Of = Overtones.Steel, Pitch = 2100, At = 0.018, Decay = 0.03, Level = -6 },
            new Hiss { BandPass = 3200, Ring = 1.5, Decay = 0.008, Level = -3 },
        },
    };

    /// <summary>Something new waits behind a button.</summary>
    public static readonly SoundEffect Notice = new("Buttons/Notice")
    {
        Loudness = -29, Room = Room.Box, Manners = new(SoundGroup.Interface, 1, 0.5),
        Layers = { new Phrase { By = Band.MusicBox, Notes = "C6 A6", Step = 0.08 } },
    };

    private static SoundEffect Toggle(string name, string notes) => new(name)
    {
        Loudness = -26, Room = Room.Box,
        Layers =
        {
            new Repeat { Count = 2, Every = 0.055, Of = _ => new Hiss { BandPass = 2900, Ring = 2, Decay = 0.012 } },
            new Phrase { By = Band.Marimba, Notes = notes, Step = 0.055, Level = 2 },
        },
    };
}
