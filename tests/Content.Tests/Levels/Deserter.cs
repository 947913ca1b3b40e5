namespace Content.Tests;

/// <summary>
/// Fights a level as nobody does: he closes or kills the game again and again, in the midst of waves, with pickups lying about,
/// or when his base has just been raised again. However often he does so, the level gives him what it would have given anyway.
/// </summary>
internal sealed class Deserter(int seed, string folder)
{
    private static readonly CurrencyType[] spoils = [CurrencyType.Steel, CurrencyType.Money];

    private readonly Random dice = new(seed);

    /// <summary>Games closed or killed before the level was won.</summary>
    public int Desertions { get; private set; }

    private static SaveBaseLevel Level => LevelManager.Instance.CurrentLevel!;

    /// <summary>Fights the second level to its end. Says what was wrong with the spoils; null when they were right.</summary>
    public string? Fight()
    {
        ProgressManager.LastCompletedLevel = SaveManager.SavedLevelIndex = 1;
        App.Quit();
        Come();
        var worth = spoils.Select(Worth).ToArray();
        while (!Level.IsLevelEnded)
        {
            Act();
            if (Level.IsLevelEnded || dice.Next(12) > 0)
                continue;
            if (dice.Next(4) == 0)
                LoseAndRevive();
            Desert();
            Come();
        }
        var found = spoils.Select(static type => SaveManager.GetCurrency(type)
            + ResourcesStorage.Instance.Resources.Where(pickup => pickup.CurrencyType == type).Sum(static pickup => pickup.Amount)).ToArray();
        App.Quit();
        return found.SequenceEqual(worth) ? null : $"Steel and money were {string.Join(" and ", found)} in place of {string.Join(" and ", worth)}.";
    }

    /// <summary>Of all waves, and of the chests.</summary>
    private static int Worth(CurrencyType type)
    {
        var foes = Level.WaveController.WaveInfos.SelectMany(static wave => wave.Entries).SelectMany(static entry => ((Enemy)entry.Entity).resources);
        var chests = Level.ResourcesBuildings.SelectMany(static chest => chest.ResourcesToDrop);
        return foes.Where(drop => drop.resource!.Authored.CurrencyType == type).Sum(static drop => drop.resourceAmount.minValue)
            + chests.Where(drop => drop.CurrencyType == type).Sum(static drop => drop.Total);
    }

    private static void Frames(int count)
    {
        for (; count > 0; count--)
            App.Frame(Clock.PhysicsStep);
    }

    private void Come()
    {
        App.Start(new AppOptions { Seed = dice.Next(), Store = new Store(folder) }, GameScene.Scene);
        PlexaApp.init(new OwnSdk());
        Land();
    }

    private static void Land()
    {
        while (!PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { CanMove: true })
            Frames(1);
        Level.MainBase.CanReceiveDamage = false;
    }

    /// <summary>The base falls and is raised again.</summary>
    private static void LoseAndRevive()
    {
        var lost = Level;
        lost.MainBase.CanReceiveDamage = true;
        lost.MainBase.KillInstant();
        while (Scenes.Find<ReviveWindow>() is null)
            Frames(1);
        Frames(1);
        Scenes.Find<ReviveWindow>()!.ReviveAdButton.Click();
        while (lost.Exists())
            Frames(1);
        Land();
    }

    private void Desert()
    {
        Desertions++;
        if (dice.Next(2) == 0)
            App.Quit();
        else
            App.Store.Writing.Wait(); // killed: only what was on its way to the disk arrives
    }

    private void Act()
    {
        Frames(dice.Next(1, 60));
        var waves = Level.WaveController;
        var isChestLeft = OpenChests();
        if (!waves.IsWaveRunning && !(isChestLeft && waves.NextWaveIndex == waves.WavesCount - 1))
            waves.ForceStartWave();
        foreach (var enemy in waves.SpawnedInWaveUnits.ToArray())
        {
            if (dice.Next(3) == 0)
                enemy.KillInstant();
        }
        var squad = PlayerController.Instance.AliveFriendlyCharacters;
        foreach (var pickup in ResourcesStorage.Instance.Resources.ToArray())
        {
            if (squad is [FollowerPlayer soldier, ..] && dice.Next(2) == 0)
                pickup.CollectResource(soldier, soldier.Node);
        }
    }

    /// <summary>Those that are there. False when all have been emptied.</summary>
    private bool OpenChests()
    {
        foreach (var chest in Level.ResourcesBuildings)
        {
            if (chest.Exists() && chest is ResourcesBuilding { IsOpened: false, Node.IsActive: true } && dice.Next(3) == 0)
                chest.Drop();
        }
        return LevelManager.CurrentLevelSavedInfo!.emptiedChests?.Count != Level.ResourcesBuildings.Count;
    }
}
