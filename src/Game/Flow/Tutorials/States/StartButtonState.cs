namespace Game;

/// <summary>The player starts a wave for the first time.</summary>
public sealed class StartButtonState(WaveController waveController, StateInfo stateInfo) : BaseStateWithInfo<StateInfo>(stateInfo)
{
    static StartButtonState() => App.AtReset(static () => OnStateStarted = null);

    /// <summary>The button may be seen now.</summary>
    public static event Action? OnStateStarted;

    public override Vector3? MainPurposePosition => null;

    protected override bool IsGoalReached => waveController.NextWaveIndex > 0;

    protected override void Begin()
    {
        base.Begin();
        WaveController.OnStartWaveButtonClick += StateCompleted;
        OnStateStarted?.Invoke();
    }

    protected override void End()
    {
        base.End();
        WaveController.OnStartWaveButtonClick -= StateCompleted;
    }
}
