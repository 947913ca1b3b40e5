namespace Game;

/// <summary>Gives rewards for the waves of completed levels.</summary>
public static class WaveRewardGenerator
{
    public static SaveLevelsRewardInfo SaveLevelsRewardInfo
    {
        get => SaveManager.SaveLevelsRewardInfo;
        set => SaveManager.SaveLevelsRewardInfo = value;
    }

    /// <summary>Levels completed since the last call wait for their rewards.</summary>
    public static void UpdateLevelsRewardData() { }
}
