namespace Game;

/// <summary>Battles played to their end. A lost one is tried again, and has none.</summary>
public sealed class LevelPlayTaskState : LevelVictoryTaskState;
