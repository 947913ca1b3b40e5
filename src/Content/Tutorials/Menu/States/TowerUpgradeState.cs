namespace Content.MetaTutorial;

/// <summary>Makes a tower better. From then on the player is free to spend what he has left.</summary>
public sealed class TowerUpgradeState : BaseState
{
    private bool isPressed;

    public override bool IsGoalReached => isPressed;
    public override HighlightArea? Target => HighlightArea.Of(Towers?.TowersMenuWindow?.UpgradeButton);

    private TowersMenuController? Towers => Menu.GetMenuPartController<TowersMenuController>();

    public override void EnterState() => Towers?.OnUpgradeClicked += Towers_OnUpgradeClicked;

    public override void ExitState() => Towers?.OnUpgradeClicked -= Towers_OnUpgradeClicked;

    private void Towers_OnUpgradeClicked() => isPressed = true;
}
