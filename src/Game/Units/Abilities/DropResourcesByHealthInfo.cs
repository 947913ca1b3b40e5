namespace Game;

/// <summary>What falls out of a unit when its health comes down to a share.</summary>
public sealed class DropResourcesByHealthInfo
{
    public float healthFactor;
    public List<BaseChest.ResourceToDrop> resourcesToDrop = [];
}
