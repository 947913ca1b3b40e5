namespace Game;

/// <summary>Chests opened in battle. One that came after a wave counts twice.</summary>
public sealed class OpenChestTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo)
    {
        WaveChestSpawnController.OnSteelRewardedChestShown += AddOne;
        WaveChestSpawnController.OnSimpleChestOpened += AddOne;
        LevelChestsInitializer.OnChestLevelGoldResourcesDropped += AddOne;
        SaveBaseLevel.OnStartChestOpen += AddOne;
    }

    public override void Dispose()
    {
        WaveChestSpawnController.OnSteelRewardedChestShown -= AddOne;
        WaveChestSpawnController.OnSimpleChestOpened -= AddOne;
        LevelChestsInitializer.OnChestLevelGoldResourcesDropped -= AddOne;
        SaveBaseLevel.OnStartChestOpen -= AddOne;
    }
}
