namespace Player;

/// <summary>Somebody who has played for long: every screen has something to show him.</summary>
internal static class Guest
{
    private const int Levels = 4;

    /// <summary>In the game that is running, before its first scene.</summary>
    public static void Arrive()
    {
        ProgressManager.LastCompletedLevel = SaveManager.SavedLevelIndex = Levels;
        (SaveManager.RankLevel, SaveManager.RankPoints) = (4, 9);
        foreach (var (currency, sum) in (ReadOnlySpan<(CurrencyType, int)>)[(CurrencyType.Money, 12480), (CurrencyType.Gold, 3650)])
            SaveManager.SetCurrency(currency, sum);
        SaveManager.ModeSavedInfos = new ModeSavedInfos { isModesOpened = true };
        Yardstick.Give(Levels + 1);
        foreach (var tower in TowersInfoManager.AllAvailableTowersNonCached)
            TowerCardsStorage.AddCardsCount(tower, 8 * (int)tower, null);
        foreach (var skill in TowersSkills.Instance!.TowersSkillsInfos.Take(5))
            TowerSkillsStorage.AddSkill(skill.key, 2, null);
    }
}
