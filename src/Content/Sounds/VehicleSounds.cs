namespace Content;

/// <summary>What a vehicle lets hear besides its engine.</summary>
public static class VehicleSounds
{
    /// <summary>Out of the sky onto its springs.</summary>
    public static readonly SoundEffect Lands = new("Vehicles/Lands")
    {
        Loudness = -26, Drive = 4, Takes = 3, Vary = 1.5, Manners = Habits.World,
        Layers =
        {
            Blows.Thud(48, 0.35, 2),
            Blows.Rustle(700, 0.4, 2),
            Blows.Clank(8, 260, 2200, 0.3, 2),
            new Repeat { Count = 3, Every = 0.15, At = 0.12, Of = swing => Blows.Crack(900 - 120 * swing, 4, 0.12, -5 - 4 * swing) },
        },
    };

    /// <summary>A door falls shut, the starter turns, and the engine catches.</summary>
    public static readonly SoundEffect Starts = new("Vehicles/Starts")
    {
        Loudness = -22, Drive = 5, Takes = 3, Vary = 1.5, Manners = Habits.Deed,
        Layers =
        {
            Blows.Thud(80, 0.16, -7),
            Blows.Crack(800, 0.7, 0.08, -5),
            new Repeat { Count = 6, Every = 0.078, At = 0.16, Loose = 0.01, Of = turn => Blows.Crack(1080 + 200 * (turn % 2), 1.2, 0.1, -10) },
            new Bundle { At = 0.68, Layers = { Engines.Pistons(40, 0.4, 355, 2.3, 2, -5, 2) } },
            new Bundle { At = 1.08, Layers = { Engines.Pistons(80, 0.54, 355, 2.3, 4, -5) } },
            new Bundle { At = 1.62, Layers = { Engines.Pistons(80, 0.12, 355, 2.3, 4, -5, -8) } },
        },
    };

    /// <summary>The last drops: it coughs, and gives up with a sigh.</summary>
    public static readonly SoundEffect RunsDry = new("Vehicles/RunsDry")
    {
        Loudness = -22, Drive = 5, Takes = 3, Vary = 1.5, Manners = Habits.World,
        Layers =
        {
            Engines.Pistons(16, 0.3, 300, 2, 2, -8),
            new Bundle { At = 0.38, Layers = { Engines.Pistons(9, 0.35, 240, 2, 3, -8, -2) } },
            new Hiss { Kind = HissKind.Pink, BandPass = new(1500, 350, 0.5), At = 0.75, Attack = 0.06, Decay = 0.6, Unrest = new(30, 0.4), Level = 1 },
        },
    };

    /// <summary>A tin soldier meets a bumper: a clang, a thud and a spring.</summary>
    public static readonly SoundEffect Bump = new("Vehicles/Bump")
    {
        Loudness = -24, Drive = 6, Takes = 6, Vary = 2, Manners = new(SoundGroup.Actions, 3, 0.11),
        Layers = { Blows.Thud(80, 0.3, 3), Blows.Clank(9, 300, 2400, 0.35, 4), Blows.Crack(1100, 0.6, 0.1, 4), Blows.Crack(3000, 0.6, 0.04) },
    };
}
