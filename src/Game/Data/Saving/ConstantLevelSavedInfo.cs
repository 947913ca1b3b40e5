namespace Game;

/// <summary>What a level keeps when it is tried again.</summary>
public sealed class ConstantLevelSavedInfo
{
    public List<int> collectedLevelChests = [];
}
