namespace Game;

/// <summary>Shows a zone in which everybody is hurt.</summary>
public class DamagedZoneEffect : Component
{
    public EffectHandler effectHandler = null!;

    public void Initialize() { }

    public void TryPlayEffect() { }

    public void TryStopEffect() { }

    /// <param name="arc">in degrees</param>
    public void ChangeParticlesSize(float arc, float radius) { }
}
