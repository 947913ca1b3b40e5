namespace Game;

/// <summary>One of a boat's crew.</summary>
/// <param name="customMoveXOffset">metres beside the way; from 10 on, the enemy's speed decides</param>
public sealed record LandingEnemySettings(ITemplate<Enemy> enemyPrefab, float customMoveXOffset = SpawnInfo.NoOffset);
