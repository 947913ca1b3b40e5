namespace Game;

/// <summary>Another amount, and perhaps other rewards, from a level on.</summary>
public sealed class LevelToIdleReward
{
    public int levelNumber;
    public float newAmountInHour;
    public bool isRewriteDropReward;
    public IdleRewardInfoList? idleRewardInfoList;
}
