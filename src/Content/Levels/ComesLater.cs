namespace Content;

/// <summary>Something that is not there before so many waves are cleared.</summary>
internal sealed class ComesLater(Node thing, int afterWave) : Component
{
    protected override void Wake()
    {
        thing.IsOn = LevelManager.CurrentLevelSavedInfo?.waveIndex >= afterWave;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    private void WaveController_OnWaveCompleted(int wave) => thing.IsOn |= wave >= afterWave;
}
