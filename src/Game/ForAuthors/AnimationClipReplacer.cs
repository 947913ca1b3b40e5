namespace Game;

/// <summary>Exchanges single clips of a figure, and brings them back.</summary>
public sealed class AnimationClipReplacer : Component
{
    public required Animator animator;

    /// <summary>From the figure's own clip to the one that takes its place.</summary>
    public Dictionary<Clip, Clip> replacedAnimations = [];

    private Moves? own;

    public void Replace()
    {
        own ??= animator.Moves!;
        animator.Moves = own.With(clip => replacedAnimations.GetValueOrDefault(clip, clip));
    }

    public void UnReplace()
    {
        animator.Moves = own ?? animator.Moves;
        own = null;
    }
}
