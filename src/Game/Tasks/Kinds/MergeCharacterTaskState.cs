namespace Game;

public sealed class MergeCharacterTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        UnitCardsStorage.OnCardsMerged += UnitCardsStorage_OnCardsMerged;
    }

    public override void Dispose() => UnitCardsStorage.OnCardsMerged -= UnitCardsStorage_OnCardsMerged;

    private void UnitCardsStorage_OnCardsMerged(CardSavedInfo card)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || card.characterType == TaskInfo.characterType)
            AddOne();
    }
}
