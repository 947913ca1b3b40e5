namespace Game;

/// <summary>Adapts something to the quality level. See <see cref="QualitySettingsManager.SubscribeToQualityChange"/>.</summary>
public interface IQualityOptimiser
{
    void OnQualityLevelChanged(QualityLevelType type);
}
