namespace Game;

public sealed class AutoRushModeInfo
{
    /// <summary>Seconds.</summary>
    public float rushModeDuration;

    /// <summary>Living enemies from which the button is offered; below 0 never.</summary>
    public int showButtonEnemiesCount = -1;
    public int hideButtonEnemiesCount;
}
