namespace Game;

/// <summary>A target with its two arrows, and which of them its user wants.</summary>
internal sealed class TargetMarker(Node target, MarkerArrow? direction, MarkerArrow? still)
{
    public Node Target => target;

    /// <summary>Beside the squad, while the target is out of view.</summary>
    public MarkerArrow? Direction => direction;

    /// <summary>Over the target, where it was at first.</summary>
    public MarkerArrow? Static => still;

    public bool WantsDirection { get; set; }
    public bool WantsStatic { get; set; }
    public bool IsWanted => WantsDirection || WantsStatic;

    public void Return()
    {
        direction?.Return();
        still?.Return();
    }
}
