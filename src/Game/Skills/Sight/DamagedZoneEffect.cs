namespace Game;

/// <summary>Shows a zone in which everybody is hurt. A larger one has more particles.</summary>
public class DamagedZoneEffect : Component
{
    /// <summary>A zone of these degrees and metres has twice the authored rate.</summary>
    private const float REFERENCE_ARC = 50, REFERENCE_RADIUS = 3;

    public required EffectHandler effectHandler;

    private bool isInitialized;

    /// <summary>Before this its size stays as authored.</summary>
    public void Initialize() => isInitialized = true;

    public void TryPlayEffect()
    {
        if (!effectHandler.IsPlaying())
            effectHandler.PlayLoopingEffect(true);
    }

    public void TryStopEffect()
    {
        if (effectHandler.IsPlaying())
            effectHandler.StopEffect();
    }

    /// <param name="arc">in degrees, half of them to either side</param>
    public void ChangeParticlesSize(float arc, float radius)
    {
        if (!isInitialized)
            return;
        foreach (var particles in effectHandler.ParticleSystems)
        {
            particles.Arc = arc;
            particles.Radius = radius;
            particles.Rate = (arc / REFERENCE_ARC + radius * radius / (REFERENCE_RADIUS * REFERENCE_RADIUS)) * particles.Recipe.Rate;
        }
        effectHandler.Node.LocalRotation = Turning.FromYaw(arc / 2);
    }
}
