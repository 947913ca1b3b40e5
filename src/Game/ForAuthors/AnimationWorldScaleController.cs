namespace Game;

/// <summary>Lets the scale animations on its node end at a size in the world, however its parents are scaled.</summary>
public sealed class AnimationWorldScaleController : Component
{
    public float neededLossyScale = 1;

    protected override void Wake()
    {
        var scale = neededLossyScale / (Node.Parent?.WorldScale.X ?? 1);
        Get<ScaleAnimation>()?.EndScale = scale;
        Get<LoopScaleButtonAnimation>()?.BeginScale = scale;
    }
}
