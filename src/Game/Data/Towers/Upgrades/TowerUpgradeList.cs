namespace Game;

public sealed class TowerUpgradeList<T>
{
    public List<T> upgrades = [];
}
