namespace Game;

/// <summary>How the area of fire of a new tower appears: it grows, then bounces.</summary>
public sealed class ShowInfo
{
    public TweenAnimationInfo showAreaAnimationInfo = new();
    public TweenAnimationInfo bounceAnimationInfo = new();
    public float bounceAdditionalScale;
}
