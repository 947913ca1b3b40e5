namespace Content;

/// <summary>The level is won: what was earned, and which towers did most for it.</summary>
public sealed class CardsWinWindow : CardsEndLevelWindow
{
    public required ITemplate<DefendUnitInfoItem> defendUnitInfoItemPrefab;
    public required Node defendUnitInfoItemParent;

    /// <summary>Seconds from one tower to the next.</summary>
    public float delayBetweenShowItems = 0.2f;

    protected override CurrencyType[] ShowedCurrencies { get; } = [CurrencyType.Gold, CurrencyType.Money];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not CardsWinWindowInfo info)
            return;
        var place = 0;
        foreach (var tower in info.defendUnitInfos.Where(static tower => Percentage.Of(tower.damageFactor) > 0)
            .OrderByDescending(static tower => tower.damageFactor).Take(CardsWinWindowInfo.MostTowers))
        {
            defendUnitInfoItemPrefab.Create(defendUnitInfoItemParent).Initialize(
                delayBetweenShowItems * place, tower.upgradedUnitType, Percentage.Of(tower.damageFactor), isMvp: place == 0);
            place++;
        }
    }
}
