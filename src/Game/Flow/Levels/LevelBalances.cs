namespace Game;

/// <summary>
/// Steel and stars belong to the level in which they were found. While another mode is played, those of the campaign's level in progress wait in its record.
/// </summary>
internal static class LevelBalances
{
    private static readonly CurrencyType[] types = [CurrencyType.Steel, CurrencyType.RankPoint];

    /// <summary>The other mode begins with nothing.</summary>
    public static void Keep()
    {
        var campaign = SaveManager.LevelSavedInfo;
        if (campaign.levelName.Length > 0 && campaign.keptBalances is null)
        {
            campaign.keptBalances = [.. types.Select(static type => new CurrencyValue(type, SaveManager.GetCurrency(type)))];
            SaveManager.LevelSavedInfo = campaign;
        }
        foreach (var type in types)
            CurrencyManager.SetCurrency(type, 0, AddingType.PrefsAndUi);
    }

    public static void Return(LevelSavedInfo campaign)
    {
        foreach (var kept in campaign.keptBalances ?? [])
            CurrencyManager.SetCurrency(kept.currencyType, kept.currencyValue, AddingType.PrefsAndUi);
        campaign.keptBalances = null;
    }
}
