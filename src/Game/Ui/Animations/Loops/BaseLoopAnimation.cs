namespace Game;

/// <summary>Repeats one cycle for ever. The delay of its settings is the pause before each cycle, their curve its shape.</summary>
public abstract class BaseLoopAnimation : Component
{
    public bool beginOnStart = true;

    /// <summary>Makes the tween once and restarts it for each cycle.</summary>
    public bool shouldUseCachedTween;

    public TweenAnimationInfo animationInfo = new();

    /// <summary>Seconds of real time before it starts by itself.</summary>
    public float startDelay;

    /// <summary>A show animation on the same node may start it.</summary>
    public bool canStartByOtherAnimation = true;

    private Tween currentTween;

    public bool IsAnimationStopped { get; private set; } = true;
    public bool CanStartByOtherAnimation => canStartByOtherAnimation;
    public float Duration => animationInfo.Duration;
    public float Delay => animationInfo.Delay;

    /// <summary>Kinds prepare their first values here, and call it last.</summary>
    public virtual void StartAnimation()
    {
        if (!IsAnimationStopped)
            return;
        IsAnimationStopped = false;
        if (shouldUseCachedTween && currentTween.IsActive)
        {
            PrepareCachedTween(currentTween);
            return;
        }
        currentTween = animationInfo.Setup(CreateOneCycleTween(), Node).OnDone(this, static loop => loop.EndCycle());
        if (shouldUseCachedTween)
            currentTween.Keep();
    }

    /// <summary>Stays as the cycle left it.</summary>
    public virtual void StopAnimation()
    {
        if (IsAnimationStopped)
            return;
        IsAnimationStopped = true;
        currentTween.Kill();
    }

    protected abstract Tween CreateOneCycleTween();

    protected virtual void PrepareCachedTween(Tween tween) => tween.Restart();

    /// <summary>Kinds that extend it call it last.</summary>
    protected override void Start()
    {
        if (!beginOnStart)
            return;
        if (startDelay <= 0)
            StartAnimation();
        else
            Tweens.Delay(startDelay, this, static loop => loop.StartAnimation()).SetClock(TweenClock.Real).LinkTo(Node);
    }

    protected override void Destroyed() => currentTween.Kill();

    private void EndCycle()
    {
        IsAnimationStopped = true;
        StartAnimation();
    }
}
