namespace Game;

/// <summary>A web trap as a preview: spread out.</summary>
public sealed class WebTrapVisualObject : VisualObject
{
    private static readonly Parameter activateWeb = "ActivateWeb";

    public Animator animator = null!;

    protected override void Enable() => animator.SetTrigger(activateWeb);
}
