namespace Content;

/// <summary>Which of several badges on one button is seen.</summary>
public enum NotificationPriority
{
    /// <summary>None is seen at all.</summary>
    None = 0,

    /// <summary>After all others.</summary>
    Low = 1,

    /// <summary>Next in turn.</summary>
    Medium = 2,

    /// <summary>At once, unless one with a higher order is there.</summary>
    High = 3,
}
