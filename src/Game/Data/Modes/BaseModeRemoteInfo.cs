namespace Game;

public class BaseModeRemoteInfo
{
    public int availableLevel;

    /// <summary>At each refill.</summary>
    public int attemptsCount;
    public int hoursToReload;
    public TimeConvert timeFormat;
    public TimeConvert totalTimeFormat;
}
