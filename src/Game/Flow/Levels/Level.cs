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

    /// <summary>The level is over: whether it was won, and whether its windows wait.</summary>
    public event Action<bool, bool>? OnLevelEnded;

    public ModeType LevelType => levelModeType;
    public WeatherType WeatherType => weatherType;
    public List<BaseChest> ResourcesBuildings => resourcesBuildings;
    public Node? EnemiesRoot => enemiesRoot;

    /// <summary>Won, lost or given up.</summary>
    public bool IsDecided { get; private set; }

    public Vector3 StartPosition => (startPoint?.Node ?? Node).Position;

    /// <summary>As in meadow_01: saves and reports know the level by it.</summary>
    public string LevelKey => levelKey.Length > 0 ? levelKey : levelKey = Node.Name.ToSnakeCase();

    /// <param name="path">where its template was found</param>
    /// <param name="onHelicopterLand">hears where the squad gets out</param>
    public virtual void Initialize(string path, BaseLevelRemoteInfo? levelRemoteInfo, bool shouldLandFromHelicopter, Action<Vector3> onHelicopterLand)
    {
        foreach (var chest in resourcesBuildings)
            chest.Initialize();
        if (shouldLandFromHelicopter && levelStartHelicopter is not null)
        {
            levelStartHelicopter.LandHelicopter(onHelicopterLand);
            return;
        }
        levelStartHelicopter?.Node.IsOn = false;
        onHelicopterLand(levelStartHelicopter?.Node.Position ?? StartPosition);
    }

    public void MoveHelicopterAway() => levelStartHelicopter?.MoveHelicopterAway();

    /// <summary>True once: a level is won, lost or given up, and whatever comes later changes nothing.</summary>
    public bool TryDecide()
    {
        var isFirst = !IsDecided;
        IsDecided = true;
        return isFirst;
    }

    /// <summary>For developers.</summary>
    public void ForceEndLevel(bool isComplete, bool isWithDelay)
    {
        if (TryDecide())
            LevelEnded(isComplete, isWithDelay);
    }

    protected virtual void LevelEnded(bool isComplete, bool isWithDelay) => OnLevelEnded?.Invoke(isComplete, isWithDelay);
}
