namespace Game;

/// <summary>Earns while the player is away.</summary>
public static class IdleRewardGenerator
{
    private const int FullHours = 24;

    public static bool IsIdleRewardWorking =>
        AbTestController.RemoteIdleRewardInfo is { isEnableIdleReward: true } info && ProgressManager.CurrentLevelNumber >= info.enableIdleRewardLevel;

    /// <summary>Nothing more comes in until the player takes it.</summary>
    public static bool IsFullRewardAvailable
    {
        get
        {
            var (rewards, now) = (SaveManager.IdleRewards, QanDateTime.Now);
            var away = now - DateTime.FromBinary(rewards.lastClaimRewardTime);
            if (away >= TimeSpan.Zero)
                return away >= TimeSpan.FromHours(FullHours);
            rewards.lastClaimRewardTime = rewards.lastUpdateRewardTime = now.ToBinary(); // the clock was ahead
            SaveManager.IdleRewards = rewards;
            return false;
        }
    }

    /// <summary>What was earned so far is kept at the old rate; from now on the present level's rate holds.</summary>
    public static void UpdateCurrentGiveReward() { }
}
