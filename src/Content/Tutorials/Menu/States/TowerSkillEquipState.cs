namespace Content.MetaTutorial;

/// <summary>Shows where a tower gets its skills.</summary>
public sealed class TowerSkillEquipState : BaseState
{
    public override bool IsGoalReached => WindowManager.Instance.IsWindowActive(WindowType.ChooseAbility);
    public override HighlightArea? Target => HighlightArea.Of(Menu.GetMenuPartController<TowersMenuController>()?.TowersMenuWindow?.FirstAbilityButton);
}
