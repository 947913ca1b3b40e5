using System.Diagnostics.CodeAnalysis;

namespace Game;

public static partial class TaskUtility
{
    private static readonly Dictionary<TaskType, Func<ITask>> kinds = new()
    {
        [TaskType.GameEntry] = static () => new GameEntryTaskState(),
        [TaskType.LevelPlay] = static () => new LevelPlayTaskState(),
        [TaskType.LevelVictory] = static () => new LevelVictoryTaskState(),
        [TaskType.ChestOpen] = static () => new OpenChestTaskState(),
        [TaskType.GainCurrency] = static () => new GainCurrencyTaskState(),
        [TaskType.EnemyKill] = static () => new KillEnemyTaskState(),
        [TaskType.DamageEnemy] = static () => new DamageEnemyTaskState(),
        [TaskType.VehicleKill] = static () => new KillVehicleTaskState(),
        [TaskType.BuildLevelTower] = static () => new BuildUpgradedTowerTaskState(),
        [TaskType.OpenPackage] = static () => new OpenShopPackageTaskState(),
        [TaskType.MergeCharacter] = static () => new MergeCharacterTaskState(),
        [TaskType.UpgradeCharacter] = static () => new UpgradeCharacterTaskState(),
        [TaskType.UpgradeTower] = static () => new UpgradeTowerTaskState(),
        [TaskType.UpgradeLevelTower] = static () => new UpgradeLevelTowerTaskState(),
        [TaskType.KillEnemiesByCharacter] = static () => new KillEnemyByCharacterTaskState(),
        [TaskType.DamageByTower] = static () => new DamageEnemyByTowerTaskState(),
        [TaskType.SpendCurrency] = static () => new SpendCurrencyTaskState(),
        [TaskType.WatchReward] = static () => new WatchRewardTaskState(),
        [TaskType.IdleQuickReward] = static () => new IdleQuickRewardTaskState(),
        [TaskType.IdleReward] = static () => new IdleRewardTaskState(),
        [TaskType.LevelReward] = static () => new LevelRewardTaskState(),
        [TaskType.RewardVehicle] = static () => new RewardVehicleTaskState(),
        [TaskType.ModeLaunch] = static () => new ModeLaunchTaskState(),
    };

    public static bool IsTasksAvailable =>
        AbTestController.TasksRemoteInfo is { isTasksEnabled: true } info && ProgressManager.CurrentLevelNumber >= info.tasksAvailableLevel;

    /// <summary>False for a kind that this version of the game does not know.</summary>
    public static bool TryCreateTask(TaskType taskType, [NotNullWhen(true)] out ITask? task)
    {
        task = kinds.GetValueOrDefault(taskType)?.Invoke();
        return task is not null;
    }
}
