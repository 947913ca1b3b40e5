namespace Game;

/// <summary>The saved balances carry these names and numbers: never rename, never fill a gap.</summary>
public enum CurrencyType
{
    None = 0,
    Money = 1,
    Steel = 3,
    Gold = 5,
    RankPoint = 6,
    RewardTicket = 7,
    Ads = 10,
}
