namespace Content;

/// <summary>What enemies do besides shooting. Their blows are <see cref="GunSounds.Melee"/> and <see cref="Slam"/>.</summary>
public static class EnemySounds
{
    /// <summary>It runs at the squad with a burning fuse.</summary>
    public static readonly SoundEffect FuseLoop = new("Enemies/FuseLoop")
    {
        Loudness = -26, Loop = 2, Manners = new(SoundGroup.World, 3, 0),
        Layers =
        {
            new Hiss { Kind = HissKind.Crackle, Pops = 80, HighPass = 1700, LowPass = 7000, Sustained = true },
            new Hiss { BandPass = 4500, Ring = 1, Unrest = new(43, 0.43), Sustained = true, Level = -3 },
        },
    };

    /// <summary>A great hammer or paw meets the ground.</summary>
    public static readonly SoundEffect Slam = new("Enemies/Slam")
    {
        Loudness = -17, Drive = 6, Takes = 5, Vary = 1.5, Manners = Habits.Blast,
        Layers =
        {
            Shots.Crack(900, 0.03),
            BlastSounds.Fire(3000, 300, 0.5, 18),
            BlastSounds.Blow(150, 42, 0.5),
            Shots.Answer(1500, 0.6, -4),
            BlastSounds.Debris(9, 0.5, -6, 0.06),
        },
    };

    /// <summary>The earth shaker: one of its shocks, every 0.5 seconds.</summary>
    public static readonly SoundEffect Quake = new("Enemies/Quake")
    {
        Loudness = -21, Drive = 5, Takes = 4, Vary = 1.5, Manners = new(SoundGroup.Blasts, 2, 0.2, 2),
        Layers =
        {
            BlastSounds.Blow(156, 40, 0.2), BlastSounds.Fire(2200, 110, 0.9, 17, 0, -3), BlastSounds.Rumble(390, 1.4, -6),
            BlastSounds.Debris(16, 0.45, -8, 0.02),
        },
    };

    /// <summary>The spinning robot's blades.</summary>
    public static readonly SoundEffect BladesLoop = new("Enemies/BladesLoop")
    {
        Loudness = -23, Drive = 2, Loop = 0.5, Manners = Habits.Machine,
        Layers =
        {
            new Repeat
            {
                Count = 5, Every = 0.1,
                Of = _ => new Hiss { Kind = HissKind.Pink, BandPass = new(800, 2400, 0.05), Ring = 1.5, Attack = 0.04, Decay = 0.06, Level = 3 },
            },
            new Repeat { Count = 5, Every = 0.1, Level = -11, Of = blade => new Bell { Of = Overtones.Steel, Pitch = 1400 + 60 * blade, Decay = 0.09 } },
            new Tone { Form = Waveform.Saw, Pitch = 124, LowPass = 700, Sustained = true, Level = -19 },
        },
    };

    /// <summary>The medic mends his own: two notes that mean trouble.</summary>
    public static readonly SoundEffect Healing = new("Enemies/Healing")
    {
        Loudness = -28, Room = Room.Yard, Manners = new(SoundGroup.World, 2, 0.5),
        Layers =
        {
            new Phrase { By = Band.Whistle, Notes = "D5 G#5 -", Step = 0.1 },
            new Hiss { HighPass = 3500, Attack = 0.08, Decay = 0.25, Level = -21 },
        },
    };

    /// <summary>A sapper or miner at work: the spade scrapes into the earth, and crumbs fly off it.</summary>
    public static readonly SoundEffect Digging = new("Enemies/Digging")
    {
        Loudness = -28, Drive = 2.5, Loop = 3, Manners = new(SoundGroup.World, 3, 0.12),
        Layers =
        {
            new Repeat
            {
                Count = 4, Every = 0.75, Loose = 0.04,
                Of = _ => new Bundle
                {
                    Layers =
                    {
                        new Hiss { BandPass = new(2700, 1500, 0.2), Ring = 1.2, Attack = 0.04, Hold = 0.045, Decay = 0.16, Unrest = new(270, 0.95) },
                        Blows.Thud(97, 0.1, -10),
                        Blows.Bits(25, 0.34, 570, 2300, 1.8, 0.03, -3, 0.31),
                    },
                },
            },
        },
    };

