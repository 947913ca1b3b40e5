namespace Game;

public sealed class IdleQuickRewardTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        QuickIdleRewardPanel.OnQuickRewardClaimed += QuickIdleRewardPanel_OnQuickRewardClaimed;
    }

    public override void Dispose() => QuickIdleRewardPanel.OnQuickRewardClaimed -= QuickIdleRewardPanel_OnQuickRewardClaimed;

    public override bool TryFocus() => TryOpen(WindowType.IdleRewardWindow);

    private void QuickIdleRewardPanel_OnQuickRewardClaimed(bool isEarned)
    {
        if (isEarned)
            AddOne();
    }
}
