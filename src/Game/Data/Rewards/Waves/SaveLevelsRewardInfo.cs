namespace Game;

/// <summary>How far the player came, for the rewards of waves.</summary>
public sealed class SaveLevelsRewardInfo
{
    public int maxCompletedWave;
    public int maxCompletedLevel;

    /// <summary>Levels below this index wait already.</summary>
    public int lastPopulateLevelIndex;

    public void TrySetNewLevelInfo(int level, int wave)
    {
        if (level > maxCompletedLevel)
            (maxCompletedLevel, maxCompletedWave) = (level, wave);
        else
            TrySetNewWave(wave);
    }

    public void TrySetNewWave(int wave) => maxCompletedWave = Math.Max(maxCompletedWave, wave);
}
