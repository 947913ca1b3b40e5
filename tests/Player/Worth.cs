using System.Diagnostics;

namespace Player;

/// <summary>
/// What each kind of tower and soldier is worth: how many battles are won with this one alone, and what is left of the base. One kind takes all build spots
/// but the first, or the whole squad; the rest is as usual in that level. Nobody tries twice, so no battle makes the next one easier.
/// </summary>
internal sealed class Worth(PlayOptions options)
{
    /// <summary>Seconds after which a battle counts as lost.</summary>
    private const double LongestBattle = 1500;

    private const float LeastWins = 0.7f, LeastBase = 0.5f, MostBaseByTowers = 0.88f, MostBaseBySoldiers = 0.95f;

    private static IEnumerable<string> Kinds => [.. TowerKinds.All.Select(static kind => $"{kind.Type}"), .. Enum.GetNames<PlayerUnitType>()[1..]];

    /// <summary>The program's exit code: 0 if each kind is neither a dud nor a gift.</summary>
    public int Measure()
    {
        if (options.Only is { } kind)
            return MeasureAlone(kind);
        Console.WriteLine($"{"",-18}{"steel",6}{"won",6}{"base",6}  levels {options.Level} to {options.Levels}, seeds 1 to {options.Seeds}");
        var duds = 0;
        Parallel.ForEach(Kinds, new ParallelOptions { MaxDegreeOfParallelism = options.Cores }, kind =>
        {
            string[] words = [PlayOptions.Worth, "--only", kind, "--level", $"{options.Level}", "--levels", $"{options.Levels}", "--seeds", $"{options.Seeds}"];
            using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;
            var row = process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            Console.Write(row);
            if (process.ExitCode != 0)
                Interlocked.Increment(ref duds);
        });
        Console.WriteLine($"{Kinds.Count() - duds} passed, {duds} failed");
        return duds == 0 ? 0 : 1;
    }

    private int MeasureAlone(string name)
    {
        var isTower = Enum.TryParse<TowerUnitType>(name, out var tower);
        if (!Enum.TryParse<PlayerUnitType>(name, out var soldier) && !isTower)
            throw new FormatException($"There is no {name}. Kinds: {string.Join(", ", Kinds)}.");
        var battles = new List<(bool IsWon, float Base)>();
        for (var level = options.Level; level <= options.Levels; level++)
        {
            for (var seed = 1; seed <= options.Seeds; seed++)
                battles.Add(Play(level, seed, isTower ? tower : null, isTower ? null : soldier));
        }
        var (wins, health) = (battles.Average(static battle => battle.IsWon ? 1f : 0), battles.Average(static battle => battle.Base));
        var isWorthy = wins >= LeastWins && health >= LeastBase && health <= (isTower ? MostBaseByTowers : MostBaseBySoldiers);
        var steel = isTower ? $"{TowerKinds.Of(tower).Steel[0]}" : "";
        Console.WriteLine($"{name,-18}{steel,6}{wins,6:0%}{health,6:0%}{(isWorthy ? "" : "  <")}");
        return isWorthy ? 0 : 1;
    }

    private static (bool IsWon, float Base) Play(int level, int seed, TowerUnitType? tower, PlayerUnitType? soldier)
    {
        var game = new OneLevel(level, new AppOptions { Seed = seed }, soldier);
        AbTestController.CombatPowerRemoteInfo.isCombatPowerAvailable = false; // a poor kind is not to have an easier battle, nor a better one a harder one
        if (tower is { } kind)
            Campaign.Find(LevelsSequence.GetCurrentLevelPath())!.Towers.AsSpan(1).Fill(kind); // before the level is built
        (bool, float)? end = null;
        LevelManager.OnLevelPrepareEnd += isWin => end ??= (isWin, isWin ? LevelManager.Instance.CurrentLevel!.MainBase.CurrentHealthFactor : 0);
        game.Play(() => end is not null, LongestBattle, static () => App.Frame(Clock.PhysicsStep));
        return end ?? (false, 0);
    }
}
