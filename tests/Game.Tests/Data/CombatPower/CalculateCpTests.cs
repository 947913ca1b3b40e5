/*
 * Gives CalculateCp small price tables for one soldier and one tower, and checks the plan it
 * returns as text: the levels reached, and the money spent or the failure to reach the wanted
 * power.
 */
namespace Game.Tests;

public class CalculateCpTests : DataTest
{
    /// <summary>
    /// Both start at 20, so 40 is free. The soldier's step to 30 costs 80 and comes before the
    /// tower's, which costs 100; together they reach 60 for 180. The most there is, 50 + 30 = 80,
    /// falls short of 999.
    /// </summary>
    [Theory]
    [InlineData(40, "unit_1 tower_1", "spent moneys 0")]
    [InlineData(50, "unit_2 tower_1", "spent moneys 80")]
    [InlineData(60, "unit_2 tower_2", "spent moneys 180")] // the tower pays for the level that it reaches
    [InlineData(999, "unit_3 tower_2", "NOT FOUND NEEDED CP")]
    public void TheCheapestUpgradesComeFirst(int wanted, string levels, string words)
    {
        Config.units_upgrades_by_type = QanJson.ToJson(new UnitsRemoteInfo
        {
            cardLevelInfos = [Row(1, 0), Row(2, 80), Row(3, 500)],
            unitsUpgradesList = [new() { unitType = PlayerUnitType.Soldier, cardUpgradesInfos = [new(), new(), new()] }],
        });
        Config.tower_upgrades = QanJson.ToJson(new TowersRemoteInfo
        {
            cardLevelsInfo = [Row(1, 0), Row(2, 100)],
            towerUpgradesList = [new() { towerUnitType = TowerUnitType.MachineGun, upgradeMultipliers = [new(), new()] }],
        });
        var plan = new CalculateCp { unitCp = [20, 30, 50], towerCp = [20, 30], soldiersCount = 1, towersCount = 1, wantedCp = wanted }.CalculateUnits();
        // Colour marks and a line break stand between the two names and are removed before
        // comparing.
        Assert.Contains(levels, plan.Replace("</color>\n<color=green>", ""));
        Assert.Contains(words, plan);
    }

    private static CardLevelInfo Row(int level, int money) => new() { upgradeLevelNumber = level, moneyCount = money };
}
