namespace Game;

/// <summary>Turns all round.</summary>
public class WatchTowerSniperUnit : AngledTower;
