namespace Game;

/// <summary>What shows one currency, and how it moves.</summary>
public sealed class UiCurrencySettings
{
    public Label? moneyText;
    public CurrencyType resourceType;
    public BaseAnimation? moveAnimation, scaleAnimation;
}