    /// <summary>A shield begins to glow.</summary>
    public static readonly SoundEffect ShieldUp = new("Enemies/ShieldUp")
    {
        Loudness = -25, Takes = 3, Vary = 1.5, Manners = Habits.World,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(400, 2200, 0.3), Ring = 2, Attack = 0.25, Decay = 0.2 },
            Blows.Clank(8, 500, 3500, 0.5, 8, 0.26), Blows.Clang(5, 900, 3800, 0.4, -8, 0.26),
        },
    };

    /// <summary>The wooden horse rolls on.</summary>
    public static readonly SoundEffect Creak = new("Enemies/Creak")
    {
        Loudness = -26, Drive = 2, Loop = 3, Manners = new(SoundGroup.World, 2, 0.4),
        Layers =
        {
            new Repeat
            {
                Count = 4, Every = 0.75, Loose = 0.05,
                Of = turn => new Bundle { Layers = { Creaking(0.55, 680 + 90 * (turn * 3 % 4)), Blows.Crack(240, 2, 0.14, -4, 0.55) } },
            },
        },
    };

    /// <summary>And its flap falls open.</summary>
    public static readonly SoundEffect FlapOpens = new("Enemies/FlapOpens")
    {
        Loudness = -21, Drive = 4, Room = Room.Yard, Takes = 3, Vary = 2, Manners = Habits.World,
        Layers = { Creaking(0.25, 900), Blows.Thud(60, 0.3, 2, 0.24), Blows.Crack(360, 1.5, 0.2, 5, 0.24), Blows.Bits(12, 0.3, 500, 2400, 2, 0.05, -2, 0.25) },
    };

    public static readonly SoundEffect BearRoars = new("Enemies/BearRoars")
    {
        Loudness = -18, Drive = 8, Takes = 3, Vary = 1.5, Manners = new(SoundGroup.Actions, 1, 0.6, 9),
        Layers = { new Growl { Pitch = new(211, 106, 1.6), Throat = 400, Attack = 0.19, Hold = 0.75, Decay = 0.66 }, Shots.Answer(1200, 1.2, -13) },
    };

    /// <summary>It has two throats.</summary>
    public static readonly SoundEffect DragonRoars = new("Enemies/DragonRoars")
    {
        Loudness = -14, Drive = 8, IsStereo = true, Takes = 2, Vary = 1, Manners = new(SoundGroup.Moments, 1, 1, 12),
        Layers =
        {
            new Growl { Pitch = new(211, 106, 1.8), Throat = 370, Uneven = 0.25, Attack = 0.19, Hold = 0.95, Decay = 0.8, Pan = -0.2 },
            new Growl { Pitch = new(160, 80, 1.8), Throat = 300, Uneven = 0.3, Attack = 0.19, Hold = 0.95, Decay = 0.8, Pan = 0.2, Level = -5 },
            Shots.Answer(1200, 2, -13),
        },
    };

    /// <summary>A tin soldier falls over.</summary>
    public static readonly SoundEffect Falls = new("Enemies/Falls")
    {
        Loudness = -26, Drive = 3, Takes = 8, Vary = 2.5, Manners = new(SoundGroup.Details, 4, 0.06),
        Layers =
        {
            Blows.Thud(100, 0.28, 4), Blows.Crack(640, 1.5, 0.14, 3), Blows.Clank(5, 500, 3400, 0.11, 3),
            Blows.Thud(180, 0.12, 1, 0.15), Blows.Clank(4, 800, 3600, 0.1, 1, 0.15),
        },
    };

    /// <summary>Wood that rubs on wood: it sticks and slips, faster and slower.</summary>
    internal static Scatter Creaking(double seconds, double pitch) => new()
    {
        Count = (int)(seconds * 75), Over = seconds, Fade = 3,
        Of = size => Blows.Crack(pitch * (1 + 0.25 * size), 7, 0.03, -3 * size),
    };
}
