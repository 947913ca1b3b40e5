namespace Content;

/// <summary>What a badge in the menu points to.</summary>
public enum NotificationType
{
    None = 0,
    Ads = 1,
    Present = 2,
}
