namespace Game;

/// <summary>A countdown as it was at some moment.</summary>
public sealed class TimeCountdownData
{
    /// <summary>Seconds that were left. Below 0: none is running.</summary>
    public float lastTimeDelay = -1;
    public DateTime lastTime = QanDateTime.Now;
}
