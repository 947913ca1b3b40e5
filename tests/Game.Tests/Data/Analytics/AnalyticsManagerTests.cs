/*
 * Calls the Track methods of AnalyticsManager and reads back through Reports what was sent under
 * an event's name. The constructor prepares a level with one tower, saved level figures and money,
 * and each test adds what its own report needs. A level report is a few plain values followed by
 * JSON, which the loss test parses into LevelInfo.
 */
namespace Game.Tests;

public class AnalyticsManagerTests : DataTest
{
    private readonly SaveBaseLevel level = new() { upgradedUnits = [new() { upgradedUnitType = TowerUnitType.TeslaGun }] };

    public AnalyticsManagerTests()
    {
        Config.units_upgrades_by_type = """{"cardLevelInfos":[{"combatPower":40}],"unitsUpgradesList":[{"unitType":1}]}""";
        Scenes.Active.Add(new Node("Meadow01") { Components = { level } });
        // The 9 revives here are a decoy: the report must take the 2 from CurrentLevelSavedInfo.
        SaveManager.LevelSavedInfo = new LevelSavedInfo("meadow_01")
        {
            levelGameplayTime = 12.5f, outOfWaveGameplayTime = 13.5f, reviveCount = 9, earnings = new() { amounts = { [CurrencyType.Money] = 20 } },
        };
        SaveManager.SetCurrency(CurrencyType.Money, 30);
    }

    [Fact]
    public void ALossIsReportedWithTheSquadTheTowersAndTheReason()
    {
        TowerSkillsStorage.EquipAbility("poison", TowerUnitType.TeslaGun, 0);
        SaveManager.TotalPlayerUnitsDamage = 1;
        // Soldiers did 1 and towers 2, so the soldiers' part is 1 of 3, reported as 33.33.
        SaveManager.DefendUnitDamageInfos = [new() { damage = 2 }];
        LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo { reviveCount = 2 };
        AnalyticsManager.TrackLevelFailed(level, LevelFailType.GoHome, isFarmLevel: false);
        // The 20 earned in the level, then the 30 now owned, then the source.
        Assert.Equal("20 30 level_failed", Reports("soft_income"));
        var report = Reports("level_failed");
        Assert.StartsWith("1 0 meadow_01 ", report);
        // The JSON starts at the first brace, after the plain values.
        var info = QanJson.GetFromJson<LevelInfo>(report[report.IndexOf('{')..]);
        Assert.Equal(("GoHome", 2, 33.33), (info.levelFailType, info.reviveCount, info.unitsDamagePercent));
        // Halves go to the even neighbour: 12.5 becomes 12 and 13.5 becomes 14.
        Assert.Equal((12, 14, 20), (info.levelGameplayTime, info.outOfWaveGameplayTime, info.receivedMoneyCount));
        // The test adds no soldier; this one belongs to the starting state.
        var soldier = Assert.Single(info.squadComposition);
        Assert.Equal(("soldier", "common", 1), (soldier.characterType, soldier.rarityType, soldier.soldierLevel));
        Assert.Equal(("tesla_gun", "poison"), (info.towersComposition[0].towerType, info.skillComposition[0].skillKey));
    }

    [Fact]
    public void AStartHasNoReasonAndNoTowersYet()
    {
        AnalyticsManager.TrackLevelStarted(level, isFarmLevel: true);
        var report = Reports("level_started");
        Assert.StartsWith("1 0 meadow_01_farm ", report);
        Assert.DoesNotContain("levelFailType", report);
        Assert.Contains("\"towersComposition\":[]", report);
        // No damage has been done by anyone, and the share must be 0 rather than a division by
        // zero.
        Assert.Contains("\"unitsDamagePercent\":0,", report);
    }

    [Fact]
    public void TasksAreReportedByTheirGroup()
    {
        AnalyticsManager.TrackTaskEvent(TaskGroupType.Daily, TaskCardState.Completed, 3, "kill");
        AnalyticsManager.TrackTaskRewardTaken(TaskGroupType.Weekly, 2, "gold");
        // The group gives the start of the event's name. Note "tasks" in the one and "task" in the
        // other: reports are found by the exact name.
        Assert.Equal(("3 0 kill", "2 0 gold"), (Reports("daily_tasks_completed"), Reports("weekly_task_reward_taken")));
    }
}
