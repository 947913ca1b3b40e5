namespace Content;

/// <summary>How often the player may visit the farm.</summary>
internal static class FarmVisits
{
    public static ModeRemoteInfos Table => new()
    {
        isModesAvailable = true,
        modesAvailableLevel = 5,
        farmModeRemoteInfo = new()
        {
            attemptsCount = 3, hoursToReload = 8,
            timeFormat = TimeConvert.Hours | TimeConvert.Minutes | TimeConvert.Seconds, totalTimeFormat = TimeConvert.Hours,
            levelPathInfos = Campaign.Farm,
        },
    };
}
