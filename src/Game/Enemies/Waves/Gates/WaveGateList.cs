namespace Game;

/// <summary>The gates that open after one wave.</summary>
public sealed class WaveGateList
{
    public List<WaveGate> waveGates = [];
}
