namespace Content;

/// <summary>Something that is not there before so many waves are cleared.</summary>
internal sealed class ComesLater(Node thing, int afterWave) : Component
{
    protected override void Wake()
    {
        thing.IsOn = false;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    /// <summary>Only now it is known how far the level has come.</summary>
    protected override void Start() => thing.IsOn = LevelManager.CurrentLevelSavedInfo?.waveIndex >= afterWave;

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    private void WaveController_OnWaveCompleted(int wave) => thing.IsOn |= wave >= afterWave;
}
