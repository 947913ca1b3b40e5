namespace Game;

/// <summary>
/// Looks for what would only show in the middle of a game: a soldier without levels, a package that nobody can open. Each fault names the key and the entry.
/// </summary>
public static class BalanceCheck
{
    private static Dictionary<string, LevelsInfo.LevelInfo> KnownLevels => LevelsInfo.Instance?.levelInfos ?? [];

    public static IEnumerable<string> FindFaults() => [.. Texts(), .. Soldiers(), .. Towers(), .. Levels(), .. Rewards(), .. Ranks()];

    private static IEnumerable<string> Texts()
    {
        foreach (var field in typeof(PlexaGameConfig).GetFields())
        {
            if (PlexaJsonAttribute.Of(field) is { } type && field.GetValue(PlexaDefaultConfig.Config) is string { Length: > 0 } text
                && QanJson.FindFault(text, type) is { } fault)
                yield return $"{field.Name}: {fault}";
        }
    }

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
            var refunds = AbTestController.CardsSprayingByType?.Find(model => model.characterType == type)?.cardsRefunds ?? [];
            foreach (var rarity in CommonObjectsData.GetUnitCardData(type)!.skillsByRarity.Keys.Prepend(RarityType.Common))
            {
                if (!refunds.Exists(refund => refund.rarity == rarity))
                    yield return $"cards_spraying_by_type: {type} has no refund for {rarity}.";
            }
        }
    }

    private static IEnumerable<string> Towers()
    {
        const string Key = "tower_upgrades";
        var table = AbTestController.TowerRemoteInfo;
        foreach (var type in TowersInfoManager.TowersByLocationNumber.Keys)
        {
            if (table.towerUpgradesList.Find(upgrades => upgrades.towerUnitType == type) is not { upgradeMultipliers.Count: > 0 } own)
            {
                yield return $"{Key}: {type} has no levels.";
                continue;
            }
            foreach (var fault in Rows(Key, table.cardLevelsInfo, own.upgradeMultipliers.Count))
                yield return $"{fault} {type} needs it.";
            if (own.StarsCount == 0)
                yield return $"{Key}: {type} has no stars in the list of its kind.";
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

    private static IEnumerable<string> Levels()
    {
        var paths = (AbTestController.PregeneratedLevelPaths?.levels ?? []).Select(level => level.path)
            .Concat((AbTestController.PregeneratedRandomLevelPaths?.levels ?? []).Select(level => level.path)).ToArray();
        foreach (var path in paths.Distinct())
        {
            if (paths.Count(other => other == path) > 1)
                yield return $"pregenerated_levels: {path} stands there twice.";
            if (!KnownLevels.ContainsKey(path))
                yield return $"pregenerated_levels: the list of levels knows no {path}.";
        }
    }

    private static IEnumerable<string> Rewards()
    {
        var (rewards, packages) = (AbTestController.RemoteWaveRewardSettings, AbTestController.IsSeparatedShopPacks
            ? AbTestController.SeparatedShopPackagesInfos : AbTestController.ShopPackagesInfos);
        foreach (var waves in KnownLevels.Values.Select(level => level.waveCount).Distinct())
        {
            if (rewards.isEnableWaveRewards && !rewards.rewardsByWave.Exists(entry => entry.waveRewardInfos.Count == waves))
                yield return $"remote_wave_reward_settings: nothing is given for {waves} waves.";
        }
        foreach (var package in rewards.rewardsByWave.SelectMany(entry => entry.waveRewardInfos).SelectMany(wave => wave.waveRewardInfos)
            .Where(reward => reward.isPackageReward).Select(reward => reward.packageType).Distinct())
        {
            if (!packages.ContainsKey(package))
                yield return $"remote_wave_reward_settings: the shop has no package {package}.";
        }
    }

    private static IEnumerable<string> Ranks()
    {
        foreach (var rank in AbTestController.RanksDataList.ranksData)
        {
            if (rank.rankInfo.pointsNeededForNextRank <= 0)
                yield return $"ranks_data_list: nothing leads beyond rank {rank.level}.";
        }
    }
}
