namespace Game;

public sealed class LevelRewardTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        WaveRewardGenerator.OnRewardClaimed += AddOne;
    }

    public override void Dispose() => WaveRewardGenerator.OnRewardClaimed -= AddOne;

    public override bool TryFocus() => TryOpen(WindowType.LevelRewardWindow);
}
