namespace Game;

/// <summary>
/// Everything that the game remembers, each value under its own key. Nothing is held here: reads go to the store, and writes too.
/// </summary>
public static partial class SaveManager
{
    public static int FrameRate
    {
        get => CustomPrefs.GetInt("FrameRate", 60);
        set => CustomPrefs.SetInt("FrameRate", value);
    }

    /// <summary>Until the player chooses, machines without a graphics card draw the plainest pictures.</summary>
    public static QualityLevelType QualitySettingLevelType
    {
        get => (QualityLevelType)CustomPrefs.GetInt("QualitySettingsIndex", (int)(Canvases.PaintsInMemory ? QualityLevelType.Low : QualityLevelType.High));
        set => CustomPrefs.SetInt("QualitySettingsIndex", (int)value);
    }

    /// <summary>For whoever deletes all keys afterwards: there is nothing to forget here.</summary>
    public static void Clear() { }
}
