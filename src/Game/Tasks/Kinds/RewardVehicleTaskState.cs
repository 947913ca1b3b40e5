namespace Game;

/// <summary>Vehicles that the squad took for an advertisement.</summary>
public sealed class RewardVehicleTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo) =>
        SpawnVehicleController.OnVehicleActivatorCreated += SpawnVehicleController_OnVehicleActivatorCreated;

    public override void Dispose() => SpawnVehicleController.OnVehicleActivatorCreated -= SpawnVehicleController_OnVehicleActivatorCreated;

    private void SpawnVehicleController_OnVehicleActivatorCreated(VehicleActivator activator) => activator.OnRewardedVehicleUsed += AddOne;
}
