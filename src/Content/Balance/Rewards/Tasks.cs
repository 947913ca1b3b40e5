using static Content.Prizes;
using static Game.MenuPartType;
using static Game.TaskType;

namespace Content;

/// <summary>What the player is asked to do each day and each week, and what he gets for it. A week asks for more, and pays four times as much.</summary>
internal static class Tasks
{
    private const int WeeklyWork = 5, WeeklyPay = 4;

    /// <summary>Drawn from the top of the list, so that the first four come every day. A start of the game counts for that day alone.</summary>
    private static readonly Task[] easy =
        [new(GameEntry, 1), new(LevelPlay, 2), new(EnemyKill, 60), new(OpenPackage, 2, Shop), new(BuildLevelTower, 5)];

    private static readonly Task[] medium =
    [
        new(ChestOpen, 4), new(GainCurrency, 500), new(UpgradeLevelTower, 6), new(UpgradeCharacter, 2, Squad),
        new(DamageEnemy, 8000), new(IdleReward, 1),
    ];

    private static readonly Task[] hard =
    [
        new(VehicleKill, 8), new(KillEnemiesByCharacter, 40), new(UpgradeTower, 2, Towers), new(SpendCurrency, 1000, Shop), new(WatchReward, 2, Shop),
    ];

    /// <summary>Battles are played for the day and won for the week, as one asks for no less than the other.</summary>
    private static readonly Task[] easyForAWeek = [new(LevelVictory, 2), .. easy[2..]];

    /// <summary>Too much for a day.</summary>
    private static readonly Task[]
        mediumForAWeek = [new(LevelReward, 8), new(IdleQuickReward, 3)],
        hardForAWeek = [new(MergeCharacter, 1, Squad), new(RewardVehicle, 3), new(ModeLaunch, 3), new(DamageByTower, 40000)];

    /// <summary>One list for each slot of the bar that claimed tasks fill.</summary>
    private static readonly Prize[][] slots =
        [[Money(100)], [Cards(5)], [Gold(5), Money(100)], [TowerCards(10)], [Tickets(1), Money(300), Soldier().Sometimes(0.25f)]];

    public static TasksRemoteInfo Table => new()
    {
        isTasksEnabled = true,
        tasksAvailableLevel = 6,
        taskGroupInfos =
        [
            Group(TaskGroupType.Daily, [.. Infos(easy, TaskComplexity.Easy), .. Infos(medium, TaskComplexity.Medium), .. Infos(hard, TaskComplexity.Hard)]),
            Group(TaskGroupType.Weekly,
            [
                .. Infos(easyForAWeek, TaskComplexity.Easy, WeeklyWork), .. Infos(medium, TaskComplexity.Medium, WeeklyWork),
                .. Infos(hard, TaskComplexity.Hard, WeeklyWork),
                .. Infos(mediumForAWeek, TaskComplexity.Medium), .. Infos(hardForAWeek, TaskComplexity.Hard),
            ], WeeklyPay),
        ],
    };

    private static TaskGroupInfo Group(TaskGroupType type, List<TaskInfo> tasks, int pay = 1)
    {
        var soldiers = PackageObjectInfo.GetAvaliableUnitsList(null);
        return new TaskGroupInfo
        {
            groupType = type, taskReloadDay = DayOfWeek.Monday, taskInfos = tasks,
            taskRewardInfos = [Points(TaskComplexity.Easy, 10), Points(TaskComplexity.Medium, 15), Points(TaskComplexity.Hard, 25)],
            availableRewardPacks = [.. slots.Select((prizes, i) => new RewardsByPackageNumber
            {
                packageNumber = i + 1, rewardInfoLists = [[.. prizes.Select(prize => (PackageRewardInfo)prize.Times(pay))]],
            })],
            availableCardsTypes = soldiers, availableUpgradeCardsTypes = soldiers,
        };
    }

    private static TaskRewardInfo Points(TaskComplexity complexity, int points) => new() { taskComplexity = complexity, expRewardCount = points };

    private static IEnumerable<TaskInfo> Infos(Task[] tasks, TaskComplexity complexity, int times = 1) => tasks.Select(task => new TaskInfo
    {
        taskType = task.What, taskComplexity = complexity, count = task.Count * times, goNowMenuPartType = task.Where,
        taskApproximation = task.What is GainCurrency or SpendCurrency or ModeLaunch ? TaskApproximation.Concrete : TaskApproximation.Any,
        currencyType = task.What is GainCurrency or SpendCurrency ? CurrencyType.Money : CurrencyType.None,
        modeType = task.What == ModeLaunch ? ModeType.FarmMode : ModeType.None,
    });

    /// <param name="Where">the part of the menu in which it is done, or begun</param>
    private readonly record struct Task(TaskType What, int Count, MenuPartType Where = MenuPartType.Game);
}
