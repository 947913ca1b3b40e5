namespace Engine;

/// <summary>What a struck thing rings with besides its own pitch: multiple, decibels, and how long each lasts against the first.</summary>
public sealed record Overtones(double Uneven, params (double Ratio, double Level, double Lasting)[] Partials)
{
    /// <summary>For whoever picks the others himself.</summary>
    public static readonly Overtones One = new(0, (1, 0, 1));

    public static readonly Overtones Glass = new(0.001, (1, 0, 1), (2.32, -6, 0.6), (4.25, -11, 0.35), (6.63, -17, 0.2), (9.38, -24, 0.12));
    public static readonly Overtones Coin = new(0.004, (1, 0, 1), (1.504, -3, 0.8), (2.74, -7, 0.5), (4.07, -12, 0.35), (5.43, -16, 0.2));
    public static readonly Overtones Steel =
        new(0.012, (1, 0, 1), (1.48, -2, 0.8), (2.37, -3, 0.7), (2.76, -4, 0.5), (4.1, -7, 0.4), (5.4, -8, 0.3), (8.9, -14, 0.15));
    public static readonly Overtones Wood = new(0.008, (1, 0, 1), (2.57, -7, 0.45), (4.9, -13, 0.25), (7.1, -20, 0.12));
    public static readonly Overtones Marimba = new(0.001, (1, 0, 1), (3.93, -12, 0.3), (9.2, -21, 0.12));
    public static readonly Overtones MusicBox = new(0, (1, 0, 1), (2, -22, 0.7), (6.27, -19, 0.25), (12.1, -32, 0.1));
    public static readonly Overtones Skin = new(0.005, (1, 0, 1), (1.59, -4, 0.7), (2.14, -8, 0.5), (2.65, -11, 0.4), (3.5, -16, 0.3));
}
