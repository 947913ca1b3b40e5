using System.Globalization;

namespace Game;

/// <summary>One currency of a price.</summary>
public sealed class CurrencyCounter : Component
{
    public Image? currencyItem;
    public Label? currencyText;

    private int maxValue;
    private bool isShowLostValue;

    public CurrencyType ResourceType { get; private set; }

    public void Initialize(CurrencyType type, IPicture? icon, int current, int max, bool isShowLostValue)
    {
        ResourceType = type;
        maxValue = max;
        this.isShowLostValue = isShowLostValue;
        currencyItem?.Picture = icon;
        currencyItem?.TakeNaturalSize();
        UpdateCounter(current);
    }

    public void UpdateCounter(int current) =>
        currencyText?.Text = isShowLostValue
            ? (maxValue - current).ToString(CultureInfo.InvariantCulture)
            : string.Create(CultureInfo.InvariantCulture, $"{current}/{maxValue}");
}
