namespace Game;

public class CardsEndLevelWindowInfo : BaseWindowInfo
{
    /// <summary>Money, then gold.</summary>
    public List<CurrencyValue> earnedCurrencies = [];
}
