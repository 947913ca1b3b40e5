namespace Player;

/// <summary>What players own with whom the tour begins. Each is called in a new game, before its first scene.</summary>
internal static class Guest
{
    /// <summary>He has played for long, owns a full squad, and was away for most of a day: every screen has much to show him.</summary>
    public static void Veteran()
    {
        Arrive(24);
        var left = QanDateTime.Now.AddHours(-17).ToBinary();
        SaveManager.IdleRewards = new IdleRewardStoreData { lastClaimRewardTime = left, lastUpdateRewardTime = left };
        SaveManager.RankLevel = SaveManager.LastOpeningPlaceRank = 12;
        SaveManager.RankPoints = 20;
        SaveManager.UnlockedByPricePlacesIndices = [4, 6];
        var recruits = Enumerable.Range(1, 3).Select(static number => new CardSavedInfo
        {
            key = $"Sniper|recruit|{number}", characterType = PlayerUnitType.Sniper, cardLevel = 1,
        });
        SaveManager.CardsSavedInfos = [.. SaveManager.CardsSavedInfos, .. recruits];
        UnitCardsStorage.Clear();
        SaveManager.SetCurrency(CurrencyType.Money, 12480);
        SaveManager.SetCurrency(CurrencyType.Gold, 3650);
        foreach (var tower in TowersInfoManager.AllAvailableTowersNonCached)
            TowerCardsStorage.AddCardsCount(tower, 30 + 8 * (int)tower, null);
        foreach (var skill in TowersSkills.Instance!.TowersSkillsInfos.Take(5))
            TowerSkillsStorage.AddSkill(skill.key, 2, null);
    }

    /// <summary>The farm has just been opened to him.</summary>
    public static void Regular()
    {
        Arrive(5);
        SaveManager.ModeSavedInfos = new ModeSavedInfos();
    }

    /// <summary>He has won one battle, and will win the next.</summary>
    public static void Beginner() => Arrive(1);

    /// <summary>His one soldier can hold nobody back, and nobody tells him to build a tower.</summary>
    public static void Loser()
    {
        Arrive(5);
        SaveManager.CardsSavedInfos = UnitCardsStorage.DefaultCardsSavedInfo;
        UnitCardsStorage.Clear();
        PlexaDefaultConfig.Config.is_first_tower_tutorial = 0;
    }

    private static void Arrive(int wonLevels)
    {
        ProgressManager.LastCompletedLevel = SaveManager.SavedLevelIndex = wonLevels;
        SaveManager.ModeSavedInfos = new ModeSavedInfos { isModesOpened = true };
        Yardstick.Give(wonLevels + 1);
    }
}
