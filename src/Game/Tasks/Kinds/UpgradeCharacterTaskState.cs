namespace Game;

/// <summary>Each upgrade of a soldier counts once.</summary>
public sealed class UpgradeCharacterTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        UnitCardsStorage.OnUnitCardUpgraded += UnitCardsStorage_OnUnitCardUpgraded;
    }

    public override void Dispose() => UnitCardsStorage.OnUnitCardUpgraded -= UnitCardsStorage_OnUnitCardUpgraded;

    private void UnitCardsStorage_OnUnitCardUpgraded(PlayerUnitType type)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || type == TaskInfo.characterType)
            AddOne();
    }
}
