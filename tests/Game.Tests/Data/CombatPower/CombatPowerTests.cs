/*
 * Checks the sums of CombatPowerUtility for soldiers and towers, and the extra power that
 * DynamicCombatPowerCalculator adds to a level when the player is much stronger. Tests write small
 * tables into the config, so expected values can be worked out by hand. SetPowers gives a soldier
 * one power per level, Card makes a saved card and Spot builds the template of a tower.
 */
namespace Game.Tests;

public class CombatPowerTests : DataTest
{
    [Fact]
    public void OnlySoldiersOnTheFieldCount()
    {
        // Levels 1 and 2 are equipped and make 105 + 58 = 163. The 400 of level 3 would show if
        // the card left at home were counted.
        SetPowers(105, 58, 400);
        SaveManager.CardsSavedInfos = [Card(1, true), Card(2, true), Card(3, false)];
        Assert.Equal((163, 114), (CombatPowerUtility.GetUnchangedSoldiersCombatPower(), CombatPowerUtility.GetSoldiersCombatPower()));
        // Towers add nothing here, so the total equals the soldiers' weighted power.
        Assert.Equal(114, CombatPowerUtility.GetTotalCombatPower());
    }

    /// <summary>Two towers of power 21, one of them with a skill that adds half of it.</summary>
    [Theory]
    [InlineData(1, 26)]
    [InlineData(2, 0)]
    [InlineData(-1, 0)]
    public void TowersOfTheLevelCountOnceTheirPartIsOpen(int openFrom, int power)
    {
        // The player is at level 1: a start at 1 opens the tower part, a start at 2 does not yet,
        // and -1 keeps it closed too.
        Config.tower_upgrade_available_level = openFrom;
        Config.combat_power_remote_info = """{"towersCombatPowerPercent":0.5}""";
        Config.pregenerated_levels = """{"levels":[{"path":"Meadow01"},{"path":"Meadow02"}]}""";
        Config.tower_upgrades = """
            {"towerUpgradesList":[{"towerUnitType":1},{"towerUnitType":8},{"towerUnitType":3}],"cardLevelsInfo":[{"upgradeLevelNumber":1,"combatPower":21}],
            "cpFactorBySkillsCount":[0.5]}
            """;
        // The pill box stands in the second level and must stay out of the sum.
        LevelsInfo.Instance.levelInfos["Meadow01"] = new() { unitTypes = [TowerUnitType.MachineGun, TowerUnitType.TeslaGun] };
        LevelsInfo.Instance.levelInfos["Meadow02"] = new() { unitTypes = [TowerUnitType.PillBox] };
        foreach (var type in new[] { TowerUnitType.MachineGun, TowerUnitType.TeslaGun, TowerUnitType.PillBox })
            CommonObjectsData.Instance.upgradedUnitsData[type] = new() { upgradedTowerController = Spot($"Spots/{type}") };
        // The skill brings its tower from 21 to 31.5. With the plain 21 that makes 52.5, and half
        // of it, without the fraction, is 26.
        TowerSkillsStorage.EquipAbility("poison", TowerUnitType.TeslaGun, 0);
        Assert.Equal(power, CombatPowerUtility.GetTowersCombatPower());
        // This sum does not ask whether the towers are open: it is 26 in all three cases.
        Assert.Equal(26, CombatPowerUtility.GetAllTowersCp());
    }

    /// <summary>
    /// The level asks for 200. A player of 300 has 1.5 times that, which picks the factor 1.25: 250
    /// - 200 = 50 are added. With 230 the ratio is 1.15, below the first step of 1.2, and nothing
    /// is added.
    /// </summary>
    [Theory]
    [InlineData(300, 50)]
    [InlineData(230, 0)]
    [InlineData(200, 0)]
    public void LevelsAskForMoreOfAMuchStrongerPlayer(int playerPower, int added)
    {
        // A share of 1 lets the soldier's power count in full, so the player's power is the number
        // given.
        Config.combat_power_remote_info = """{"unitsCombatPowerPercent":1}""";
        SetPowers(playerPower);
        // The first entry starts at a level power of 250 and must be passed over for 200; its
        // factor of 9 would give far more than 50.
        Config.dynamic_combat_power_settings = QanJson.ToJson(new DynamicCombatPowerSettings
        {
            isDynamicCombatPowerAvailable = true,
            dynamicCombatPowerInfos =
            [
                new() { minLevelCombatPower = 250, combatPowerCoefficients = [new() { levelCombatPowerMultiplayer = 9 }] },
                new()
                {
                    combatPowerCoefficients =
                    [
                        new() { playerCombatPowerToLevelCombatPower = 1.2f, levelCombatPowerMultiplayer = 1.1f },
                        new() { playerCombatPowerToLevelCombatPower = 1.5f, levelCombatPowerMultiplayer = 1.25f },
                    ],
                },
            ],
        });
        // Set before the calculation, which compares the player with it.
        SaveManager.LevelCombatPower = 200;
        DynamicCombatPowerCalculator.Recalculate();
        Assert.Equal(added, SaveManager.AddedCombatPower);
    }

    private static Template<UpgradedTowerController> Spot(string name) => new(name, static () =>
    {
        // One object serves twice, as a component of the node and as the upgrades that the
        // controller refers to.
        var upgrades = new DefenceUnitDefaultUpgrades();
        return new Node { Components = { upgrades, new UpgradedTowerController { defenceUnitUpgrades = upgrades } } };
    });

    /// <summary>Of a soldier at each level.</summary>
    private static void SetPowers(params int[] powers) => Config.units_upgrades_by_type = QanJson.ToJson(new UnitsRemoteInfo
    {
        cardLevelInfos = [.. powers.Select((power, i) => new CardLevelInfo { upgradeLevelNumber = i + 1, combatPower = power })],
        unitsUpgradesList = [new() { unitType = PlayerUnitType.Soldier }],
    });

    /// <summary>
    /// The level is also the key, so cards of one test need different levels.
    /// </summary>
    private static CardSavedInfo Card(int level, bool isEquipped) =>
        new() { characterType = PlayerUnitType.Soldier, cardLevel = level, isEquipped = isEquipped, key = $"{level}" };
}
