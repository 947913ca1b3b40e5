namespace Game;

public sealed class IdleRewardTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        IdleRewardGenerator.OnIdleRewardClaimed += AddOne;
    }

    public override void Dispose() => IdleRewardGenerator.OnIdleRewardClaimed -= AddOne;

    public override bool TryFocus() => TryOpen(WindowType.IdleRewardWindow);
}
