namespace Game;

public partial class WaveChestSpawnController
{
    public sealed class ChestSpawnInfo
    {
        public ITemplate<BaseChest>? chestPrefabToSpawn;
        public List<BaseChest.ResourceToDrop> resourcesToDrop = [];

        /// <summary>Later chests take their content from the list below.</summary>
        public bool isDifferentResourcesByRespawn;

        /// <summary>The poorest first. They are spread over the waves of the level.</summary>
        public List<ResourceToDropList> fourthStartOverridenResourcesToDrop = [];
        public List<Node> spawnPlaces = [];

        /// <summary>From 0 to 1, after each wave.</summary>
        public float spawnChance;

        /// <summary>All that the present wave would bring.</summary>
        public int GetResourcesToDrop() => GetContent(LevelManager.Instance.CurrentLevel!.WaveController, 0).Sum(static drop => drop.Total);

        /// <param name="leastTier">however early it is; below 0 for none</param>
        public List<BaseChest.ResourceToDrop> GetContent(WaveController waves, int leastTier)
        {
            var tiers = fourthStartOverridenResourcesToDrop;
            if (!isDifferentResourcesByRespawn || tiers.Count == 0)
                return resourcesToDrop;
            var progress = (waves.NextWaveIndex + 1) / (float)waves.WavesCount;
            var tier = Math.Max((int)MathF.Floor(progress * tiers.Count - 1), leastTier);
            return tier < 0 ? resourcesToDrop : tiers[Math.Min(tier, tiers.Count - 1)].resourcesToDrop;
        }
    }

    public readonly record struct ResourceToDropList(List<BaseChest.ResourceToDrop> resourcesToDrop);
}
