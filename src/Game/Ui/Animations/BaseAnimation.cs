namespace Game;

/// <summary>
/// Gives an element a shown and a hidden state, and moves it between them with one tween at a time.
/// A show or hide that the next one cuts off never calls back.
/// </summary>
public abstract class BaseAnimation : Component
{
    /// <summary>The loops on the same node run while it is shown.</summary>
    public bool shouldControlLoopAnimations = true;

    /// <summary>They stop when a hide begins, not when it ends.</summary>
    public bool shouldStopLoopAnimationsOnStartHide;

    /// <summary>Off, a request is ignored together with its callback.</summary>
    public bool useShow = true, useHide = true;

    /// <summary>Hides with the settings of the show.</summary>
    public bool useAsShow;

    /// <summary>Wakes in the begin state, and begins each show in it.</summary>
    public bool setInBegin;

    public TweenAnimationInfo showUiAnimationInfo = new(), hideUiAnimationInfo = new();

    private readonly List<BaseLoopAnimation> loopAnimations = [];
    private Tween activeTween;

    /// <summary>True from the beginning of a show, false from the beginning of a hide.</summary>
    public bool IsShow { get; set; }

    public virtual bool CanShow => useShow;
    public virtual bool CanHide => useHide;

    public TweenAnimationInfo ShowUiAnimationInfo => showUiAnimationInfo;
    public TweenAnimationInfo HideUiAnimationInfo => useAsShow ? showUiAnimationInfo : hideUiAnimationInfo;

    public float ShowDuration => useShow ? showUiAnimationInfo.Duration : 0;
    public float ShowDelay => useShow ? showUiAnimationInfo.Delay : 0;
    public float ShowTime => ShowDuration + ShowDelay;
    public float HideDuration => useHide ? HideUiAnimationInfo.Duration : 0;
    public float HideDelay => useHide ? HideUiAnimationInfo.Delay : 0;
    public float HideTime => HideDuration + HideDelay;

    public virtual void Show(bool isImmediately = false, Action? callback = null)
    {
        if (!useShow)
            return;
        if (setInBegin)
            SetInBegin();
        IsShow = true;
        if (isImmediately)
        {
            activeTween.Kill();
            SetShowImmediately();
            FinishShow(callback);
            return;
        }
        Begin(CreateShowTween().AlsoOnDone((this, callback), static show => show.Item1.FinishShow(show.callback)), showUiAnimationInfo);
    }

    public virtual void Hide(bool isImmediately = false, Action? callback = null)
    {
        if (!useHide)
            return;
        IsShow = false;
        if (shouldStopLoopAnimationsOnStartHide)
            TryStopLoopAnimations();
        if (isImmediately)
        {
            activeTween.Kill();
            SetHideImmediately();
            FinishHide(callback);
            return;
        }
        Begin(CreateHideTween().AlsoOnDone((this, callback), static hide => hide.Item1.FinishHide(hide.callback)), HideUiAnimationInfo);
    }

    /// <summary>Where it stands, or at the end, which then also calls back.</summary>
    public virtual void Stop(bool isNeedComplete = false)
    {
        if (isNeedComplete)
            activeTween.Complete(TweenCalls.All);
        activeTween.Kill();
    }

    /// <summary>Jumps to the end and calls back.</summary>
    /// <param name="isWithCallback">Whether the tweens inside a sequence call, too.</param>
    public virtual void Complete(bool isWithCallback = false) => activeTween.Complete(isWithCallback ? TweenCalls.All : TweenCalls.Own);

    /// <summary>Shows, then hides.</summary>
    public virtual void Play() => Show(callback: () => Hide());

    /// <summary>For this and all later shows.</summary>
    public void AddDelay(float addedDelay) => showUiAnimationInfo.Delay += addedDelay;

    public void ChangeShowAnimationDuration(float newDuration) => showUiAnimationInfo.Duration = newDuration;

    public void ChangeHideAnimationDuration(float newDuration) => HideUiAnimationInfo.Duration = newDuration;

    public abstract void SetInBegin();
    protected abstract void SetShowImmediately();
    protected abstract void SetHideImmediately();

    /// <summary>From how it is now to the shown state.</summary>
    protected abstract Tween CreateShowTween();

    /// <summary>From how it is now to the hidden state.</summary>
    protected abstract Tween CreateHideTween();

    /// <summary>Kinds that extend it call it last.</summary>
    protected override void Wake()
    {
        Node.GetAll(loopAnimations);
        TryStopLoopAnimations();
        if (setInBegin)
            SetInBegin();
    }

    protected override void Destroyed() => Stop();

    private void Begin(Tween tween, TweenAnimationInfo animationInfo)
    {
        activeTween.Kill();
        activeTween = animationInfo.Setup(tween, Node);
    }

    private void FinishShow(Action? callback)
    {
        TryStartLoopAnimations();
        callback?.Invoke();
    }

    private void FinishHide(Action? callback)
    {
        callback?.Invoke();
        if (!shouldStopLoopAnimationsOnStartHide)
            TryStopLoopAnimations();
    }

    private void TryStartLoopAnimations()
    {
        if (!shouldControlLoopAnimations)
            return;
        foreach (var loop in loopAnimations)
        {
            if (loop is { CanStartByOtherAnimation: true, IsEnabled: true, IsAnimationStopped: true })
                loop.StartAnimation();
        }
    }

    private void TryStopLoopAnimations()
    {
        if (!shouldControlLoopAnimations)
            return;
        foreach (var loop in loopAnimations)
            loop.StopAnimation();
    }
}
