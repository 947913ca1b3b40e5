namespace Game;

/// <summary>A web trap as a preview: spread out.</summary>
public sealed class WebTrapVisualObject : VisualObject
{
    private static readonly Parameter activateWeb = "ActivateWeb";

    public required Animator animator;

    protected override void Enable() => animator.SetTrigger(activateWeb);
}
