namespace Content;

public sealed class PackageRewardUiItemCurrency : CountedRewardUiItem
{
    public required Image currencyMiniIcon;

    public CurrencyType CurrencyType { get; private set; }

    public override void Initialize(int amount, object itemTypeObject)
    {
        base.Initialize(amount, itemTypeObject);
        CurrencyType = (CurrencyType)itemTypeObject;
        var currency = CommonObjectsData.GetCurrencyData(CurrencyType);
        SetMainIconSprite(currency.iconForRewardItem);
        currencyMiniIcon.Picture = currency.mainIcon;
        nameText.Text = currency.ResourceName.ToUpperInvariant();
        SetRewardAmountString(amount);
    }

    public override string GetRewardName() => CommonObjectsData.GetCurrencyData(CurrencyType).ResourceName.ToUpperInvariant();

    public override string GetNotificationText(float multiplayer) => $"+{GetExtraAmount(multiplayer)} {GetRewardName()}";
}
