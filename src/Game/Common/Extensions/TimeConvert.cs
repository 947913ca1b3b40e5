namespace Game;

/// <summary>Which units a written time shows; stored in remote records as a number.</summary>
[Flags]
public enum TimeConvert
{
    None = 0,
    Milliseconds = 1,
    Seconds = 2,
    Minutes = 4,
    Hours = 8,
    Days = 16,

    /// <summary>As most countdowns show them: 05:42:10.</summary>
    Clock = Hours | Minutes | Seconds,

    All = -1,
}
