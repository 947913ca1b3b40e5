namespace Game.MetaTutorial;

/// <summary>Makes a tower better, and leads back to where it will be used.</summary>
public sealed class TowerUpgradeState : BaseState
{
    private bool isPressed;

    public override bool IsGoalReached => isPressed && Menu.CurrentMenuPartType == MenuPartType.Game;

    public override HighlightArea? Target => HighlightArea.Of(isPressed ? Menu.GetMenuPartButtonTransform(MenuPartType.Game) : Towers?.TowersMenuWindow?.UpgradeButton);

    private TowersMenuController? Towers => Menu.GetMenuPartController<TowersMenuController>();

    public override void EnterState() => Towers?.OnUpgradeClicked += Towers_OnUpgradeClicked;

    public override void ExitState() => Towers?.OnUpgradeClicked -= Towers_OnUpgradeClicked;

    private void Towers_OnUpgradeClicked() => isPressed = true;
}
