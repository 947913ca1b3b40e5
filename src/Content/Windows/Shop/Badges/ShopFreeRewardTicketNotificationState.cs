namespace Content;

/// <summary>Marks slots of the shop that give something for nothing.</summary>
public sealed class ShopFreeRewardTicketNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    public override bool IsAnyAvailable() => FindPart<ShopMenuController>() is not null && DailyRewards.IsAnyFree;

    protected override void UpdateAlerts()
    {
        foreach (var slot in FindPart<ShopMenuController>()?.ShopMenuWindow?.DailyRewardPanel.DailyRewardViews ?? [])
            Mark(slot.RewardButton.Node, slot.Offer.IsFree && slot.IsOpen);
    }
}
