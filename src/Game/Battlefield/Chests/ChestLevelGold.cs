namespace Game;

/// <summary>A chest whose gold the level's settings say, and which stays away once it was emptied.</summary>
public class ChestLevelGold : ResourcesBuilding;
