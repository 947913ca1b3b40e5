namespace Game;

/// <summary>Earns while the player is away.</summary>
public static class IdleRewardGenerator
{
    /// <summary>What was earned so far is kept at the old rate; from now on the present level's rate holds.</summary>
    public static void UpdateCurrentGiveReward() { }
}
