namespace Game;

public sealed class RankData
{
    public int level;
    public RankInfo rankInfo = new();
}
