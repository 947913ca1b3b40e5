namespace Game;

/// <summary>Strikes one at a time, by hand.</summary>
public sealed class EnemyBrawler : EnemyBrute;
