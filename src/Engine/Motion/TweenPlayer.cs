namespace Engine;

/// <summary>
/// Holds a tween that belongs to its node's template, ready to be played:
/// <c>new TweenPlayer { Make = node => node.MoveLocalYTo(0.4f, 0.3f).SetEase(Ease.OutBack) }</c>
/// </summary>
public sealed class TweenPlayer : Component
{
    private Tween tween;

    /// <summary>Makes the tween for this node, at the first use.</summary>
    public required Func<Node, Tween> Make { get; init; }

    public bool PlaysAtStart { get; init; }

    public bool IsPlaying => tween.IsPlaying;

    public void PlayForwards() => Made().PlayForwards();

    /// <summary>Back to where it began; nothing if it has not moved yet.</summary>
    public void PlayBackwards() => tween.PlayBackwards();

    public void Restart() => Made().Restart();

    /// <summary>Made anew, so that it starts from the present values.</summary>
    public void Rebuild()
    {
        tween.Kill();
        Made().PlayForwards();
    }

    public void Pause() => tween.Pause();

    protected override void Start()
    {
        if (PlaysAtStart)
            PlayForwards();
    }

    private Tween Made()
    {
        if (!tween.IsActive)
            tween = Make(Node).Keep().LinkTo(Node);
        return tween;
    }
}
