/*
 * Checks UnitCardsStorage, which holds the player's soldier cards in memory and writes them to
 * SaveManager. Tests add, remove or look up cards, or plant a save and clear the caches, and then
 * compare the memory with the save. A fresh state already holds one soldier card, which several
 * counts include. Upgrade cards, counted by kind, are covered as well, with their event and their
 * analytics reports.
 */
namespace Game.Tests;

public class UnitCardsStorageTests : DataTest
{
    [Fact]
    public void OldCardsAreCommon()
    {
        // The second card has rarity 0, which must be read as Common, while the 3 of the first
        // stays as it is.
        var stored = """[{"characterType":1,"key":"a","cardRarity":3},{"characterType":1,"key":"b","cardRarity":0}]""";
        App.Store.Set("CardsSavedInfos", stored);
        Assert.Equal([RarityType.SuperRare, RarityType.Common], UnitCardsStorage.UnitsCards.Select(card => card.cardRarity));
        Assert.Equal([RarityType.SuperRare, RarityType.Common], SaveManager.CardsSavedInfos.Select(card => card.cardRarity));
    }

    [Fact]
    public void NoTwoCardsEverShareAKey()
    {
        var first = Add(PlayerUnitType.Sniper);
        Assert.Equal("Sniper|03/07/2025 14:05:09|1", first.key);
        // Taking the starting card away brings the number of cards back to what it was before the
        // first sniper, so a key built on that number would repeat.
        UnitCardsStorage.RemoveCardSavedInfo("FIRST_SOLDIER_KEY", true, "");
        var second = Add(PlayerUnitType.Sniper);
        // No frame has run between the two, so the time in the key moves on by a second, from
        // 14:05:09 to 14:05:10, to keep them apart.
        Assert.Equal("Sniper|03/07/2025 14:05:10|1", second.key);
        UnitCardsStorage.RemoveCardSavedInfo(first.key, true, "merge");
        Assert.Same(second, Assert.Single(UnitCardsStorage.UnitsCards));
        Assert.Equal(second.key, Assert.Single(SaveManager.CardsSavedInfos).key);
    }

    [Fact]
    public void AMissingCardIsMadeFromItsKeyOnlyWhenAsked()
    {
        Assert.Null(UnitCardsStorage.GetCardSavedInfo("Sniper|long ago|3"));
        // No kind can be read from this key, so even a request to create gives null.
        Assert.Null(UnitCardsStorage.GetCardSavedInfo("FIRST_PILOT_KEY", isNeedCreate: true));
        // The kind is read from the part before the bar, whatever its case. The card is handed out
        // but not kept, as the next check shows.
        Assert.Equal(PlayerUnitType.Sniper, UnitCardsStorage.GetCardSavedInfo("sniper|0Merge_Card", isNeedCreate: true)?.characterType);
        Assert.Single(UnitCardsStorage.UnitsCards);
        // With addToStorage the new card joins the starting one in the save.
        UnitCardsStorage.GetCardSavedInfo("Sniper|long ago|3", isNeedCreate: true, addToStorage: true);
        Assert.Equal(2, SaveManager.CardsSavedInfos.Count);
    }

    [Fact]
    public void UpgradeCardsAreCountedAndReportedWithTheOldTotal()
    {
        var heard = new List<int>();
        Action<PlayerUnitType, int> note = (_, count) => heard.Add(count);
        // The event is static: a handler left on it would outlive the test.
        UnitCardsStorage.OnUpgradeCardsValueChanged += note;
        UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Sniper, 5, "package", shouldSave: false);
        // Without shouldSave the change stays in memory; the later call that saves writes the full
        // total, 5 - 3 = 2.
        Assert.Empty(SaveManager.UpgradeCardsSavedInfo.upgradeCardsCountByType);
        UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Sniper, 0, "package", shouldSave: false);
        UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Sniper, -3, "upgrade", shouldSave: true);
        UnitCardsStorage.OnUpgradeCardsValueChanged -= note;
        // A change of 0 still raises the event, with 5 again, but it leaves no report below.
        Assert.Equal([5, 5, 2], heard);
        Assert.Equal(2, SaveManager.UpgradeCardsSavedInfo.upgradeCardsCountByType[PlayerUnitType.Sniper]);
        // Amounts are reported without a sign, the direction being in "movement", and amountTotal
        // is the count before the change: 0, then 5.
        Assert.Equal(
        [
            """{"movement":"income","resource":"upgrades_card","classType":"sniper","amount":5,"amountTotal":0,"source":"package"}""",
            """{"movement":"outcome","resource":"upgrades_card","classType":"sniper","amount":3,"amountTotal":5,"source":"upgrade"}""",
        ], Reports("resource_movement").Split("; "));
    }

    [Fact]
    public void AResetOfAllProgressLeavesNothingInMemory()
    {
        Add(PlayerUnitType.Sniper);
        TowerCardsStorage.AddCardsCount(TowerUnitType.MachineGun, 5, "");
        TowerSkillsStorage.AddSkill("poison_bullet", 1, "");
        CustomPrefs.DeleteAll();
        Caches.Clear();
        // What is left is the starting card, made anew, and not the sniper.
        Assert.Single(UnitCardsStorage.UnitsCards);
        Assert.Empty(TowerCardsStorage.TowerUnitInfos);
        Assert.Empty(TowerSkillsStorage.SavedAbilities);
    }

    private static CardSavedInfo Add(PlayerUnitType type) => UnitCardsStorage.AddUnitCard(type, 1, "", true, "", false, UsualSourceType.Free);

    /// <summary>After a return to an older version: they are there again with the newer one.</summary>
    [Fact]
    public void ASoldierOfAnotherVersionStaysInTheSaveAndOutOfTheSquad()
    {
        CardSavedInfo known = new() { key = "1", characterType = PlayerUnitType.Soldier };
        // No known kind has the number 77. The card is marked as equipped and stands first in the
        // save, so it would show if it were let through.
        CardSavedInfo stranger = new() { key = "2", characterType = (PlayerUnitType)77, isEquipped = true };
        SaveManager.CardsSavedInfos = [stranger, known];
        Caches.Clear();
        Assert.Equal(["1"], UnitCardsStorage.UnitsCards.Select(static card => card.key));
        UnitCardsStorage.SaveAll();
        // Saving puts the known cards first and the strangers after them, so the order changes but
        // nothing is lost.
        Assert.Equal(["1", "2"], SaveManager.CardsSavedInfos.Select(static card => card.key));
    }
}
