namespace Content;

/// <summary>
/// What every shot is made of: a crack, a bark, a punch that falls in pitch, and air behind it.
/// Heavier guns fall lower, last longer and wake the hills.
/// </summary>
internal static class Shots
{
    public static Hiss Crack(double above, double decay, double level = 1) => new() { HighPass = above, Decay = decay, Level = level };

    public static Hiss Bark(double from, double to, double decay, double level = 5) =>
        new() { BandPass = new(from, to, decay * 0.75), Ring = 0.8, Decay = decay, Level = level };

    public static Tone Punch(double from, double to, double decay, double drive = 6, double level = -5) =>
        new() { Pitch = new(from, to, decay * 0.35), Decay = decay, Drive = drive, Level = level };

    public static Hiss Air(double from, double to, double decay, double level = 0) =>
        new() { Kind = HissKind.Pink, LowPass = new(from, to, decay * 0.8), HighPass = 90, Decay = decay, Level = level };

    /// <summary>An empty case or a breech.</summary>
    public static Bell Clink(double pitch, double at, double level = -17) =>
        new() { Of = Overtones.Steel, Pitch = pitch, At = at, Decay = 0.07, Level = level };
}
