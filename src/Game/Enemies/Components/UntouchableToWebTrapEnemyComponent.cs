namespace Game;

/// <summary>A mark without effect: web traps treat its enemy like any other.</summary>
public sealed class UntouchableToWebTrapEnemyComponent : EnemyComponent;
