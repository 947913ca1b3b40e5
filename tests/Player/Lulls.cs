using System.Globalization;

namespace Player;

/// <summary>Plays levels with the squads that suit them, and tells for how long nobody was to be seen who could be fought while a wave was running.</summary>
internal sealed class Lulls(PlayOptions options)
{
    /// <summary>Seconds: of a battle that nobody will decide any more, and of a lull that nobody should have to wait through.</summary>
    private const double LongestBattle = 1200, TooLong = 15;

    private readonly List<(double Seconds, string Who)> lulls = [];
    private double waiting, fighting, siege;

    /// <summary>The program's exit code.</summary>
    public int Measure()
    {
        var isFine = true;
        for (var level = options.Level; level < options.Level + options.Levels; level++)
        {
            for (var seed = options.Seed; seed < options.Seed + Math.Max(1, options.Seeds); seed++)
                isFine &= Measure(level, seed);
        }
        return isFine ? 0 : 1;
    }

    private bool Measure(int level, int seed)
    {
        var game = new OneLevel(level, new AppOptions { Seed = seed });
        string? outcome = null;
        LevelManager.OnLevelPrepareEnd += isWon => outcome = isWon ? Referee.Won : Referee.Lost;
        lulls.Clear();
        (waiting, fighting, siege) = (0, 0, 0);
        game.Play(() => outcome is not null, LongestBattle, () =>
        {
            App.Frame(Clock.PhysicsStep);
            if (LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { } battle)
                Look(battle);
        });
        Report(level, seed, outcome ?? Referee.Stuck);
        return !lulls.Exists(static lull => lull.Seconds > TooLong);
    }

    private void Look(SaveBaseLevel battle)
    {
        var waves = battle.WaveController;
        var isSiege = !waves.IsWaveRunning && waves.NextWaveIndex >= waves.WavesCount && battle.enemyBase is { IsAlive: true };
        var isRunning = waves.IsWaveRunning || isSiege;
        if (isRunning)
            fighting += Clock.FrameSeconds;
        if (isSiege)
            siege += Clock.FrameSeconds;
        if (isRunning && !Scenes.FindAll<Enemy>().Any(IsNoticed))
            waiting += Clock.FrameSeconds;
        else
            End(waves);
    }

    /// <summary>Arrows lead to whoever attacks the base.</summary>
    private static bool IsNoticed(Enemy enemy) =>
        enemy is { IsAlive: true } and not EnemyBase && (Eyes.See(enemy.Position) || enemy.TargetUnit is InGameBase);

    private void End(WaveController waves)
    {
        if (waiting > 1)
        {
            var living = waves.SpawnedInWaveUnits.Take(4).Select(static unit => unit.Exists() ? unit.Node.Name : "?");
            lulls.Add((waiting, $"wave {waves.NextWaveIndex} {string.Join('+', living)}"));
        }
        waiting = 0;
    }

    private void Report(int level, int seed, string outcome)
    {
        var battle = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;
        var power = CombatPowerUtility.GetGeneralCp() / Math.Max(1f, LevelsSequence.GetCurrentLevelCombatPower());
        var quiet = lulls.Sum(static lull => lull.Seconds) / Math.Max(1, fighting);
        var longest = lulls.OrderByDescending(static lull => lull.Seconds).Take(3).Select(static lull => $"{lull.Seconds:0} s ({lull.Who})");
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"level={level} land={battle?.Node.Name} seed={seed} {outcome} power={power:0.00} "
            + $"base={battle?.MainBase.CurrentHealthFactor ?? 0:0.00} seconds={fighting:0} siege={siege:0} quiet={100 * quiet:0}% "
            + $"longest: {string.Join(", ", longest)}"));
    }
}
