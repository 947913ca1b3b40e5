namespace Content.MetaTutorial;

/// <summary>Opens another part of the menu.</summary>
public sealed class GoToMenuPartState(MenuPartType menuPartType) : BaseState
{
    public override bool IsGoalReached => Menu.CurrentMenuPartType == menuPartType;

    public override HighlightArea? Target => Menu.GetMenuPartButtonTransform(menuPartType) is { IsClosed: false } button ? HighlightArea.Of(button) : null;
}
