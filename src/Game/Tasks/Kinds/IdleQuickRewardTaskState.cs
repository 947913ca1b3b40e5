namespace Game;

public sealed class IdleQuickRewardTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        IdleRewardGenerator.OnQuickRewardClaimed += IdleRewardGenerator_OnQuickRewardClaimed;
    }

    public override void Dispose() => IdleRewardGenerator.OnQuickRewardClaimed -= IdleRewardGenerator_OnQuickRewardClaimed;

    public override bool TryFocus() => TryOpen(WindowType.IdleRewardWindow);

    private void IdleRewardGenerator_OnQuickRewardClaimed(bool isEarned)
    {
        if (isEarned)
            AddOne();
    }
}
