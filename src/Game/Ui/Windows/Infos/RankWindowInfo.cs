namespace Game;

public sealed class RankWindowInfo : BaseWindowInfo
{
    public int rankPointsEarned;
}
