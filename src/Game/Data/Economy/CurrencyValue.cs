namespace Game;

public sealed class CurrencyValue
{
    public CurrencyType currencyType;
    public int currencyValue;

    public CurrencyValue() { }

    public CurrencyValue(CurrencyType currencyType, int currencyValue) => (this.currencyType, this.currencyValue) = (currencyType, currencyValue);

    public CurrencyValue Clone() => new(currencyType, currencyValue);
}
