namespace Desktop;

public static class WindowSize
{
    /// <summary>From words like 1920x1080, in pixels.</summary>
    public static Vector2 Read(string words) =>
        words.Split('x') is [var wide, var high] && int.TryParse(wide, out var width) && int.TryParse(high, out var height) && width > 0 && height > 0
            ? new Vector2(width, height)
            : throw new FormatException($"\"{words}\" is no size like 1920x1080.");
}
