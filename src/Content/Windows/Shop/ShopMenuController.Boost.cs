namespace Content;

/// <summary>Gives what a boost adds to a package.</summary>
public sealed partial class ShopMenuController
{
    private const string BoostPlace = "package_boost", TowerBoostPlace = "tower_upgrade";

    private static readonly List<PackageRewardType> boostable =
        [PackageRewardType.Currency, PackageRewardType.CharacterUpgrade, PackageRewardType.TowerUpgrade];

    /// <summary>Stored at once. The balance shows it only when the player has seen which reward it is.</summary>
    private static void OpenPackageWindow_OnBoostGained(CountedRewardUiItem item, int boostMultiplayer)
    {
        var extra = item.GetExtraAmount(boostMultiplayer);
        switch (item)
        {
            case PackageRewardUiItemCharacterUpgrades cards:
                UnitCardsStorage.AddUpgradeCards(cards.CharacterType, extra, BoostPlace, shouldSave: true);
                break;
            case PackageRewardUiItemCurrency currency:
                CurrencyManager.AddCurrency(currency.CurrencyType, extra, AddingType.Prefs, BoostPlace);
                break;
            case PackageRewardUiItemTowerUpgrades cards:
                TowerCardsStorage.AddCardsCount(cards.TowerUnitType, extra, TowerBoostPlace);
                break;
        }
        CustomPrefs.Save();
    }

    private static void OpenPackageWindow_OnBoostShowed(CountedRewardUiItem item, int boostMultiplayer)
    {
        if (item is PackageRewardUiItemCurrency currency)
            CurrencyManager.AddCurrency(currency.CurrencyType, item.GetExtraAmount(boostMultiplayer), AddingType.Ui, placeForAnalytic: null);
    }
}
