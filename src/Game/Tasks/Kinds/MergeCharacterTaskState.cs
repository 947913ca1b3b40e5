namespace Game;

public sealed class MergeCharacterTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        FindPart<SquadMenuController>()?.MergeController.OnCardsMerged += MergeController_OnCardsMerged;
    }

    public override void Dispose() => FindPart<SquadMenuController>()?.MergeController.OnCardsMerged -= MergeController_OnCardsMerged;

    private void MergeController_OnCardsMerged(CardSavedInfo card)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || card.characterType == TaskInfo.characterType)
            AddOne();
    }
}
