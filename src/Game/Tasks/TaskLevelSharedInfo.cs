namespace Game;

/// <summary>For tasks that count in a battle.</summary>
public sealed class TaskLevelSharedInfo : TaskSharedInfo;
