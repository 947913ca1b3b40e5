namespace Game;

/// <summary>Records to and from JSON. Bad text never reaches the caller: he gets his default, and the log one line.</summary>
public static class QanJson
{
    /// <param name="shouldUseEngineJson">Which of two dialects was asked for; one reader and writer serve both.</param>
    public static string ToJson(object? value, bool shouldUseEngineJson = false) => JsonWriter.Write(value);

    public static T GetFromJson<T>(string? value, T defaultValue = default!, bool shouldUseEngineJson = false) =>
        TryGetFromJson(value, defaultValue, out var read) ? read : defaultValue;

    public static object? GetFromJsonByType(string? value, Type? type, object? defaultValue = null, bool shouldUseEngineJson = false) =>
        string.IsNullOrEmpty(value) || type is null ? defaultValue : Read(value, type, out var read) ? read : defaultValue;

    /// <summary>What is wrong with a text that somebody has written by hand: also what reading it for the game would pass over.</summary>
    public static string? FindFault(string text, Type type)
    {
        try
        {
            JsonReader.Read(text, type, isStrict: true);
            return null;
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    /// <summary>False only for text that was there and could not be read. A null counts as no text.</summary>
    internal static bool TryGetFromJson<T>(string? value, T defaultValue, out T read)
    {
        read = defaultValue;
        if (string.IsNullOrEmpty(value))
            return true;
        if (!Read(value, typeof(T), out var found))
            return false;
        if (found is not null)
            read = (T)found;
        return true;
    }

    private static bool Read(string value, Type type, out object? read)
    {
        read = null;
        try
        {
            read = JsonReader.Read(value, type);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{type.FullName} have error json info {error.Message}");
            return false;
        }
    }
}
