namespace Game;

public sealed class FarmModeLevelRemoteInfo : BaseLevelRemoteInfo
{
    /// <summary>Added to the factors of money and gold for each level of the campaign that the player has won.</summary>
    public float moneyGrowth, goldGrowth;
}
