namespace Game;

public sealed class ChestResourcesValue
{
    /// <summary>What each pickup is worth.</summary>
    public int resourceAmount;

    /// <summary>How many pickups fall out.</summary>
    public int resourcesToDrop;
}
