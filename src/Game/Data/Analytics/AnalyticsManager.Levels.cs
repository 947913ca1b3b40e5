namespace Game;

public static partial class AnalyticsManager
{
    public static void TrackLevelStarted(SaveBaseLevel level, bool isFarmLevel) =>
        PlexaController.TrackLevelStarted(ProgressManager.CurrentLevelNumber, false, Tag(level, isFarmLevel), 0, GetCurrentSquadInfoInJson(level));

    /// <param name="levelTime">Seconds.</param>
    public static void TrackLevelCompleted(int levelTime, SaveBaseLevel level, bool isFarmLevel)
    {
        TrackLevelCurrency(isFarmLevel ? "level_farm_completed" : "level_completed");
        PlexaController.TrackLevelCompleted(ProgressManager.CurrentLevelNumber, Tag(level, isFarmLevel), levelTime, GetCurrentSquadInfoInJson(level));
    }

    public static void TrackLevelFailed(SaveBaseLevel level, LevelFailType levelFailType, bool isFarmLevel)
    {
        TrackLevelCurrency(isFarmLevel ? "level_farm_failed" : "level_failed");
        var extra = GetCurrentSquadInfoInJson(level, info => info.levelFailType = levelFailType.ToString());
        PlexaController.TrackLevelFailed(ProgressManager.CurrentLevelNumber, Tag(level, isFarmLevel), extra);
    }

    /// <param name="change">May change the record before it is written.</param>
    public static string GetCurrentSquadInfoInJson(SaveBaseLevel level, Action<LevelInfo>? change = null)
    {
        var info = LevelReport.Make(level);
        change?.Invoke(info);
        return QanJson.ToJson(info);
    }

    private static string Tag(SaveBaseLevel level, bool isFarmLevel) => isFarmLevel ? $"{level.LevelKey}_farm" : level.LevelKey;

    private static void TrackLevelCurrency(string place)
    {
        var earnings = LevelManager.LevelInProgress.Earnings;
        TrackCurrency(CurrencyType.Money, earnings[CurrencyType.Money], true, place);
        TrackCurrency(CurrencyType.Gold, earnings.FreeGold, true, place);
    }
}
