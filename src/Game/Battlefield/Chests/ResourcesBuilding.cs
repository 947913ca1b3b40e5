namespace Game;

/// <summary>Opens while the squad stands beside it.</summary>
public class ResourcesBuilding : BaseChest;
