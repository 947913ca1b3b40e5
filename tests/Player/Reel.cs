using System.Globalization;

namespace Player;

/// <summary>Plays one level with the squad that suits it, and takes pictures in quick succession, for whoever judges how things look and move.</summary>
internal sealed class Reel(PlayOptions options)
{
    /// <summary>Seconds after which nobody waits any longer for the battle.</summary>
    private const double Arrival = 90;

    /// <summary>Seconds of the dance that are seen, and the longest wait between two pictures of it.</summary>
    private const float Dance = 12, DanceStep = 2.5f;

    private bool isSeen;

    /// <summary>The program's exit code.</summary>
    public int Take()
    {
        if (options.Pictures is not { } folder)
            throw new FormatException("Say with --pictures DIR where to put them.");
        using var screen = new WindowedGame("Tin Brigade", options.Place);
        var level = new OneLevel(options.Level, new AppOptions
        {
            Seed = options.Seed,
            Draw = () =>
            {
                if (isSeen)
                    screen.Draw();
            },
        });
        Preparation.Begin();
        Directory.CreateDirectory(folder);
        Play(static () => OneLevel.HasBegun, Arrival);
        var begin = Clock.Seconds;
        var next = begin + options.At;
        var end = double.MaxValue;
        LevelManager.OnLevelPrepareEnd += _ => end = next = Clock.Seconds;
        for (var picture = 0; !screen.IsClosed && (options.IsToDance ? Clock.Seconds < end + Dance : picture < options.Count); picture++)
        {
            Play(() => Clock.Seconds >= next, options.At + options.Every + Arrival);
            next += Clock.Seconds < end ? options.Every : MathF.Min(options.Every, DanceStep);
            isSeen = true;
            using var taken = screen.TakePicture();
            isSeen = false;
            taken.Save(Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{Clock.Seconds - begin:000.00}.png")));
        }
        return Log.ErrorCount > 0 ? 1 : 0;

        void Play(Func<bool> isEnough, double longest) => level.Play(() => isEnough() || screen.IsClosed, longest, () => screen.Step(Clock.PhysicsStep));
    }
}
