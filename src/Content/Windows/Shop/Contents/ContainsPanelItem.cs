namespace Content;

/// <summary>One thing that a package may hold, with its chance or amount.</summary>
public sealed class ContainsPanelItem : Component
{
    public required Image icon;
    public Image? background, contentNameBackground;
    public required Label contentNameText, contentText;

    /// <param name="currencyType">None keeps the picture and name that it has.</param>
    public void Initialize(string text, CommonShopPackageData package, CurrencyType currencyType)
    {
        contentText.Text = text;
        contentText.Colour = package.containsPanelItemContentColor;
        if (currencyType != CurrencyType.None)
        {
            var currency = CommonObjectsData.GetCurrencyData(currencyType);
            icon.Picture = currency.mainIcon;
            contentNameText.Text = currency.ResourceName;
        }
        ContainsPanel.Show(contentNameBackground, package.containsPanelItemNameBackgroundSprite);
        ContainsPanel.Show(background, package.containsPanelItemBackgroundSprite);
    }
}
