namespace Game;

/// <summary>Build spots and traps that open with a wave.</summary>
public struct OpenedByWaveUnits
{
    public List<BaseResourceCollectorController> baseResourceCollectorControllers;
}
