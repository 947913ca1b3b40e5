namespace Content;

/// <summary>Buys several packages in one go.</summary>
public sealed class BuyNPackagesButton : CurrencyBuyButton
{
    public void SetCount(int count) => ShowCount(count);
}
