namespace Game;

/// <summary>What it takes to bring a card to a level, and what it is worth there.</summary>
public sealed class CardLevelInfo
{
    public int upgradeLevelNumber;
    public int cardsCount;
    public int moneyCount;

    /// <summary>Without skills.</summary>
    public int combatPower;

    /// <param name="cards">that the player has for it</param>
    public bool IsAffordable(int cards) => cards >= cardsCount && CurrencyManager.HasCurrencyValue(CurrencyType.Money, moneyCount);
}
