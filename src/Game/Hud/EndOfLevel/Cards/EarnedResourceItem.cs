using System.Globalization;

namespace Game;

/// <summary>How much of one currency the level brought.</summary>
public sealed class EarnedResourceItem : Component
{
    public required Image currencyIcon;
    public required Label currencyCountText;
    public bool isCountPlusPrefix;

    public void Initialize(CurrencyValue value) => Initialize(value.currencyType, value.currencyValue);

    public void Initialize(CurrencyType type, int count)
    {
        currencyIcon.Picture = CommonObjectsData.GetCurrencyData(type).mainIcon;
        currencyCountText.Text = (isCountPlusPrefix ? "+" : "") + count.ToString(CultureInfo.InvariantCulture);
    }
}
