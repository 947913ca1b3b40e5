namespace Content;

/// <summary>The chest comes down after the first wave. Whoever leaves the level before he has opened it finds it again.</summary>
internal sealed class ComesOnce(SpawnedChest chest) : Component
{
    protected override void Start()
    {
        chest.MakeInactive();
        if (LevelManager.CurrentLevelSavedInfo is { waveIndex: > 0 })
        {
            chest.spawnChance = 0;
            if (!LevelChestsInitializer.WasEmptied(LevelManager.Instance.CurrentLevel!.ResourcesBuildings.IndexOf(chest)))
                Tweens.Delay(chest.delayToSpawnAfterWave, chest, static chest => chest.Respawn()).LinkTo(chest.Node);
        }
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    /// <summary>The chest has heard of it first.</summary>
    private void WaveController_OnWaveCompleted(int wave) => chest.spawnChance = 0;
}
