namespace Game;

/// <summary>The player defends his base for the first time.</summary>
public sealed class DefendFirstWaveState(WaveController waveController, StateInfo stateInfo) : BaseStateWithInfo<StateInfo>(stateInfo)
{
    public override Vector3? MainPurposePosition => null;

    /// <summary>A wave that the player left comes again when he starts it again.</summary>
    public override bool CanBeStarted => waveController.NextWaveIndex > 0;

    protected override bool IsGoalReached => !waveController.IsWaveRunning && waveController.NextWaveIndex > 0;

    protected override void Begin()
    {
        base.Begin();
        waveController.IsNeedSpawn = true;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void End()
    {
        base.End();
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
    }

    private void WaveController_OnWaveCompleted(int nextWaveIndex)
    {
        waveController.IsNeedSpawn = false;
        StateCompleted();
    }
}
