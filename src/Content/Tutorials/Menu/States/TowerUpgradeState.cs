namespace Content.MetaTutorial;

/// <summary>Makes a tower better, and leads back to where it will be used.</summary>
public sealed class TowerUpgradeState : BaseState
{
    /// <summary>Real seconds in which the player sees his better tower before he is led on.</summary>
    private const float Joy = 1.5f;

    private bool isPressed;
    private double leavesAt;

    public override bool IsGoalReached => isPressed && Menu.CurrentMenuPartType == MenuPartType.Game;

    public override HighlightArea? Target => isPressed && Clock.RealSeconds < leavesAt ? null
        : HighlightArea.Of(isPressed ? Menu.GetMenuPartButtonTransform(MenuPartType.Game) : Towers?.TowersMenuWindow?.UpgradeButton);

    private TowersMenuController? Towers => Menu.GetMenuPartController<TowersMenuController>();

    public override void EnterState() => Towers?.OnUpgradeClicked += Towers_OnUpgradeClicked;

    public override void ExitState() => Towers?.OnUpgradeClicked -= Towers_OnUpgradeClicked;

    private void Towers_OnUpgradeClicked()
    {
        isPressed = true;
        leavesAt = Clock.RealSeconds + Joy;
    }
}
