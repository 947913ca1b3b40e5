namespace Game;

/// <summary>Every card that has become better counts.</summary>
public sealed class UpgradeCharacterTaskState : MenuTaskState
{
    private CardsPanel? panel;

    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        mainMenuManager!.OnMenuPartChanged += MainMenuManager_OnMenuPartChanged;
        WatchPanel();
    }

    public override void Dispose()
    {
        mainMenuManager?.OnMenuPartChanged -= MainMenuManager_OnMenuPartChanged;
        panel?.OnUnitCardUpgraded -= CardsPanel_OnUnitCardUpgraded;
        panel = null;
    }

    private void MainMenuManager_OnMenuPartChanged(MenuPartType part) => WatchPanel();

    /// <summary>The squad's window is made anew at each visit.</summary>
    private void WatchPanel()
    {
        panel?.OnUnitCardUpgraded -= CardsPanel_OnUnitCardUpgraded;
        panel = FindPart<SquadMenuController>()?.SquadMenuWindow?.CardsPanel;
        panel?.OnUnitCardUpgraded += CardsPanel_OnUnitCardUpgraded;
    }

    private void CardsPanel_OnUnitCardUpgraded(UnitCard card)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || card.CharacterType == TaskInfo.characterType)
            AddOne();
    }
}
