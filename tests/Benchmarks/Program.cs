/*
 * Runs one benchmark chosen by name and prints its figures. Some benchmarks start this same
 * program again with a special first word, and those words are handled before the names are looked
 * up. The exit code is 0 after a run and 1 for an unknown or missing name.
 */
using System.Globalization;
using Benchmarks;

// Each prints one "name=value" a line.
var benchmarks = new Dictionary<string, Func<IBenchmark>>
{
    ["battle"] = () => new Battle(),
    ["long-battle"] = () => new LongBattle(),
    ["units"] = () => new Units(),
    ["squad"] = () => new Squad(),
    ["shop"] = () => new Shop(),
    ["menu"] = () => new Menu(),
    ["waves"] = () => new WaveStart(),
    ["bullets"] = () => new Bullets(),
    ["enemies"] = () => new FightingEnemies(),
    ["towers"] = () => new Towers(),
    ["hazards"] = () => new Hazards(),
    ["crowd"] = () => new Crowd(),
    ["frame"] = () => new Frame(),
    ["windows"] = () => new Windows(),
    ["start"] = () => new Start(),
    ["loading"] = () => new Loading(),
    ["kills"] = () => new Kills(),
    ["damages"] = () => new Damages(),
};

// Numbers are printed with a point whatever the machine's language, which the parent processes
// rely on when they parse them.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// Each pattern also fixes the number of words, so a special word with the wrong count falls
// through to the error below.
switch (args)
{
    case [Battle.GameAlone]:
        Battle.PlayGame();
        return 0;
    case [Start.OneRun]:
        Start.RunOnce();
        return 0;
    case [Loading.OneLoad, var folder]:
        Loading.LoadOnce(folder);
        return 0;
    case [Kills.OneGame, var folder, var seed]:
        Kills.Play(folder, int.Parse(seed));
        return 0;
}
if (args is not [var name] || !benchmarks.TryGetValue(name, out var create))
{
    Console.Error.WriteLine($"Name one of these: {string.Join(", ", benchmarks.Keys)}.");
    return 1;
}
// A benchmark that yields its figures has each one printed as soon as it is measured.
foreach (var (figure, value) in create().Measure())
    Console.WriteLine($"{figure}={value:0.####}");
return 0;
