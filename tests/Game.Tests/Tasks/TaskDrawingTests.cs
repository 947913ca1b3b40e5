namespace Game.Tests;

public class TaskDrawingTests
{
    /// <summary>The 23rd of December 2026 is a Wednesday.</summary>
    [Theory]
    [InlineData(TaskGroupType.Daily, DayOfWeek.Sunday, 0, 0, "2026-12-24 00:00")]
    [InlineData(TaskGroupType.Daily, DayOfWeek.Sunday, 18, 30, "2026-12-23 18:30")]
    [InlineData(TaskGroupType.Daily, DayOfWeek.Sunday, 13, 0, "2026-12-24 13:00")] // at this very moment
    [InlineData(TaskGroupType.Weekly, DayOfWeek.Monday, 0, 0, "2026-12-28 00:00")]
    [InlineData(TaskGroupType.Weekly, DayOfWeek.Sunday, 0, 0, "2026-12-27 00:00")]
    [InlineData(TaskGroupType.Weekly, DayOfWeek.Wednesday, 13, 0, "2026-12-30 13:00")]
    public void NewTasksComeAtTheirHour(TaskGroupType type, DayOfWeek day, int hour, int minute, string expected)
    {
        var group = new TaskGroupInfo { groupType = type, taskReloadDay = day, tasksReloadHour = hour, tasksReloadMinute = minute };
        Assert.Equal(DateTime.Parse(expected, null), TaskUtility.NextRefresh(group, new DateTime(2026, 12, 23, 13, 0, 0)));
    }

    [Theory]
    [InlineData(0.25f, 0.35f, 2, 4, 4)]
    [InlineData(0.15f, 0.25f, 2, 2, 6)]
    [InlineData(0.6f, 0.6f, 6, 6, 2)]
    [InlineData(1, 0, 8, 0, 0)] // there are no more
    public void EachComplexityGetsItsShare(float hardShare, float mediumShare, int hard, int medium, int easy)
    {
        var pool = Enumerable.Range(0, 24).Select(static i => new TaskInfo { count = i, taskComplexity = (TaskComplexity)(i % 3 + 1) }).ToList();
        var drawn = TaskUtility.SortTasks(new TaskGroupInfo { hardTasksPercent = hardShare, mediumTasksPercent = mediumShare, taskInfos = pool });
        int Count(TaskComplexity complexity) => drawn.Count(task => task.taskComplexity == complexity);
        Assert.Equal((hard, medium, easy), (Count(TaskComplexity.Hard), Count(TaskComplexity.Medium), Count(TaskComplexity.Easy)));
        Assert.Equal(drawn.Count, drawn.Distinct().Count());
    }

    [Fact]
    public void TasksForTowersThatNoLevelOffersGiveWay()
    {
        TaskInfo sniper = new() { towerType = TowerUnitType.WatcherTower }, gun = new() { towerType = TowerUnitType.MachineGun }, spare = new();
        List<TaskInfo> pool = [sniper, gun, spare];
        Assert.Equal([spare, gun], TaskUtility.WithoutMissingTowers([sniper, gun], pool, [TowerUnitType.MachineGun]));
        Assert.Equal([spare], TaskUtility.WithoutMissingTowers([sniper, gun], pool, []));
    }

    [Fact]
    public void ATaskIsKnownByAllThatItAsksFor()
    {
        Assert.Equal("TaskInfoLevelPlay.Hard.Any.3", new TaskInfo { taskType = TaskType.LevelPlay, taskComplexity = TaskComplexity.Hard, count = 3 }.Key);
        Assert.Equal("TaskInfoGainCurrency.Easy.Concrete.Shop.2.5.Gold", new TaskInfo
        {
            taskType = TaskType.GainCurrency, taskApproximation = TaskApproximation.Concrete, goNowMenuPartType = MenuPartType.Shop, count = 2.5f,
            currencyType = CurrencyType.Gold,
        }.Key);
    }
}
