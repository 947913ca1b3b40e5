using System.Globalization;

namespace Player;

/// <summary>
/// Plays levels with the squads that suit them, and tells how soon there was something to do, and for how long nobody was to be seen who could be
/// fought while a wave was running.
/// </summary>
internal sealed class Lulls(PlayOptions options)
{
    /// <summary>Seconds: of a battle that nobody will decide any more, and of a lull that nobody should have to wait through.</summary>
    private const double LongestBattle = 1200, TooLong = 15;

    /// <summary>Seconds.</summary>
    private const float CameraArrives = 3;

    private readonly List<(double Seconds, string Who)> lulls = [];
    private double waiting, fighting, siege;

    /// <summary>Seconds of the first tower's life, and of those with somebody to shoot at.</summary>
    private double guarding, shooting;

    /// <summary>The program's exit code.</summary>
    public int Measure()
    {
        if (options.Size is { } size)
            View.Fit((int)size.X, (int)size.Y);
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
        var opening = new Opening();
        string? outcome = null;
        LevelManager.OnLevelPrepareEnd += isWon => outcome = isWon ? Referee.Won : Referee.Lost;
        lulls.Clear();
        (waiting, fighting, siege, guarding, shooting) = (0, 0, 0, 0, 0);
        game.Play(() => outcome is not null || options.IsOpeningOnly && opening.IsOver, LongestBattle, () =>
        {
            App.Frame(Clock.PhysicsStep);
            if (!LevelManager.IsInstanceExist || LevelManager.Instance.CurrentLevel is not { } battle)
                return;
            if (options.IsOpeningOnly)
                WaitAtFirstTower(game, battle);
            opening.Look(battle);
            Look(battle);
        });
        if (options.IsOpeningOnly)
            Console.WriteLine($"level={level} seed={seed} {opening}");
        else
            Report(level, seed, outcome ?? Referee.Stuck, opening);
        return !lulls.Exists(static lull => lull.Seconds > TooLong);
    }

    /// <summary>As many do who have just built it. Whoever walks towards the enemy meets him sooner.</summary>
    private static void WaitAtFirstTower(OneLevel game, SaveBaseLevel battle)
    {
        if (game.IsLeftAlone || battle.StartUnitForBuild is not { IsSpawned: true } tower)
            return;
        game.IsLeftAlone = true;
        PlayerController.Instance.TeleportCharacters((tower.transferResourcesZone?.Node ?? tower.Node).Position - Vector3.UnitZ);
        Tweens.Delay(CameraArrives, battle.WaveController.ForceStartWave);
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
        if (battle.StartUnitForBuild?.SpawnedUnit is BaseTower { IsAlive: true } tower)
        {
            guarding += Clock.FrameSeconds;
            shooting += tower.VisibleEnemies.Count > 0 ? Clock.FrameSeconds : 0;
        }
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

    private void Report(int level, int seed, string outcome, Opening opening)
    {
        var battle = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;
        var power = CombatPowerUtility.GetGeneralCp() / Math.Max(1f, LevelsSequence.GetCurrentLevelCombatPower());
        var quiet = lulls.Sum(static lull => lull.Seconds) / Math.Max(1, fighting);
        var longest = lulls.OrderByDescending(static lull => lull.Seconds).Take(3).Select(static lull => $"{lull.Seconds:0} s ({lull.Who})");
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"level={level} land={battle?.Node.Name} seed={seed} {outcome} power={power:0.00} "
            + $"base={battle?.MainBase.CurrentHealthFactor ?? 0:0.00} seconds={fighting:0} siege={siege:0} quiet={100 * quiet:0}% "
            + $"first tower shoots {100 * shooting / Math.Max(1, guarding):0}%, "
            + $"{opening}, longest: {string.Join(", ", longest)}"));
    }
}
