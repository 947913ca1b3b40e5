namespace Content.Tests;

/// <summary>Whatever has changed in a level is the same for whoever goes on there.</summary>
public sealed class LevelMemoryTests : FlowTest
{
    public enum Leaving { Closed, Killed, Revived }

    public static TheoryData<string, Leaving> Cases
    {
        get
        {
            var cases = new TheoryData<string, Leaving>();
            foreach (var level in new[] { "Levels/Dunes02", "Levels/Snow04", "Levels/Snow05" })
            {
                foreach (var way in Enum.GetValues<Leaving>())
                    cases.Add(level, way);
            }
            return cases;
        }
    }

    [Theory, MemberData(nameof(Cases))]
    public void ALevelGoesOnAsItWas(string name, Leaving way)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Play(name, folder);
        Change();
        var before = Describe();
        if (way == Leaving.Revived)
        {
            LoseAndRevive();
        }
        else
        {
            if (way == Leaving.Closed)
                App.Quit();
            else
                KillGame();
            Play(name, folder);
        }
        Frames(100);
        Assert.Equal(before, Describe());
        App.Quit();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Only what was on its way to the disk arrives.</summary>
    private static void KillGame() => App.Store.Writing.Wait();

    private static void Play(string name, string folder)
    {
        Start(GameScene.Scene, new Store(folder));
        LevelManager.TestLevelPath = name;
        Until(static () => IsSquadFree, 10);
    }

    /// <summary>All but the last wave are over, towers have come and gone, and whatever can be opened is.</summary>
    private static void Change()
    {
        CurrencyManager.AddCurrency(CurrencyType.RewardTicket, 20, AddingType.Prefs, "");
        var (level, waves) = (Level!, Level!.WaveController);
        foreach (var spot in level.UpgradedDefenceUnits.Take(3))
            spot.SpawnAllResourcesDebug();
        level.UpgradedDefenceUnits[0].SpawnAllResourcesDebug();
        level.UpgradedDefenceUnits[1].SpawnedUnit!.KillInstant();
        while (waves.NextWaveIndex < waves.WavesCount - 1)
        {
            waves.ForceStartWave();
            Frames(5);
            waves.ForceSkipCurrentWave();
            Frames(5);
            foreach (var gate in level.waveGatesController?.waveGateList.GetValueOrDefault(waves.NextWaveIndex)?.waveGates ?? [])
                gate.OpenGate();
        }
        Frames(12 * 50); // rocks roll away, and the game stands still for a look at them
        Frames(4 * 50);
        foreach (var popup in Scenes.FindAll<BlockageZone>())
            popup.currencyPopup.StartFillReward();
        Frames(8 * 50);
        foreach (var chest in level.ResourcesBuildings.OfType<ResourcesBuilding>().Where(static chest => chest.Node.IsActive).Skip(1))
            chest.Drop();
        Frames(3 * 50);
    }

    private static string Describe()
    {
        var level = Level!;
        var towers = level.UpgradedDefenceUnits.Select(static spot =>
            $"{(spot.Node.IsOn ? "open" : "shut")} {(spot.IsSpawned ? spot.Stars : "lost")}/{spot.UpgradeLevel}");
        var chests = level.ResourcesBuildings.Select(static chest =>
            chest.Exists() && chest is { Node.IsActive: true } and not ResourcesBuilding { collider.IsOn: false } ? "full" : "gone");
        var walls = level.barriers.Select(static barrier => $"{barrier.IsOpened} {CountWalls((Component)barrier)}");
        var gates = Scenes.FindAll<WaveGate>().Select(static gate => gate.gateCollider.IsOn ? "shut" : "open");
        return $"""
            wave {level.WaveController.NextWaveIndex}, {level.GetEarnedRankPoints()} medals, {SaveManager.GetCurrency(CurrencyType.RankPoint)} counted
            towers: {string.Join(", ", towers)}
            chests: {string.Join(", ", chests)}
            barriers: {string.Join(", ", walls)}
            gates: {string.Join(", ", gates)}
            """;

        static int CountWalls(Component barrier) =>
            barrier.Node.GetAllBelow<BoxCollider>().Count(static wall => !wall.IsTrigger && wall.Node.Layer is Layer.Obstacle or Layer.Rail);
    }
}
