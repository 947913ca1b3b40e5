/*
 * Describes one group of tasks: its mix of complexities, its reload time, its tasks and their
 * rewards.
 */
namespace Game;

public sealed class TaskGroupInfo
{
    public TaskGroupType groupType;
    /// <summary>
    /// A fraction despite the name: 0.25 is a quarter.
    /// </summary>
    public float hardTasksPercent = 0.25f;
    public float mediumTasksPercent = 0.35f;
    public TimeConvert timerFormat = TimeConvert.Clock;
    public TimeConvert totalValue = TimeConvert.Hours;

    /// <summary>For weekly tasks.</summary>
    public DayOfWeek taskReloadDay;
    public int tasksReloadHour;
    public int tasksReloadMinute;
    public int groupSize = 10;
    public int rewardGroupSize = 5;
    public int totalExpAmount = 100;
    public List<TaskRewardInfo> taskRewardInfos = [];
    public List<TaskInfo> taskInfos = [];
    /// <summary>
    /// This list and the two below may be null, while the other lists start empty.
    /// </summary>
    public List<RewardsByPackageNumber>? availableRewardPacks;
    public List<PlayerUnitType>? availableCardsTypes;
    public List<PlayerUnitType>? availableUpgradeCardsTypes;
}
