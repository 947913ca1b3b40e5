namespace Game;

/// <summary>Applies the player's quality level when its scene begins.</summary>
public sealed class QualitySettingsSetuper : Component
{
    public static QualitySettingsInfo? GetCurrentQualitySettingsInfo() => QualitySettingsManager.GetCurrentQualitySettings() as QualitySettingsInfo;

    protected override void Wake() => QualitySettingsManager.TrySetQualityLevel(SaveManager.QualitySettingLevelType);
}
