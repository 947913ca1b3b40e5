namespace Game;

/// <summary>The map of a level, on the topmost node of its template.</summary>
public class Level : Component
{
    /// <summary>The squad starts and comes back here.</summary>
    public CheckPoint? startPoint;

    /// <summary>All chests that stand on the map. Saves know them by their places in this list: append, never insert.</summary>
    public List<BaseChest> resourcesBuildings = [];

    /// <summary>Stands at its landing place.</summary>
    public Helicopter? levelStartHelicopter;
    public ModeType levelModeType = ModeType.TowerDefenceMode;
    public WeatherType weatherType = WeatherType.Default;

    /// <summary>For arrows and the like.</summary>
    public Node? enemiesRoot;

    private string levelKey = "";

    /// <summary>The level is decided: whether it was won, and whether its windows wait.</summary>
    public event Action<bool, bool>? OnLevelEnded;

    public ModeType LevelType => levelModeType;
    public WeatherType WeatherType => weatherType;
    public List<BaseChest> ResourcesBuildings => resourcesBuildings;
    public Node? EnemiesRoot => enemiesRoot;
    public Vector3 StartPosition => startPoint?.Node.Position ?? Node.Position;

    /// <summary>As in meadow_01: saves and reports know the level by it.</summary>
    public string LevelKey => levelKey.Length > 0 ? levelKey : levelKey = Node.Name.ToSnakeCase();

    /// <summary>For developers.</summary>
    public void ForceEndLevel(bool isComplete, bool isWithDelay) => LevelEnded(isComplete, isWithDelay);

    protected virtual void LevelEnded(bool isComplete, bool isWithDelay) => OnLevelEnded?.Invoke(isComplete, isWithDelay);
}
