namespace Game;

/// <summary>The levels whose rewards still wait in the menu.</summary>
public sealed class CurrentLevelWaveRewardData
{
    /// <summary>The wave whose reward comes next.</summary>
    public int currentWaveRewardIndex;

    /// <summary>Drawn for the first level that waits.</summary>
    public List<WaveRewardInfoList>? rewards;

    /// <summary>Oldest first.</summary>
    public List<CompleteLevelPathInfo>? levels;
}
