using System.Globalization;

namespace Content;

/// <summary>Shows its price.</summary>
public class CurrencyBuyButton : BuyPackageButton
{
    public const string OPEN_TEXT_PATTERN_KEY = "buynpackagebutton_openx";

    public required Image currencyImage;

    /// <summary>Tells how many packages it opens.</summary>
    public Label? openCountText;

    public void SetCurrency(CurrencyValue value)
    {
        currencyImage.Picture = CommonObjectsData.GetCurrencyData(value.currencyType).mainIcon;
        text?.Text = Amount.Text(value.currencyValue);
    }

    protected override void Wake()
    {
        base.Wake();
        ShowCount(1);
    }

    protected void ShowCount(int count) =>
        openCountText?.Text = string.Format(CultureInfo.InvariantCulture, PlexaController.GetLocalizedString(OPEN_TEXT_PATTERN_KEY), count);
}
