namespace Game;

/// <summary>For tasks that count in the menu.</summary>
public sealed class TaskSquadSharedInfo : TaskSharedInfo
{
    public required IMenu menu;
}
