namespace Game;

/// <summary>Stands near the base, and opens once in a level.</summary>
public class StartingChest : ResourcesBuilding
{
    protected override void Wake() => chestPlaceForAnalytic = "base";
}
