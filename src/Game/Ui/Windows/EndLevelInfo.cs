namespace Game;

public sealed class EndLevelInfo : BaseWindowInfo
{
    public int coinsCount;
}
