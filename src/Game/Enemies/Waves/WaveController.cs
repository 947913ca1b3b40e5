namespace Game;

/// <summary>
/// Runs the waves of a level. Each begins when it is asked for, comes over the next frames, and ends when the last of its units has died.
/// </summary>
public sealed partial class WaveController : Component, IFrameStep
{
    /// <summary>So large a share of a wave is made while the level loads, and the rest when it is needed.</summary>
    public float preSpawnUnitsFactor = 0.6f;

    /// <summary>Everybody comes as a zombie.</summary>
    public bool isWithZombie;
    public List<WaveInfo> waveInfos = [];

    /// <summary>Bosses that are still to come.</summary>
    private readonly Dictionary<WaveInfo, List<BaseUnit>> waveBosses = [];

    private int nextWaveIndex, previousWaveIndex = -1;

    /// <summary>Before the first unit there is nothing to complete.</summary>
    private bool isAnyWaveSpawned;
    private WaveInfo? currentWaveInfoToSpawn;
    private Node? baseTransform;

    static WaveController() => App.AtReset(static () =>
    {
        OnTimeToSpawnWaveChanged = null;
        OnTimeFactorToNewWaveChanged = null;
        OnWaveProgressChanged = null;
        OnWaveStartSpawn = null;
        OnWaveCompleted = null;
        OnBossSpawned = null;
        OnBaseUnitCreated = null;
        OnAllWavesCompleted = null;
        OnStartWaveButtonClick = null;
    });

    /// <summary>The player has started a wave.</summary>
    public static event Action? OnStartWaveButtonClick;

    /// <summary>A wave has started and another one follows: always 0, and the seconds after which a timer for that one is shown.</summary>
    public static event Action<float, float>? OnTimeToSpawnWaveChanged;

    /// <summary>A wave has started: always 1.</summary>
    public static event Action<float>? OnTimeFactorToNewWaveChanged;

    /// <summary>The share of the running wave that has died.</summary>
    public static event Action<float>? OnWaveProgressChanged;

    /// <summary>A wave starts: whether it has a boss, and its index.</summary>
    public static event Action<bool, int>? OnWaveStartSpawn;

    /// <summary>A wave that is not the last is cleared: its number, counted from 1.</summary>
    public static event Action<int>? OnWaveCompleted;
    public static event Action<BaseUnit>? OnBossSpawned;
    public static event Action<BaseUnit>? OnBaseUnitCreated;
    public static event Action? OnAllWavesCompleted;

    /// <summary>A wave was started, and its end has not been told yet.</summary>
    public bool IsSpawning { get; set; }

    /// <summary>Off, nothing happens here: no spawning, no end of a wave.</summary>
    public bool IsNeedSpawn { get; set; } = true;

    /// <summary>Somebody of it lives or is still to come.</summary>
    public bool IsWaveRunning => currentCharactersInWaveCount > 0;

    /// <summary>The share of the whole level that is beaten.</summary>
    public float Progress => WavesCount == 0 ? 1 : (nextWaveIndex - (float)currentCharactersInWaveCount / Math.Max(1, allCharactersInWaveCount)) / WavesCount;

    public List<WaveInfo> WaveInfos => waveInfos;
    public int WavesCount => waveInfos.Count;

    /// <summary>So many waves were started.</summary>
    public int NextWaveIndex => nextWaveIndex;

    /// <summary>Of the last wave whose end was told; -1 before the first.</summary>
    public int PreviousWaveIndex => previousWaveIndex;

    /// <summary>Only while there is one.</summary>
    public WaveInfo NextWave => waveInfos[nextWaveIndex];

    /// <summary>Null as soon as all of its units are there.</summary>
    public WaveInfo? CurrentWaveInfoToSpawn => currentWaveInfoToSpawn;

    /// <summary>Some boss of this level is still to come.</summary>
    public bool ContainsBosses
    {
        get
        {
            foreach (var bosses in waveBosses.Values)
            {
                if (bosses.Count > 0)
                    return true;
            }
            return false;
        }
    }

    /// <param name="basePoint">where units without a route go</param>
    /// <param name="waveIndex">the wave with which the level goes on</param>
    public void Initialize(Node basePoint, out int waveIndex)
    {
        baseTransform = basePoint;
        IsSpawning = true;
        waveIndex = nextWaveIndex = Math.Clamp(LevelManager.CurrentLevelSavedInfo?.waveIndex ?? 0, 0, WavesCount);
        foreach (var wave in waveInfos)
        {
            wave.Check(this);
            waveBosses[wave] = [.. wave.Bosses];
        }
        PreSpawnUnits();
    }

    /// <summary>Ignored while a wave is running, and when there is none left.</summary>
    public void ForceStartWave()
    {
        if (currentCharactersInWaveCount > 0 || nextWaveIndex >= WavesCount)
            return;
        SpawnWave();
        if (nextWaveIndex < WavesCount)
            OnTimeToSpawnWaveChanged?.Invoke(0, NextWave.delayToShowTimer);
        OnTimeFactorToNewWaveChanged?.Invoke(1);
        OnStartWaveButtonClick?.Invoke();
    }

    /// <summary>For developers: the running wave counts as cleared.</summary>
    public void ForceSkipCurrentWave()
    {
        IsSpawning = isAnyWaveSpawned = true;
        currentCharactersInWaveCount = 0;
        currentWaveInfoToSpawn = null;
        OnWaveProgressChanged?.Invoke(1);
        foreach (var unit in spawnedInWaveUnits)
            unit.ClearKillEvent();
        spawnedInWaveUnits.Clear();
        spawnedInMiniWavesEnemies.Clear();
    }

    void IFrameStep.FrameStep()
    {
        if (!IsNeedSpawn || !IsSpawning)
            return;
        LookAfterUnits();
        if (currentCharactersInWaveCount <= 0)
            CompleteWave();
        else if (currentWaveInfoToSpawn is not null)
            SpawnUnits(currentWaveInfoToSpawn);
    }

    protected override void Destroyed() => Tweens.Kill(this);

    private void SpawnWave()
    {
        IsSpawning = true;
        PlexaController.ShowInterstitial(PlexaApp.InterstitialWaveStart);
        var wave = currentWaveInfoToSpawn = NextWave;
        currentCharactersInWaveCount = allCharactersInWaveCount = wave.Entries.Sum(static entry => entry.CharacterCount);
        OnWaveStartSpawn?.Invoke(waveBosses[wave].Count > 0, nextWaveIndex);
        nextWaveIndex++;
    }

    /// <summary>Whoever hears of the end may switch <see cref="IsNeedSpawn"/> off; then this is done again later, without another word.</summary>
    private void CompleteWave()
    {
        currentWaveInfoToSpawn = null;
        if (nextWaveIndex >= WavesCount)
        {
            IsSpawning = false;
            OnAllWavesCompleted?.Invoke();
            return;
        }
        if (isAnyWaveSpawned && nextWaveIndex != previousWaveIndex + 1)
        {
            OnWaveCompleted?.Invoke(nextWaveIndex);
            Tweens.Delay(LevelManager.Instance.EndWaveInterstitialDelay, static () => PlexaController.ShowInterstitial(PlexaApp.InterstitialWaveEnd))
                .SetClock(TweenClock.Unpaused).LinkTo(Node);
            previousWaveIndex = nextWaveIndex - 1;
        }
        if (IsNeedSpawn)
            IsSpawning = false;
    }
}
