namespace Game;

/// <summary>A place in a formation.</summary>
/// <param name="delay">seconds after the one before; the first waits as long as its entry says</param>
/// <param name="customMoveXOffset">metres beside the lane; from 10 on, the enemy's speed decides</param>
public readonly record struct SpawnPresetInfo(float delay, float customMoveXOffset = SpawnInfo.NoOffset);
