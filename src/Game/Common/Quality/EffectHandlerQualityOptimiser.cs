/*
 * Notes the amounts of the effect's particle systems on waking and scales them by the share that
 * the quality level allows. The scaling starts from the noted amounts and not from the present
 * ones, so going down and up again loses nothing to repeated rounding.
 */
namespace Game;

/// <summary>Thins out the particles of one effect at lower levels. Rates end as whole numbers: one of 1 would end as none.</summary>
public sealed class EffectHandlerQualityOptimiser : QualityOptimiser
{
    private readonly record struct SaveParticleInfo(Particles Particles, int MaxParticleAmount, float RateOverTime, float RateOverDistance);

    /// <summary>The one on its node, unless set.</summary>
    public EffectHandler? effectHandler;

    private SaveParticleInfo[] originalParticleInfos = [];
    /// <summary>
    /// Starts at 1 because the particles still have their full amounts, so a first share of 1
    /// changes nothing.
    /// </summary>
    private float currentParticleCountMultiply = 1;

    protected override void Wake()
    {
        effectHandler ??= Get<EffectHandler>();
        if (!effectHandler.Exists())
        {
            Log.Warn($"Effect handler ({Node.Name}) is null, disable particle quality optimiser");
            return;
        }
        originalParticleInfos = [.. effectHandler.ParticleSystems.Select(static one => new SaveParticleInfo(one, one.Most, one.Rate, one.RatePerMetre))];
        // The amounts must be noted by now, as the base adjusts at once. Without particles it is
        // not called, and no level change is heard.
        if (originalParticleInfos.Length > 0)
            base.Wake();
    }

    protected override void AdjustSettings(QualityLevelType type)
    {
        if (QualitySettingsManager.GetQualitySettings(type) is not { particleAmountMultiply: var share })
            return;
        if (FloatExtensions.Approximately(share, currentParticleCountMultiply))
            return;
        currentParticleCountMultiply = share;
        foreach (var (particles, most, rate, ratePerMetre) in originalParticleInfos)
        {
            // A most of 200 at a share of 0.5 becomes 100, and 200 again at 1.
            particles.Most = (most * share).ToInt();
            particles.Rate = (rate * share).ToInt();
            particles.RatePerMetre = (ratePerMetre * share).ToInt();
        }
    }
}
