namespace Game;

/// <summary>Gives a figure another set of moves for a while.</summary>
public sealed class AnimatorOverrider : Component
{
    public required Animator animator;
    public required Moves animatorOverrideController;

    public void ReplaceAnimations(bool isOverrided) => animator.Moves = isOverrided ? animatorOverrideController : null;
}
