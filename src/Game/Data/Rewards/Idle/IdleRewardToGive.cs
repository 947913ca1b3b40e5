namespace Game;

/// <summary>What comes in of one reward while the player is away.</summary>
public sealed record IdleRewardToGive(IdleRewardInfo idleRewardInfo, float amountInHour)
{
    public float AmountInMinutes => amountInHour / IdleRewardGenerator.MINUTES_IN_HOUR;
}
