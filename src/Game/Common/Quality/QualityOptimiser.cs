/*
 * Subscribes on waking and adjusts at once to the present level, then hears of changes until it is
 * destroyed. An override of Wake must call the base for this.
 */
namespace Game;

public abstract class QualityOptimiser : Component, IQualityOptimiser
{
    public virtual void OnQualityLevelChanged(QualityLevelType type) => AdjustSettings(type);

    protected abstract void AdjustSettings(QualityLevelType type);

    protected override void Wake()
    {
        QualitySettingsManager.SubscribeToQualityChange(this);
        AdjustSettings(QualitySettingsManager.GetCurrentQualityLevelType());
    }

    protected override void Destroyed() => QualitySettingsManager.UnsubscribeToQualityChange(this);
}
