namespace Game.Tests;

public class CombatPowerTests : DataTest
{
    [Fact]
    public void OnlySoldiersOnTheFieldCount()
    {
        SetPowers(105, 58, 400);
        SaveManager.CardsSavedInfos = [Card(1, true), Card(2, true), Card(3, false)];
        Assert.Equal((163, 114), (CombatPowerUtility.GetUnchangedSoldiersCombatPower(), CombatPowerUtility.GetSoldiersCombatPower()));
        Assert.Equal(114, CombatPowerUtility.GetTotalCombatPower());
    }

    [Theory]
    [InlineData(300, 50)]
    [InlineData(230, 0)]
    [InlineData(200, 0)]
    public void LevelsAskForMoreOfAMuchStrongerPlayer(int playerPower, int added)
    {
        Config.combat_power_remote_info = """{"unitsCombatPowerPercent":1}""";
        SetPowers(playerPower);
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
        SaveManager.LevelCombatPower = 200;
        DynamicCombatPowerCalculator.Recalculate();
        Assert.Equal(added, SaveManager.AddedCombatPower);
    }

    /// <summary>Of a soldier at each level.</summary>
    private static void SetPowers(params int[] powers) => Config.units_upgrades_by_type = QanJson.ToJson(new UnitsRemoteInfo
    {
        cardLevelInfos = [.. powers.Select((power, i) => new CardLevelInfo { upgradeLevelNumber = i + 1, combatPower = power })],
        unitsUpgradesList = [new() { unitType = PlayerUnitType.Soldier }],
    });

    private static CardSavedInfo Card(int level, bool isEquipped) =>
        new() { characterType = PlayerUnitType.Soldier, cardLevel = level, isEquipped = isEquipped, key = $"{level}" };
}
