namespace Content;

/// <summary>When the farm opens, and how often the player may visit it. Without levels it stays closed.</summary>
internal static class FarmVisits
{
    public static ModeRemoteInfos Table => new()
    {
        isModesAvailable = Campaign.Farm.Count > 0,
        modesAvailableLevel = 5,
        farmModeRemoteInfo = new()
        {
            attemptsCount = 3, hoursToReload = 8,
            timeFormat = TimeConvert.Clock, totalTimeFormat = TimeConvert.Hours,
            levelPathInfos = Campaign.Farm,
        },
    };
}
