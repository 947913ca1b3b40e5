/*
 * Supplies the settings of a level to QualitySettingsManager, which asks through Instance.
 */
namespace Game;

public abstract class BaseQualitySettingsDatabase : SettingsAssetSingleton<BaseQualitySettingsDatabase>
{
    public abstract BaseQualitySettingsInfo GetQualitySetting(QualityLevelType type);
}
