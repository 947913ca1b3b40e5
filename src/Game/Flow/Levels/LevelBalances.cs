namespace Game;

/// <summary>
/// Steel and stars belong to the level in which they were found, money and gold to the player. While another mode is played,
/// what belongs to the campaign's level in progress waits in its record.
/// </summary>
internal static class LevelBalances
{
    private static readonly CurrencyType[] types = [CurrencyType.Steel, CurrencyType.RankPoint], owned = [CurrencyType.Money, CurrencyType.Gold];

    /// <summary>The other mode begins with nothing.</summary>
    public static void Keep()
    {
        var campaign = SaveManager.LevelSavedInfo;
        if (campaign.levelName.Length > 0 && campaign.keptBalances is null)
        {
            campaign.keptBalances = [.. types.Select(static type => new CurrencyValue(type, SaveManager.GetCurrency(type)))];
            SaveManager.LevelSavedInfo = campaign;
        }
        Empty();
    }

    /// <summary>A level begins with nothing, and has no stars to show.</summary>
    public static void Empty()
    {
        CurrencyManager.SetCurrency(CurrencyType.Steel, 0, AddingType.PrefsAndUi);
        CurrencyManager.SetCurrency(CurrencyType.RankPoint, 0, AddingType.Prefs);
    }

    /// <summary>What the player owns while the level is his only source of it.</summary>
    public static void RememberOwned(LevelSavedInfo level) =>
        level.balancesWhenLeft = [.. owned.Select(static type => new CurrencyValue(type, SaveManager.GetCurrency(type)))];

    /// <summary>What came or went since the level was left was neither earned nor lost in it.</summary>
    public static void SetOffAbsence(LevelSavedInfo level, ModeType mode)
    {
        if (level.balancesWhenLeft is not [{ } money, { } gold])
            return;
        var moreMoney = SaveManager.GetCurrency(CurrencyType.Money) - money.currencyValue;
        var moreGold = SaveManager.GetCurrency(CurrencyType.Gold) - gold.currencyValue;
        var wave = SaveManager.LastWaveSavedInfo;
        wave.SetInfo(wave.wave, wave.lastWaveStartMoney + moreMoney, wave.lastWaveStartGold + moreGold);
        SaveManager.LastWaveSavedInfo = wave;
        SaveManager.SetLevelStartMoney(mode, SaveManager.GetLevelStartMoney(mode) + moreMoney);
        RememberOwned(level);
    }

    /// <summary>Back to the campaign.</summary>
    public static void Return(LevelSavedInfo campaign)
    {
        foreach (var kept in campaign.keptBalances ?? [])
            CurrencyManager.SetCurrency(kept.currencyType, kept.currencyValue, AddingType.PrefsAndUi);
        campaign.keptBalances = null;
    }
}
