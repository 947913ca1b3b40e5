namespace Game;

/// <summary>One thing that is given: what it is, which one, and how many.</summary>
public sealed class RewardInfo
{
    public PackageRewardType packageRewardType;
    public CurrencyType currencyType;

    /// <summary>None leaves the soldier open: <see cref="rewardDropType"/> draws one.</summary>
    public PlayerUnitType characterType = PlayerUnitType.Soldier;
    public int characterLevel = 1;

    /// <summary>None leaves the tower open.</summary>
    public TowerUnitType towerUnitType = TowerUnitType.MachineGun;

    /// <summary>Null or empty leaves the skill open.</summary>
    public BaseSkillSettingsPath? skillPath;
    public RewardDropType rewardDropType = RewardDropType.Random;

    /// <summary>Never the upper end, unless both are equal.</summary>
    public MinMaxInt minMaxCount = new();

    /// <summary>The entry counts as several when a package is opened.</summary>
    public bool isMultipleReward;
    public MinMaxInt multipleRewardRange = new();

    /// <summary>It is still to be decided whose cards they are.</summary>
    public bool IsOpen => packageRewardType switch
    {
        PackageRewardType.CharacterUpgrade => characterType == PlayerUnitType.None,
        PackageRewardType.TowerUpgrade => towerUnitType == TowerUnitType.None,
        _ => false,
    };

    /// <summary>The copy shares the ranges and the skill.</summary>
    public RewardInfo Clone() => (RewardInfo)MemberwiseClone();

    /// <summary>Draws the count anew at each call.</summary>
    public PackageRewardType GetRewardInfo(out int count, out Enum key)
    {
        count = minMaxCount.RandomValue();
        key = packageRewardType switch
        {
            PackageRewardType.TowerUpgrade or PackageRewardType.TowerSkill => towerUnitType,
            PackageRewardType.Currency => currencyType,
            _ => characterType,
        };
        return packageRewardType;
    }

    public bool IsEqualTypes(RewardInfo rewardInfo2) =>
        GetRewardInfo(out _, out var key) == rewardInfo2.GetRewardInfo(out _, out var otherKey) && key.Equals(otherKey);
}
