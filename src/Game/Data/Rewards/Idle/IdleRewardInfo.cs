namespace Game;

public sealed class IdleRewardInfo
{
    public PackageRewardType rewardType;
    public CurrencyType currencyType;
    public PlayerUnitType characterType;
    public TowerUnitType towerType;

    public RewardInfo ConvertToRewardInfo() => new()
    {
        packageRewardType = rewardType,
        currencyType = currencyType,
        characterType = characterType,
        towerUnitType = towerType,
    };
}
