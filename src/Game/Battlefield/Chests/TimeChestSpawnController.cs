namespace Game;

/// <summary>Drops chests at given times of the level.</summary>
public class TimeChestSpawnController : ChestSpawner
{
    /// <summary>In any order.</summary>
    public List<ChestSpawnInfo> chestSpawnInfos = [];

    /// <summary>Those that are still to come, the next one last.</summary>
    private readonly Stack<ChestSpawnInfo> currentChestSpawnInfos = new();

    /// <summary>In a level that goes on, all that came and were not emptied come again together.</summary>
    public void TrySpawnChest(float seconds)
    {
        while (currentChestSpawnInfos.TryPeek(out var next) && seconds >= next.seconds)
        {
            currentChestSpawnInfos.Pop();
            if (LevelManager.CurrentLevelSavedInfo?.emptiedTimedChests?.Contains(chestSpawnInfos.IndexOf(next)) != true)
                SpawnChestOnParachute(next, next.resourcesToDrop);
        }
        if (currentChestSpawnInfos.Count == 0)
            LevelTimingController.OnTimeTick -= TrySpawnChest;
    }

    public void SpawnChestOnParachute(ChestSpawnInfo info, List<BaseChest.ResourceToDrop> content)
    {
        if (info.chestPrefab is null || info.randomSpawnPlaces.Count == 0)
            return;
        var place = Dice.Game.Pick(info.randomSpawnPlaces);
        CreateChest(info.chestPrefab, place.Position, place.Rotation, content).OnResourcesDropped += _ => Remember(chestSpawnInfos.IndexOf(info));
    }

    protected override void Wake()
    {
        foreach (var info in chestSpawnInfos.OrderByDescending(static info => info.seconds))
            currentChestSpawnInfos.Push(info);
        LevelTimingController.OnTimeTick += TrySpawnChest;
    }

    protected override void Destroyed() => LevelTimingController.OnTimeTick -= TrySpawnChest;

    private static void Remember(int emptied)
    {
        if (LevelManager.CurrentLevelSavedInfo is not { } level)
            return;
        (level.emptiedTimedChests ??= []).Add(emptied);
        LevelManager.SaveCurrentLevelInfo();
    }

    public sealed class ChestSpawnInfo
    {
        /// <summary>Of the level's time.</summary>
        public float seconds;
        public ITemplate<BaseChest>? chestPrefab;
        public List<BaseChest.ResourceToDrop> resourcesToDrop = [];
        public List<Node> randomSpawnPlaces = [];
    }
}
