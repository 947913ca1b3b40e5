namespace Game;

/// <summary>Earns while the player is away.</summary>
public static class IdleRewardGenerator
{
    private const int FullHours = 24;

    public static bool IsIdleRewardWorking =>
        AbTestController.RemoteIdleRewardInfo is { isEnableIdleReward: true } info && ProgressManager.CurrentLevelNumber >= info.enableIdleRewardLevel;

    /// <summary>Nothing more comes in until the player takes it.</summary>
    public static bool IsFullRewardAvailable =>
        QanDateTime.Now - DateTime.FromBinary(SaveManager.IdleRewards.lastClaimRewardTime) >= TimeSpan.FromHours(FullHours);

    /// <summary>What was earned so far is kept at the old rate; from now on the present level's rate holds.</summary>
    public static void UpdateCurrentGiveReward() { }
}
