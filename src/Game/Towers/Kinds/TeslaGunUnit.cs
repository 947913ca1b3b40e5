namespace Game;

/// <summary>Strikes with lightning, all round.</summary>
public class TeslaGunUnit : AngledTower
{
    /// <summary>Sparks that it gives off even when nobody is near.</summary>
    public List<Particles> idleParticleSystems = [];

    public void SetParticlesColor(Colour color)
    {
        foreach (var sparks in idleParticleSystems)
        {
            sparks.Colour = color;
            sparks.Stop();
            sparks.Play();
        }
    }
}
