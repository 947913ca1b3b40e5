namespace Content;

/// <summary>Marks towers with a free place for a skill that the player has to spare, and the place itself.</summary>
public sealed class TowerAbilityNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    public override bool IsAnyAvailable() => AbTestController.TowerUpgradeAvailableLevel is >= 0 and var level && SaveManager.SavedLevelIndex >= level
        && TowersInfoManager.GetOpenedTowers().Exists(static type => HasRoom(type, 0) || HasRoom(type, 1));

    protected override void UpdateAlerts()
    {
        if (FindPart<TowersMenuController>() is not { TowersMenuWindow: { } window } towers)
            return;
        foreach (var card in window.TowerUiCards)
            Mark(card.Node, HasRoom(card.TowerUnitType, 0) || HasRoom(card.TowerUnitType, 1));
        Mark(window.FirstAbilityButton.Node, HasRoom(towers.CurrentSelectedUnitType, 0));
        Mark(window.SecondAbilityButton.Node, HasRoom(towers.CurrentSelectedUnitType, 1));
    }

    private static bool HasRoom(TowerUnitType type, int place) =>
        TowersInfoManager.IsTowerUnitOpened(type, out _) && TowersInfoManager.FindUpgrades(type) is { } upgrades
        && (place == 0 || TowerCardsStorage.GetTowerCardInfo(type, isNeedSave: false).levelNumber >= upgrades.levelNumberForSecondAbility)
        && TowerSkillsStorage.GetEquippedAbilityForTower(type, place).Length == 0
        && TowerSkillsStorage.SavedAbilities.Exists(skill => skill.equippedTower.Count < skill.count && IsFor(skill.key, type));

    private static bool IsFor(string skill, TowerUnitType type) =>
        TowersSkills.Instance?.TowersSkillsInfos.Exists(info => info.key == skill && info.availableUnits.Contains(type)) == true;
}
