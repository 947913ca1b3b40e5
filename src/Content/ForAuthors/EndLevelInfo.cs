namespace Content;

public sealed class EndLevelInfo : BaseWindowInfo
{
    public int coinsCount;
}
