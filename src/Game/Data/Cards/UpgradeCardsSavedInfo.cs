namespace Game;

public sealed class UpgradeCardsSavedInfo
{
    public Dictionary<PlayerUnitType, int> upgradeCardsCountByType = [];
}
