namespace Game.Tests;

public class TowerStorageTests : DataTest
{
    [Fact]
    public void AskingForATowerStoresItOnlyWhenWanted()
    {
        Assert.Equal(1, TowerCardsStorage.GetTowerCardInfo(TowerUnitType.TeslaGun, isNeedSave: false).levelNumber);
        Assert.False(App.Store.Has("TowersSavedInfo"));
        TowerCardsStorage.AddCardsCount(TowerUnitType.TeslaGun, 5, "package");
        TowerCardsStorage.AddCardsCount(TowerUnitType.TeslaGun, -5, "");
        TowerCardsStorage.ChangeUpgradeLevel(TowerUnitType.TeslaGun, 2);
        Assert.Equal("""{8:{"levelNumber":2,"cardsCount":0}}""", App.Store.GetText("TowersSavedInfo"));
        Assert.Contains("\"amountTotal\":5", Reports("resource_movement"));
    }

    [Fact]
    public void ASkillMaySitOnBothSlots()
    {
        TowerSkillsStorage.EquipAbility("poison", TowerUnitType.MachineGun, 0);
        TowerSkillsStorage.EquipAbility("poison", TowerUnitType.MachineGun, 1);
        TowerSkillsStorage.EquipAbility("freeze", TowerUnitType.TeslaGun, 1);
        Assert.Equal(["poison", "poison"], TowerSkillsStorage.GetAllAbilityForTower(TowerUnitType.MachineGun));
        TowerSkillsStorage.UnEquipAbility("poison", TowerUnitType.MachineGun, 0);
        Assert.Equal(["", "poison"], new[] { 0, 1 }.Select(slot => TowerSkillsStorage.GetEquippedAbilityForTower(TowerUnitType.MachineGun, slot)));
        TowerSkillsStorage.AddSkill("poison", 2, "");
        Assert.Equal([3, 1, 0], new[] { "poison", "freeze", "none" }.Select(TowerSkillsStorage.GetSkillsCountByKey));
        Assert.Equal(QanJson.ToJson(TowerSkillsStorage.SavedAbilities), App.Store.GetText("TowersSkillsSavedInfo"));
    }
}
