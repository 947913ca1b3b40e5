/*
 * Keeps no copy of the settings: a getter asks CustomPrefs anew, and a setter writes there without
 * asking for a flush and has no effect while saving is switched off. A setting is found by its
 * key, so a changed key brings back the default.
 */
namespace Game;

/// <summary>The settings of the application itself.</summary>
public static class CommonPrefs
{
    public static bool IsSoundEnabled
    {
        get => CustomPrefs.GetBool("is_sound_enabled", true);
        set => CustomPrefs.SetBool("is_sound_enabled", value);
    }

    public static bool IsMusicEnabled
    {
        get => CustomPrefs.GetBool("is_music_enabled", true);
        set => CustomPrefs.SetBool("is_music_enabled", value);
    }

    public static bool IsHapticEnabled
    {
        get => CustomPrefs.GetBool("is_haptic_enabled", true);
        set => CustomPrefs.SetBool("is_haptic_enabled", value);
    }

    public static bool IsNeedShowFps
    {
        get => CustomPrefs.GetBool("is_need_show_fps_text", true);
        set => CustomPrefs.SetBool("is_need_show_fps_text", value);
    }

    /// <summary>How far the game's clock is ahead of the device's.</summary>
    public static double AddedDateTimeSeconds
    {
        // Zero until something is set.
        get => CustomPrefs.GetDouble("added_date_time_key");
        set => CustomPrefs.SetDouble("added_date_time_key", value);
    }
}
