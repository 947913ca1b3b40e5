namespace Game;

/// <summary>What a soldier card is worth at a level.</summary>
public static class UnitCardsInfoManager
{
    private static readonly CharacterParameterType[] parameters = Enum.GetValues<CharacterParameterType>()[1..];

    public static UnitsRemoteInfo CardsUpgradesByType => AbTestController.CardsUpgradesByType;

    public static int GetMaxUpgradeLevel(PlayerUnitType type) => Upgrades(type).cardUpgradesInfos.Count;

    public static CardLevelInfo? GetCardLevelInfo(PlayerUnitType type, int levelNumber) => CardsUpgradesByType.GetCardLevelInfoByType(type, levelNumber);

    public static bool IsReachedMaxLevel(PlayerUnitType type, int currentLevel) => Upgrades(type).GetCardUpgradeInfo(currentLevel + 1) is null;

    /// <summary>Null after the last one.</summary>
    public static CardLevelInfo? GetNextLevel(PlayerUnitType type, int currentLevel) =>
        IsReachedMaxLevel(type, currentLevel) ? null : GetCardLevelInfo(type, currentLevel + 1);

    /// <summary>There is a next level, and the player can pay for it.</summary>
    public static bool CanUpgrade(PlayerUnitType type, int currentLevel) =>
        GetNextLevel(type, currentLevel)?.IsAffordable(UnitCardsStorage.GetUpgradesCardByType(type)) == true;

    /// <summary>One of those who fight can become better now.</summary>
    public static bool CanUpgradeSquad()
    {
        foreach (var card in UnitCardsStorage.UnitsCards)
        {
            if (card.isEquipped && CanUpgrade(card.characterType, card.cardLevel))
                return true;
        }
        return false;
    }

    public static int GetCombatPower(PlayerUnitType type, int cardLevel, RarityType rarity)
    {
        var row = GetCardLevelInfo(type, cardLevel) ?? throw Missing(type);
        var card = CommonObjectsData.GetUnitCardData(type) ?? throw new KeyNotFoundException($"The catalogue has no soldier card {type}.");
        var skillsCount = MergeUtility.GetAllBefore(card.skillsByRarity.Keys, rarity, includeLast: true).Count;
        return (int)(row.combatPower * CardsUpgradesByType.GetCpFactorBySkillsCount(skillsCount));
    }

    /// <summary>-1 for a level past the last one; 0 for a parameter that no level up to this one sets.</summary>
    public static float GetUnitParameterByLevel(PlayerUnitType type, CharacterParameterType parameter, int upgradeLevel)
    {
        for (var level = upgradeLevel; level >= 1; level--)
        {
            if (Upgrades(type).GetCardUpgradeInfo(level) is not { } upgrade)
                return -1;
            if (upgrade.TryGetUpgradeParameterInfo(parameter, out var info))
                return info.GetResultValue();
        }
        CustomDebug.LogError($"Character parameter {parameter} in unit type of {type} never initialized!");
        return 0;
    }

    /// <summary>The latest value of each parameter at a level. A level past the last one counts as the last.</summary>
    public static UpgradeSettings GetUpgradeSettingsByLevel(PlayerUnitType type, int upgradeLevel)
    {
        var upgrades = Upgrades(type);
        var settings = new UpgradeSettings();
        foreach (var parameter in parameters)
        {
            for (var level = Math.Min(upgradeLevel, upgrades.cardUpgradesInfos.Count); level >= 1; level--)
            {
                if (!upgrades.GetCardUpgradeInfo(level)!.TryGetUpgradeParameterInfo(parameter, out var info))
                    continue;
                settings.upgradedParametersInfos.infos.Add(info);
                break;
            }
        }
        return settings;
    }

    /// <summary>What the next upgrade adds.</summary>
    public static float GetParameterSubtractionByUpgrade(PlayerUnitType type, CharacterParameterType parameter, int currentLevel) =>
        IsReachedMaxLevel(type, currentLevel) ? 0
            : GetUnitParameterByLevel(type, parameter, currentLevel + 1) - GetUnitParameterByLevel(type, parameter, currentLevel);

    private static UnitUpgrades Upgrades(PlayerUnitType type) => CardsUpgradesByType[type] ?? throw Missing(type);

    private static KeyNotFoundException Missing(PlayerUnitType type) => new($"\"units_upgrades_by_type\" has nothing about {type}.");
}
