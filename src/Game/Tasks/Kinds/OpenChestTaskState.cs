namespace Game;

/// <summary>Chests opened in battle. One that came after a wave counts twice.</summary>
public sealed class OpenChestTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo)
    {
        BaseChest.OnOpened += AddOne;
        WaveChestSpawnController.OnSimpleChestOpened += AddOne;
    }

    public override void Dispose()
    {
        BaseChest.OnOpened -= AddOne;
        WaveChestSpawnController.OnSimpleChestOpened -= AddOne;
    }
}
