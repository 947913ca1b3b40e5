namespace Content;

/// <summary>Marks soldiers of the squad who can become better now. One beside the squad is marked once the player has looked at him.</summary>
public sealed class SquadUpgradeNotificationState : NotificationState
{
    private readonly HashSet<string> lookedAt = [];

    public SquadUpgradeNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : base(info, sharedInfo) =>
        CardInfoPopup.OnClosed += CardInfoPopup_OnClosed;

    public override void Dispose()
    {
        base.Dispose();
        CardInfoPopup.OnClosed -= CardInfoPopup_OnClosed;
    }

    public override bool IsAnyAvailable() => UnitCardsInfoManager.CanUpgradeSquad();

    protected override void UpdateAlerts()
    {
        foreach (var card in FindPart<SquadMenuController>()?.SquadMenuWindow?.CardsPanel.AllCards ?? [])
            Mark(card.Node, (card.IsEquipped || lookedAt.Contains(card.SavedCardKey)) && UnitCardsInfoManager.CanUpgrade(card.CharacterType, card.CardLevel));
    }

    private void CardInfoPopup_OnClosed(UnitCard card, int startLevel, int upgrades) => lookedAt.Add(card.SavedCardKey);
}
