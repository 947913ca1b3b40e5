namespace Game;

/// <summary>Rides of the squad, in whatever it finds.</summary>
public sealed class RewardVehicleTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo)
    {
        PlayerController.OnCharactersLanded += Watch;
        if (PlayerController.IsInstanceExist)
            Watch();
    }

    public override void Dispose()
    {
        PlayerController.OnCharactersLanded -= Watch;
        if (PlayerController.IsInstanceExist)
            PlayerController.Instance.OnVehicleEntry -= PlayerController_OnVehicleEntry;
    }

    private void Watch()
    {
        PlayerController.Instance.OnVehicleEntry -= PlayerController_OnVehicleEntry;
        PlayerController.Instance.OnVehicleEntry += PlayerController_OnVehicleEntry;
    }

    private void PlayerController_OnVehicleEntry(bool isEnter) => AddOne();
}
