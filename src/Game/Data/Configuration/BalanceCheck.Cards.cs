namespace Game;

public static partial class BalanceCheck
{
    private static IEnumerable<string> Soldiers()
    {
        const string Key = "units_upgrades_by_type";
        var table = AbTestController.CardsUpgradesByType;
        foreach (var type in CommonObjectsData.GetUnitCardsCharacterTypes())
        {
            if (table[type] is not { cardUpgradesInfos.Count: > 0 } upgrades)
            {
                yield return $"{Key}: {type} has no levels.";
                continue;
            }
            foreach (var fault in Rows(Key, table.cardLevelInfos, upgrades.cardUpgradesInfos.Count))
                yield return $"{fault} {type} needs it.";
            foreach (var value in Missing(upgrades.cardUpgradesInfos[0].upgradedParameterInfos))
                yield return $"{Key}: the first level of {type} sets no {value}.";
            for (var level = 2; level <= upgrades.cardUpgradesInfos.Count; level++)
            {
                if (UnitCardsInfoManager.GetUnitParameterByLevel(type, CharacterParameterType.Damage, level)
                    <= UnitCardsInfoManager.GetUnitParameterByLevel(type, CharacterParameterType.Damage, level - 1))
                    yield return $"{Key}: level {level} of {type} adds no damage.";
            }
            var refunds = AbTestController.CardsSprayingByType?.Find(model => model.characterType == type)?.cardsRefunds ?? [];
            foreach (var rarity in CommonObjectsData.GetUnitCardData(type)!.skillsByRarity.Keys.Prepend(RarityType.Common))
            {
                if (!refunds.Exists(refund => refund.rarity == rarity))
                    yield return $"cards_spraying_by_type: {type} has no refund for {rarity}.";
            }
            foreach (var weather in Assets.All<CharactersInfo>().SelectMany(static info => info.characters))
            {
                if (!weather.characters.Exists(soldier => soldier.Authored.characterType == type))
                    yield return $"{Key}: there is no {type} for the weather {weather.weatherType}.";
            }
        }
    }

    private static IEnumerable<string> Towers()
    {
        const string Key = "tower_upgrades";
        var table = AbTestController.TowerRemoteInfo;
        foreach (var type in KnownLevels.Values.SelectMany(static level => level.unitTypes).Distinct())
        {
            if (table.towerUpgradesList.Find(upgrades => upgrades.towerUnitType == type) is not { upgradeMultipliers.Count: > 0 } own)
            {
                yield return $"{Key}: {type} has no levels.";
                continue;
            }
            foreach (var fault in Rows(Key, table.cardLevelsInfo, own.upgradeMultipliers.Count))
                yield return $"{fault} {type} needs it.";
            if (own.Stars is not [var first, ..])
            {
                yield return $"{Key}: {type} has no stars in the list of its kind.";
                continue;
            }
            foreach (var value in Missing(first.parametersInfo))
                yield return $"{Key}: the first star of {type} sets no {value}.";
        }
    }

    /// <summary>One row for each level, from 1 on.</summary>
    private static IEnumerable<string> Rows(string key, List<CardLevelInfo> rows, int levels)
    {
        for (var level = 1; level <= levels; level++)
        {
            var count = rows.Count(row => row.upgradeLevelNumber == level);
            if (count != 1)
                yield return $"{key}: there are {count} rows for level {level}.";
        }
    }

    /// <summary>What a beginner must have: later levels only change it.</summary>
    private static IEnumerable<CharacterParameterType> Missing(List<UpgradedParameterInfo> first) =>
        startValues.Where(value => !first.Exists(parameter => parameter.characterParameterType == value));
}
