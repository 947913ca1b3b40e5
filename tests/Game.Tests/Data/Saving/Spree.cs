namespace Game.Tests;

/// <summary>
/// A player who wins levels and spends it all at once, several times a frame. Whatever he does, what he owns is worth what his levels brought.
/// </summary>
internal static class Spree
{
    private const int MoneyOfLevel = 20, MoneyOfCard = 5, CardsOfUpgrade = 3, MoneyOfTowerCard = 10, MoneyOfSkill = 30, MoneyOfTicket = 15;

    /// <summary>The key of the seconds for which he has played.</summary>
    public const string Played = "spree_seconds";

    /// <summary>What he did since the last frame.</summary>
    public static void Play(Random dice)
    {
        App.Store.Set(Played, (float)Clock.RealSeconds);
        for (var deeds = dice.Next(4); deeds >= 0; deeds--)
            Act(dice.Next(6));
    }

    /// <summary>What is wrong with a stored game; null when money and goods agree.</summary>
    public static string? Check(Store store)
    {
        App.Reset(new AppOptions { Seed = 1, Store = store });
        var upgrades = UnitCardsStorage.UnitsCards.Sum(card => card.cardLevel - 1);
        var owned = CurrencyManager.GetCurrency(CurrencyType.Money, AddingType.Prefs)
            + CurrencyManager.GetCurrency(CurrencyType.RewardTicket, AddingType.Prefs) * MoneyOfTicket
            + (UnitCardsStorage.GetUpgradesCardByType(PlayerUnitType.Soldier) + upgrades * CardsOfUpgrade) * MoneyOfCard
            + TowerCardsStorage.GetTowerCardInfo(TowerUnitType.MachineGun, false).cardsCount * MoneyOfTowerCard
            + TowerSkillsStorage.GetSkillsCountByKey("poison_bullet") * MoneyOfSkill;
        var earned = ProgressManager.LastCompletedLevel * MoneyOfLevel;
        return owned == earned ? null : $"{earned} was earned, but {owned} is there.";
    }

    private static void Act(int deed)
    {
        switch (deed)
        {
            case 0:
                ProgressManager.LastCompletedLevel++;
                CurrencyManager.AddCurrency(CurrencyType.Money, MoneyOfLevel, AddingType.Prefs, "level");
                break;
            case 1 when Pay(MoneyOfCard):
                UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Soldier, 1, "shop", shouldSave: true);
                break;
            case 2 when UnitCardsStorage.GetUpgradesCardByType(PlayerUnitType.Soldier) >= CardsOfUpgrade:
                UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Soldier, -CardsOfUpgrade, "upgrade", shouldSave: true);
                UnitCardsStorage.UnitsCards[0].cardLevel++;
                UnitCardsStorage.SaveAll();
                break;
            case 3 when Pay(MoneyOfTowerCard):
                TowerCardsStorage.AddCardsCount(TowerUnitType.MachineGun, 1, "shop");
                break;
            case 4 when Pay(MoneyOfSkill):
                TowerSkillsStorage.AddSkill("poison_bullet", 1, "shop");
                break;
            case 5 when Pay(MoneyOfTicket):
                CurrencyManager.AddCurrency(CurrencyType.RewardTicket, 1, AddingType.Prefs, "shop");
                break;
        }
    }

    private static bool Pay(int money)
    {
        if (!CurrencyManager.HasCurrencyValue(CurrencyType.Money, money))
            return false;
        CurrencyManager.RemoveCurrency(CurrencyType.Money, money, AddingType.Prefs, "shop");
        return true;
    }
}
