namespace Game;

/// <summary>The level is won when all waves are cleared.</summary>
public sealed class WaveWinConditionHandler : BaseWinConditionHandler
{
    public WaveWinConditionHandler(InGameBase playerBase) : base(playerBase) => WaveController.OnAllWavesCompleted += WaveController_OnAllWavesCompleted;

    public override void Dispose()
    {
        base.Dispose();
        WaveController.OnAllWavesCompleted -= WaveController_OnAllWavesCompleted;
    }

    private void WaveController_OnAllWavesCompleted() => OnWin?.Invoke();
}
