namespace Game;

public class StateInfo
{
    /// <summary>Of its text.</summary>
    public string tutorialKey = "";

    /// <summary>Seconds after the step before it.</summary>
    public float delayForStartState;

    /// <summary>Over the goal while that is in view, and beside the squad otherwise. Without them it has no arrows.</summary>
    public ITemplate<Node>? arrowPrefab, underSoldierArrowPrefab;
}
