namespace Game;

public sealed class QualitySettingsDatabase : BaseQualitySettingsDatabase
{
    public List<QualitySettingsInfo> qualitySettingsInfo = [];

    /// <summary>A level without a record of its own has the last one.</summary>
    public override BaseQualitySettingsInfo GetQualitySetting(QualityLevelType type) =>
        qualitySettingsInfo.Find(info => info.qualityLevelType == type) ?? qualitySettingsInfo[^1];
}
