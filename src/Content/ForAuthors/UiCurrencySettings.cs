namespace Content;

/// <summary>How one currency is shown: its number, what brings it in, and how it grows when it changes.</summary>
public sealed class UiCurrencySettings
{
    public required Label moneyText;
    public CurrencyType resourceType;
    public BaseAnimation? moveAnimation, scaleAnimation;
}
