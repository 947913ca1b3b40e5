namespace Game;

public sealed class WaveInfo
{
    /// <summary>They come at the same time.</summary>
    public List<MiniWave> miniWaves = [];

    /// <summary>Seconds from the wave before.</summary>
    public float delayToShowTimer;
}
