namespace Content;

/// <summary>
/// Marks towers whose next level the player can pay for, and the key that buys it once he has chosen such a tower: palely where the next battle has none.
/// </summary>
public sealed class TowerUpgradeNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    private TowersMenuWindow? window;
    private TowerUnitType chosen;

    public override bool IsAnyAvailable() => TowersInfoManager.CanUpgradeAny();

    protected override void UpdateAlerts()
    {
        var present = FindPart<TowersMenuController>()?.TowersMenuWindow;
        if (present is not null && present != window)
        {
            chosen = TowerUnitType.None;
            present.OnCardClicked += Choose;
            present.OnUpgradeClicked += _ => Choose(TowerUnitType.None);
        }
        window = present;
        if (present is null)
            return;
        var towersAhead = CombatPowerUtility.LevelTowers;
        foreach (var card in present.TowerUiCards)
            Mark(card.Node, TowersInfoManager.CanUpgradeOpened(card.TowerUnitType), !towersAhead.Contains(card.TowerUnitType));
        Mark(present.UpgradeButton.Node, chosen != TowerUnitType.None && TowersInfoManager.CanUpgradeOpened(chosen), !towersAhead.Contains(chosen));
    }

    private void Choose(TowerUnitType type)
    {
        chosen = type;
        Refresh();
    }
}
