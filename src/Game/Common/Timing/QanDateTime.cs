namespace Game;

/// <summary>The game's date: the device's, moved by what testers have added.</summary>
public static class QanDateTime
{
    /// <summary>Told by how much the game's clock was moved.</summary>
    public static event Action<TimeSpan>? OnDateTimeChanged;

    public static DateTime Now => Clock.Now + Offset;

    public static DateTime UtcNow => Clock.Now.ToUniversalTime() + Offset;

    /// <summary>Midnight, and the fraction of the present second.</summary>
    public static DateTime Today
    {
        get
        {
            var now = Now;
            return now - new TimeSpan(now.Hour, now.Minute, now.Second);
        }
    }

    /// <summary>An offset that no clock can hold counts as none.</summary>
    private static TimeSpan Offset
    {
        get
        {
            var seconds = CommonPrefs.AddedDateTimeSeconds;
            return Math.Abs(seconds) < TimeSpan.FromDays(365_000).TotalSeconds
                ? TimeSpan.FromMilliseconds(Math.Round(seconds * 1000, MidpointRounding.AwayFromZero))
                : TimeSpan.Zero;
        }
    }

    public static void SetTime(DateTime dateTime)
    {
        var newOffset = dateTime - Clock.Now;
        var oldOffset = Offset;
        CommonPrefs.AddedDateTimeSeconds = newOffset.TotalSeconds;
        OnDateTimeChanged?.Invoke(newOffset - oldOffset);
    }

    public static void AddTime(TimeSpan addedTime)
    {
        CommonPrefs.AddedDateTimeSeconds = Offset.TotalSeconds + addedTime.TotalSeconds;
        OnDateTimeChanged?.Invoke(addedTime);
    }
}
