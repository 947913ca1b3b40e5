namespace Game;

/// <summary>Which tasks come next, and until when.</summary>
public static partial class TaskUtility
{
    private const int DAYS_IN_WEEK = 7;

    /// <summary>The hard ones first. Easy ones always come in their order, so that some return each time.</summary>
    public static List<TaskInfo> SortTasks(TaskGroupInfo group)
    {
        var (hard, medium) = (group.hardTasksPercent, group.mediumTasksPercent);
        return
        [
            .. Mixed(TaskComplexity.Hard).Take(Share(hard)), .. Mixed(TaskComplexity.Medium).Take(Share(medium)),
            .. Of(TaskComplexity.Easy).Take(Share(MathF.Abs(1 - (hard + medium)))),
        ];

        List<TaskInfo> Of(TaskComplexity complexity) => group.taskInfos.FindAll(task => task.taskComplexity == complexity);

        List<TaskInfo> Mixed(TaskComplexity complexity)
        {
            var tasks = Of(complexity);
            tasks.Shuffle();
            return tasks;
        }

        int Share(float share) => (int)MathF.Round(share * group.groupSize);
    }

    /// <summary>A task for a tower that no level offers gives way to another one, or falls away.</summary>
    public static List<TaskInfo> WithoutMissingTowers(List<TaskInfo> drawn, List<TaskInfo> pool, ICollection<TowerUnitType> towers)
    {
        var spares = new Queue<TaskInfo>(pool.Where(task => task.towerType == TowerUnitType.None && !drawn.Contains(task)));
        var possible = new List<TaskInfo>(drawn.Count);
        foreach (var task in drawn)
        {
            if (task.towerType == TowerUnitType.None || towers.Contains(task.towerType))
                possible.Add(task);
            else if (spares.TryDequeue(out var spare))
                possible.Add(spare);
        }
        return possible;
    }

    /// <summary>The first after now.</summary>
    public static DateTime NextRefresh(TaskGroupInfo group, DateTime now)
    {
        var date = now.Date.AddHours(group.tasksReloadHour).AddMinutes(group.tasksReloadMinute);
        if (group.groupType == TaskGroupType.Weekly)
            date = date.AddDays(DayNumberByDayOfWeek(group.taskReloadDay) - DayNumberByDayOfWeek(date.DayOfWeek));
        return date > now ? date : date + Period(group);
    }

    /// <summary>From one refresh to the next.</summary>
    public static TimeSpan Period(TaskGroupInfo group) => TimeSpan.FromDays(group.groupType == TaskGroupType.Weekly ? DAYS_IN_WEEK : 1);

    /// <summary>A week begins on Monday, and ends with day 7.</summary>
    private static int DayNumberByDayOfWeek(DayOfWeek day) => day == DayOfWeek.Sunday ? DAYS_IN_WEEK : (int)day;
}
