namespace Game;

/// <summary>All that an upgrade sets, and its price.</summary>
public sealed class UpgradeSettings
{
    public UpgradedParametersList upgradedParametersInfos = new();
    public List<CurrencyValue>? price;

    public UpgradeSettings Clone() => new()
    {
        upgradedParametersInfos = new() { infos = upgradedParametersInfos.infos.Clone() },
        price = price?.Clone(),
    };
}
