namespace Player;

/// <summary>Takes a picture at each moment of a level that matters.</summary>
internal sealed class Album(WindowedGame screen, string folder)
{
    /// <summary>What has just come is still moving.</summary>
    private const double Settles = 1;

    private static readonly (string Name, Func<bool> IsThere)[] moments =
    [
        ("splash", static () => Scenes.Find<SplashScreen>() is { canvas.Node.IsOn: true }),
        ("landing", static () => Battle is not null && PlayerController.Instance.MainPointToFollow is { CanMove: true }),
        ("tower", static () => Battle?.UpgradedDefenceUnits.Exists(static spot => spot.IsSpawned) == true),
        ("wave", static () => Battle?.WaveController.SpawnedInWaveUnits.Exists(static unit => unit.Exists() && Eyes.See(unit.Position)) == true),
        ("boss", static () =>
            Battle?.WaveController.SpawnedInWaveUnits.Exists(static unit => unit is Enemy { IsBoss: true } && Eyes.See(unit.Position)) == true),
        ("gate", static () => Gates.Any(static gate => !gate.IsOpened && Eyes.See(gate.Node.Position))),
        ("open gate", static () => Gates.Any(static gate => gate.IsOpened && Eyes.See(gate.Node.Position))),
        ("fortress", static () => Battle is { enemyBase: { IsAlive: true } fortress } && Eyes.See(fortress.Position)),
        ("win", static () => IsOpen(WindowType.CardsWinWindow)),
        ("loss", static () => IsOpen(WindowType.CardsLoseWindow)),
        ("rank", static () => IsOpen(WindowType.Rank)),
        ("menu", static () => Scenes.Loaded is [{ Name: ScenesNames.MENU_SCENE_NAME }] && Pointers.Work),
    ];

    private readonly Dictionary<string, double> seen = [];

    private static IEnumerable<WaveGate> Gates => Battle?.waveGatesController?.waveGateList.Values.SelectMany(static gates => gates.waveGates) ?? [];

    private static SaveBaseLevel? Battle => LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel : null;

    public void Look(int level)
    {
        foreach (var (name, isThere) in moments)
        {
            var title = $"{level}-{name}";
            if (seen.GetValueOrDefault(title) == double.MaxValue || !isThere())
                continue;
            if (seen.TryAdd(title, Clock.RealSeconds) || Clock.RealSeconds < seen[title] + Settles)
                continue;
            seen[title] = double.MaxValue;
            using var picture = screen.TakePicture();
            picture.Save(Path.Combine(folder, $"{title}.png"));
        }
    }

    private static bool IsOpen(WindowType type) => WindowManager.IsInstanceExist && WindowManager.Instance.IsWindowActive(type);
}
