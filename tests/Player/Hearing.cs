namespace Player;

/// <summary>Plays one level, and writes what it sounds like: without loudspeakers, and faster than it is played.</summary>
internal sealed class Hearing(PlayOptions options)
{
    /// <summary>Seconds after which nobody waits any longer, for the squad and for the end.</summary>
    private const double Arrival = 90, Longest = 900;

    /// <summary>Seconds that still belong to the level after it has been decided.</summary>
    private const double Fanfare = 6;

    private readonly float[] heard = new float[2 * (int)MathF.Round(Clock.PhysicsStep * Mixer.Rate)];

    /// <summary>The program's exit code.</summary>
    public int Record()
    {
        if (options.Recording is not { } file)
            throw new FormatException("Say with --recording FILE.wav where to write it.");
        // Whoever plays faster than the clock is past a sound before it has been made.
        Assets.All<Sound>().AsParallel().ForAll(static sound => sound.Prepare());
        var level = new OneLevel(options.Level, new AppOptions { Seed = options.Seed, Draw = static () => { }, IsHeard = true });
        var hasEnded = false;
        LevelManager.OnLevelPrepareEnd += _ => hasEnded = true;
        level.Play(static () => OneLevel.HasBegun, Arrival, () => Step());
        using var wave = new WaveFile(file);
        level.Play(() => hasEnded, Longest, () => Step(wave));
        level.Play(static () => false, Fanfare, () => Step(wave));
        Console.WriteLine(hasEnded ? "The level was played to its end." : "The level did not end.");
        return hasEnded && Log.ErrorCount == 0 ? 0 : 1;
    }

    private void Step(WaveFile? wave = null)
    {
        App.Frame(Clock.PhysicsStep);
        Mixer.Fill(heard);
        wave?.Write(heard);
    }
}
