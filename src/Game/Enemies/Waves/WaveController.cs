namespace Game;

/// <summary>Runs the waves of a level.</summary>
public class WaveController : Component
{
    public List<WaveInfo> waveInfos = [];
    public int nextWaveIndex;
    public int previousWaveIndex = -1;
    public List<BaseUnit> spawnedInWaveUnits = [];

    static WaveController() => App.AtReset(static () => (OnWaveStartSpawn, OnWaveCompleted, OnAllWavesCompleted) = (null, null, null));

    /// <summary>A wave starts: whether it has a boss, and its index.</summary>
    public static event Action<bool, int>? OnWaveStartSpawn;

    /// <summary>A wave that is not the last is cleared: its number, counted from 1.</summary>
    public static event Action<int>? OnWaveCompleted;
    public static event Action? OnAllWavesCompleted;

    /// <summary>Off, nothing happens here.</summary>
    public bool IsNeedSpawn { get; set; } = true;

    public int WavesCount => waveInfos.Count;
    public int NextWaveIndex => nextWaveIndex;
    public int PreviousWaveIndex => previousWaveIndex;
    public List<BaseUnit> SpawnedInWaveUnits => spawnedInWaveUnits;
    public virtual bool ContainsBosses => false;

    /// <param name="waveIndex">the wave with which the level goes on</param>
    public virtual void Initialize(Node basePoint, out int waveIndex) => waveIndex = nextWaveIndex = LevelManager.CurrentLevelSavedInfo?.waveIndex ?? 0;

    /// <summary>The running wave ends only when this one has died, too.</summary>
    public virtual void AddUnitToWave(BaseUnit unit) => spawnedInWaveUnits.Add(unit);

    protected static void RaiseWaveStartSpawn(bool hasBoss, int waveIndex) => OnWaveStartSpawn?.Invoke(hasBoss, waveIndex);
    protected static void RaiseWaveCompleted(int waveNumber) => OnWaveCompleted?.Invoke(waveNumber);
    protected static void RaiseAllWavesCompleted() => OnAllWavesCompleted?.Invoke();
}
