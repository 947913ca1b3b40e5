namespace Game;

public class WaveGatesController : Component
{
    /// <summary>Gates of waves below this number stand open.</summary>
    public void Initialize(int waveNumber) { }
}
