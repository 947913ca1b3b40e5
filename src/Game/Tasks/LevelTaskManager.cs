namespace Game;

/// <summary>Counts what the player does in a battle.</summary>
public sealed class LevelTaskManager : TaskManager<LevelTaskManager, TaskLevelSharedInfo>;
