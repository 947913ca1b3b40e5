namespace Game;

/// <summary>Rewards taken for a ticket or an advertisement.</summary>
public sealed class WatchRewardTaskState : TaskState<TaskSharedInfo>
{
    public override void Initialize(TaskSharedInfo sharedInfo) => RewardTicketUser.Instance.OnRewardComplete += RewardTicketUser_OnRewardComplete;

    public override void Dispose()
    {
        if (RewardTicketUser.IsInstanceExist)
            RewardTicketUser.Instance.OnRewardComplete -= RewardTicketUser_OnRewardComplete;
    }

    private void RewardTicketUser_OnRewardComplete(bool isEarned)
    {
        if (isEarned)
            AddOne();
    }
}
