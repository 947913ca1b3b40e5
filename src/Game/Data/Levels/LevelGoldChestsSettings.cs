namespace Game;

public sealed class LevelGoldChestsSettings
{
    public ChestResourcesValue freeChestResourcesToDrop = new();
    public ChestResourcesValue adsChestResourcesToDrop = new();
    public ChestResourcesValue adsChestIncreasedResourcesToDrop = new();
    public int wavesToIncreaseValue;
}
