namespace Content;

/// <summary>The chest is not there before the first wave is cleared, and does not come again after that.</summary>
internal sealed class ComesOnce(SpawnedChest chest) : Component
{
    protected override void Start()
    {
        chest.MakeInactive();
        if (LevelManager.CurrentLevelSavedInfo is { waveIndex: > 0 })
            chest.spawnChance = 0;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    /// <summary>The chest has heard of it first.</summary>
    private void WaveController_OnWaveCompleted(int wave) => chest.spawnChance = 0;
}
