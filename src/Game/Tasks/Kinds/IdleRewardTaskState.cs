namespace Game;

public sealed class IdleRewardTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        IdleRewardWindow.OnIdleRewardClaimed += AddOne;
    }

    public override void Dispose() => IdleRewardWindow.OnIdleRewardClaimed -= AddOne;

    public override bool TryFocus() => TryOpen(WindowType.IdleRewardWindow);
}
