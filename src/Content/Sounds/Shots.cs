namespace Content;

/// <summary>
/// What every shot is made of: a crack, a bang that stays full before it dies, a punch that falls in pitch, and the answer of the place.
/// Heavier guns fall lower, last longer and wake the hills.
/// </summary>
internal static class Shots
{
    public static Hiss Crack(double above, double seconds, double level = 2) => new() { HighPass = above, Attack = 0.0003, Decay = seconds, Level = level };

    /// <param name="push">Decibels into saturation: more for a fuller bang, less for a lighter one.</param>
    public static Hiss Bang(double from, double to, double seconds, double push = 24) => new()
    {
        Kind = HissKind.Pink, LowPass = new(from, to, seconds * 0.6), HighPass = 110, Decay = seconds, Drive = push,
    };

    public static Tone Punch(double from, double to, double seconds, double level = -8) =>
        new() { Pitch = new(from, to, seconds * 0.3), Decay = seconds, Drive = 8, Level = level };

    /// <summary>Walls, trees and hills, each a little later than the last.</summary>
    public static Hiss Answer(double below, double seconds, double level = 0) => new()
    {
        Kind = HissKind.Pink, LowPass = below, HighPass = 150, Attack = 0.02, Decay = seconds, Unrest = new(30, 0.6), Level = level,
    };

    /// <summary>A bolt, a pump or a breech that is worked by hand: two dry clicks.</summary>
    public static Repeat Bolt(double at, double pitch, double level = -14) => new()
    {
        Count = 2, Every = 0.085, At = at, Loose = 0.005, Level = level,
        Of = stroke => new Hiss { BandPass = new(pitch * (1.5 - 0.4 * stroke), pitch, 0.02), Ring = 2.5, Decay = 0.05 },
    };
}
