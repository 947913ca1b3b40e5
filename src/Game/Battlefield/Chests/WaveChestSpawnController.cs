namespace Game;

/// <summary>Offers a chest after some of the waves, and after the next one at the latest. Later ones hold more.</summary>
public partial class WaveChestSpawnController : ChestSpawner
{
    /// <summary>Seconds.</summary>
    public float delayToSpawnAfterWave = 5;
    public ChestSpawnInfo chestAfterWaveInfo = new();

    private readonly Dictionary<BaseChest, Node> occupiedSpawnTransforms = [];
    private BaseChest? spawnedLevelChest;
    private bool shouldSpawnAnyway, isOnItsWay, hasStarted;
    private int spawnsCount;

    static WaveChestSpawnController() => App.AtReset(static () => (OnSteelRewardedChestShown, OnSimpleChestOpened) = (null, null));

    /// <summary>A chest that an advertisement paid for has been opened.</summary>
    public static event Action? OnSteelRewardedChestShown;

    /// <summary>It has been emptied, and was none for very important people.</summary>
    public static event Action? OnSimpleChestOpened;

    public void TrySpawnSteelRewardedChest()
    {
        if (spawnedLevelChest.Exists())
        {
            if (AbTestController.ShouldChangeResourcesOnSpawnedChests)
                spawnedLevelChest.SetResourcesToDrop(CalculateResourcesToDrop());
            return;
        }
        shouldSpawnAnyway = !(shouldSpawnAnyway || Dice.Game.Hits(chestAfterWaveInfo.spawnChance));
        if (shouldSpawnAnyway)
            return;
        var content = CalculateResourcesToDrop();
        isOnItsWay = true;
        Tweens.Delay(delayToSpawnAfterWave, () =>
        {
            isOnItsWay = false;
            spawnedLevelChest = SpawnChestOnParachute(chestAfterWaveInfo, content);
        }).LinkTo(Node);
    }

    /// <summary>For whoever comes back to the level.</summary>
    public void Remember(LevelSavedInfo level)
    {
        if (!hasStarted)
            return;
        var isThere = spawnedLevelChest.Exists();
        level.chestOffers = new ChestOffersSavedInfo
        {
            count = isThere ? spawnsCount - 1 : spawnsCount,
            isThere = isThere || isOnItsWay,
            isDue = shouldSpawnAnyway,
        };
    }

    public List<BaseChest.ResourceToDrop> CalculateResourcesToDrop() =>
        chestAfterWaveInfo.GetContent(LevelManager.Instance.CurrentLevel!.WaveController, spawnsCount - 1);

    /// <summary>Null when there is no free place.</summary>
    public BaseChest? SpawnChestOnParachute(ChestSpawnInfo info, List<BaseChest.ResourceToDrop> content)
    {
        var free = info.spawnPlaces.FindAll(place => !occupiedSpawnTransforms.ContainsValue(place));
        if (info.chestPrefabToSpawn is null || free.Count == 0)
            return null;
        var place = Dice.Game.Pick(free);
        spawnsCount++;
        var chest = CreateChest(info.chestPrefabToSpawn, place.Position, place.Rotation, content);
        occupiedSpawnTransforms.Add(chest, place);
        chest.OnResourcesDropped += Chest_OnResourcesDropped;
        return chest;
    }

    protected override void Wake() => WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;

    /// <summary>In a level that goes on, only the one that stood there comes again.</summary>
    protected override void Start()
    {
        hasStarted = true;
        if (LevelManager.CurrentLevelSavedInfo?.chestOffers is not { } saved)
        {
            TrySpawnSteelRewardedChest();
            return;
        }
        spawnsCount = saved.count;
        shouldSpawnAnyway = saved.isDue || saved.isThere;
        if (saved.isThere)
            TrySpawnSteelRewardedChest();
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    private void WaveController_OnWaveCompleted(int wave) => TrySpawnSteelRewardedChest();

    private void Chest_OnResourcesDropped(BaseChest chest)
    {
        if (chest is RewardedChest { IsVipChest: false })
        {
            spawnedLevelChest = null;
            OnSimpleChestOpened?.Invoke();
        }
        if (chest is RewardedChest && LevelManager.CurrentLevelSavedInfo is { } saved)
        {
            saved.rewardedSteelChestsWatchedCount++;
            LevelManager.SaveCurrentLevelInfo();
            OnSteelRewardedChestShown?.Invoke();
        }
        occupiedSpawnTransforms.Remove(chest);
    }
}
