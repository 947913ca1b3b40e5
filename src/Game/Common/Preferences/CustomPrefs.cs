/*
 * Stands between the game and App.Store, which holds ints, floats and text. Setters for other
 * kinds turn their value into one of these and end in SetInt or SetString, where the saving switch
 * is asked. Getters turn it back and fall to a default when the key is missing or the text cannot
 * be read. A write goes to the store at once but is flushed only on request, by Save or along with
 * a deletion. Deleting does not ask the switch.
 */
using System.Globalization;

namespace Game;

/// <summary>
/// Every saved value passes here: numbers, switches, dates, names and records in the store's three kinds.
/// Nothing is written while saving is switched off.
/// </summary>
public static class CustomPrefs
{
    /// <summary>
    /// Seventeen digits bring a double back exactly.
    /// </summary>
    public const string DOUBLE_FORMAT_SPECIFIER = "G17";
    public const string IS_SAVINGS_ENABLED_KEY = "is_savings_enabled";
    public const int DEFAULT_INT_VALUE = 0, BOOL_TRUE_INT_VALUE = 1, BOOL_FALSE_INT_VALUE = 0;
    public const float DEFAULT_FLOAT_VALUE = 0;
    public const double DEFAULT_DOUBLE_VALUE = 0;

    public static readonly string DefaultString = "";
    /// <summary>
    /// Earlier than any present moment, so GetPastDateTime lets it through.
    /// </summary>
    public static readonly DateTime DefaultDateTime = DateTime.MinValue;

    /// <summary>A switch-off lasts for one run: the key is forgotten when the game starts.</summary>
    public static bool IsSavingEnabled
    {
        get => App.Store.GetInt(IS_SAVINGS_ENABLED_KEY, BOOL_TRUE_INT_VALUE) == BOOL_TRUE_INT_VALUE;
        set
        {
            // Goes straight to the store: through SetInt, saving once switched off could not be
            // switched on again.
            App.Store.Set(IS_SAVINGS_ENABLED_KEY, value ? BOOL_TRUE_INT_VALUE : BOOL_FALSE_INT_VALUE);
            Log.Write($"IS S ENABLED {value}");
        }
    }

    public static void SetInt(string key, int value, bool isSaveImmediately = false)
    {
        // The value is dropped without a word, and not kept for later.
        if (!IsSavingEnabled)
            return;
        App.Store.Set(key, value);
        FlushIf(isSaveImmediately);
    }

    public static void SetFloat(string key, float value, bool isSaveImmediately = false)
    {
        if (!IsSavingEnabled)
            return;
        App.Store.Set(key, value);
        FlushIf(isSaveImmediately);
    }

    public static void SetString(string key, string value, bool isSaveImmediately = false)
    {
        if (!IsSavingEnabled)
            return;
        App.Store.Set(key, value);
        FlushIf(isSaveImmediately);
    }

    public static void SetBool(string key, bool value, bool isSaveImmediately = false) =>
        SetInt(key, value ? BOOL_TRUE_INT_VALUE : BOOL_FALSE_INT_VALUE, isSaveImmediately);

    public static void SetDouble(string key, double value, bool isSaveImmediately = false) =>
        SetString(key, value.ToString(DOUBLE_FORMAT_SPECIFIER, CultureInfo.InvariantCulture), isSaveImmediately);

    public static void SetDateTime(string key, DateTime value, bool isSaveImmediately = false) =>
        SetString(key, value.ToBinaryString(), isSaveImmediately);

    /// <summary>
    /// Saved by name, so members may change their numbers, but a renamed one is no longer found.
    /// </summary>
    public static void SetEnumValue<T>(string key, T value, bool isSaveImmediately = false) where T : struct, Enum =>
        SetString(key, value.ToString(), isSaveImmediately);

    public static void SetObjectValue<T>(string key, T value, bool saveImmediately = false) =>
        SetString(key, value is null ? DefaultString : QanJson.ToJson(value), saveImmediately);

    public static int GetInt(string key, int defaultValue = DEFAULT_INT_VALUE) => App.Store.GetInt(key, defaultValue);

    /// <summary>
    /// Only a stored 1 is true. Another stored number is false, whatever the default.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) =>
        App.Store.GetInt(key, defaultValue ? BOOL_TRUE_INT_VALUE : BOOL_FALSE_INT_VALUE) == BOOL_TRUE_INT_VALUE;

    public static float GetFloat(string key, float defaultValue = DEFAULT_FLOAT_VALUE) => App.Store.GetFloat(key, defaultValue);

    public static string GetString(string key) => GetString(key, DefaultString);

    public static string GetString(string key, string defaultValue) => App.Store.GetText(key, defaultValue);

    public static double GetDouble(string key, double defaultValue = DEFAULT_DOUBLE_VALUE) =>
        double.TryParse(GetString(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static DateTime GetDateTime(string key) => GetDateTime(key, DefaultDateTime);

    /// <summary>Where a date cannot be read, the default takes its place: whatever waits for "now" would wait for ever.</summary>
    public static DateTime GetDateTime(string key, DateTime defaultValue)
    {
        var text = GetString(key);
        if (text.Length == 0)
            return defaultValue;
        try
        {
            return text.ToDateTime();
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException)
        {
            Log.Warn($"The saved date {key} cannot be read: {text}");
            // Replaces the unreadable text, so that the next read finds a date and the warning is
            // not repeated. While saving is off, the text stays.
            SetDateTime(key, defaultValue);
            return defaultValue;
        }
    }

    /// <summary>When something began. A date that is still to come was taken from a clock that was ahead: it begins now.</summary>
    public static DateTime GetPastDateTime(string key, DateTime defaultValue = default)
    {
        var date = GetDateTime(key, defaultValue);
        var now = QanDateTime.Now;
        // With now at 9:00, a saved 10:00 of the same day is replaced by 9:00, and a saved 8:00 is
        // returned untouched. A default is tested in the same way.
        if (date <= now)
            return date;
        SetDateTime(key, now);
        return now;
    }

    public static T GetEnumValue<T>(string key, T defaultValue) where T : struct, Enum
    {
        var text = GetString(key);
        if (text.Length == 0)
            return defaultValue;
        // TryParse also takes digits, even for a number that no member has.
        if (Enum.TryParse(text, out T value))
            return value;
        Log.Warn($"The saved value {key} is no {typeof(T).Name}: {text}");
        return defaultValue;
    }

    /// <summary>A record that cannot be read is kept beside its key, or the next save would wipe it out.</summary>
    public static T GetObjectValue<T>(string key, T defaultValue)
    {
        var text = GetString(key);
        // Empty text counts as read and gives the default, so no copy is made of it.
        if (QanJson.TryGetFromJson(text, defaultValue, out var value))
            return value;
        // Goes past SetString, so the copy is made even while saving is off. A later unreadable
        // text under the same key replaces it.
        App.Store.Set(key + ".bad", text);
        return defaultValue;
    }

    public static bool HasKey(string key) => App.Store.Has(key);

    public static void DeleteKey(string key)
    {
        App.Store.Delete(key);
        App.Store.Flush();
    }

    public static void DeleteAll()
    {
        // The saving switch lies in the same store and goes too, after which saving counts as on.
        App.Store.DeleteAll();
        App.Store.Flush();
    }

    public static void Save() => App.Store.Flush();

    private static void FlushIf(bool isWanted)
    {
        if (isWanted)
            App.Store.Flush();
    }
}
