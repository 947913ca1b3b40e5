namespace Game;

public static class CurrencyValueExtensions
{
    public static List<CurrencyValue> Clone(this List<CurrencyValue> values) => values.ConvertAll(value => value.Clone());
}
