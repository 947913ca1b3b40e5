namespace Content.MetaTutorial;

/// <summary>Starts the next level.</summary>
public sealed class PlayGameState : BaseState
{
    public override string StepName => "play_game";
    public override bool IsGoalReached => Game is { IsLevelStarting: true };
    public override HighlightArea? Target => HighlightArea.Of(Game?.PlayButton);

    private GameMenuController? Game => Menu.GetMenuPartController<GameMenuController>();
}
