namespace Game;

/// <summary>A level that is left goes on as it was: only the enemies of the running wave come again.</summary>
public partial class SaveBaseLevel
{
    /// <summary>From its creation to its decision. Before that, the record knows more than the level does, and afterwards it belongs to nobody.</summary>
    public bool IsInProgress => isSetUp && !IsDecided;

    /// <summary>Writes down how everything stands.</summary>
    public void Remember(LevelSavedInfo saved)
    {
        if (IsInProgress)
            WriteDown(saved);
    }

    /// <summary>For whoever has his base raised again: what happened since it fell has happened.</summary>
    public void RememberAfterLoss(LevelSavedInfo lost)
    {
        Enemy.DropNow();
        WaveDrops.AddTo(lost);
        WriteDown(lost);
        lost.earnings = Saved.Earnings;
        ResourcesStorage.Instance.IsClosed = true;
        lost.baseHealthPoint = 0;
    }

    private void WriteDown(LevelSavedInfo saved)
    {
        saved.baseHealthPoint = mainBaseCurrentHealth; // 0 means a whole base
        saved.towerHealthPercent = mainBase.CurrentHealthFactor * 100;
        RememberSpots(saved);
        saved.fallenGuards = NumbersOf(guards, static guard => guard.HasFallen);
        saved.enemyBaseHealth = enemyBase?.CurrentHealthFactor;
        saved.traps = [.. TrapPlaces.Select(static place => place.Remember())];
        saved.opened = NumbersOf(barriers, static barrier => barrier.IsOpened);
        Node.Get<WaveChestSpawnController>()?.Remember(saved);
        LevelCurrenciesSaveLoader.Save(saved);
    }

    public void SaveLevelInfoOnPause()
    {
        if (!IsInProgress)
            return;
        Enemy.DropNow();
        BaseChest.DropNow();
        LevelManager.SaveCurrentLevelInfo();
    }

    /// <summary>Saves know things by their places in the level's lists.</summary>
    private static List<int> NumbersOf<T>(List<T> things, Func<T, bool> isMeant) =>
        [.. things.Index().Where(entry => isMeant(entry.Item)).Select(static entry => entry.Index)];

    private static IEnumerable<T> Find<T>(List<int>? numbers, List<T> things) =>
        from number in numbers ?? [] where number < things.Count select things[number];

    private void RestoreBarriers()
    {
        foreach (var barrier in Find(Saved.opened, barriers))
            barrier.OpenAtOnce();
    }

    private void RestoreTraps()
    {
        foreach (var (place, saved) in TrapPlaces.Zip(Saved.traps ?? []))
        {
            if (place.Node.IsOn)
                place.Restore(saved);
        }
    }
}
