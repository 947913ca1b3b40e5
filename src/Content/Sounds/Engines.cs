namespace Content;

/// <summary>What burns fuel: never one steady tone, but bangs in a pipe, none as strong as the last.</summary>
internal static class Engines
{
    /// <summary>Fills a loop of so many seconds.</summary>
    /// <param name="rate">bangs a second</param>
    /// <param name="pipe">hertz at which the exhaust answers</param>
    public static Repeat Pistons(double rate, double loop, double pipe, double ring, int cylinders, double clatter, double level = 0) => new()
    {
        Count = (int)Math.Round(rate * loop), Every = 1 / rate, Loose = 0.05 / rate, Level = level,
        Of = stroke => new Bundle
        {
            Level = -2 * (stroke % cylinders),
            Layers =
            {
                new Hiss { Kind = HissKind.Pink, BandPass = new(pipe * 1.5, pipe, 0.5 / rate), Ring = ring, Decay = 2.5 / rate, Drive = 12 },
                new Tone { Pitch = new(pipe * 0.6, pipe * 0.25, 0.5 / rate), Attack = 0.002, Decay = 2 / rate, Drive = 6, Level = -4 },
                new Hiss { HighPass = 1500, Decay = 0.6 / rate, Level = clatter },
            },
        },
    };

    /// <summary>Fire that blows out of a nozzle, puff by puff.</summary>
    public static Repeat Puffs(double every, double loop, double from, double to, double seconds, double level = 0) => new()
    {
        Count = (int)Math.Round(loop / every), Every = every, Loose = every * 0.45, Level = level,
        Of = _ => new Hiss
        {
            Kind = HissKind.Pink, LowPass = new(from, to, seconds * 0.5), HighPass = 130, Attack = seconds * 0.04, Decay = seconds, Drive = 10,
        },
    };
}
