namespace Content;

/// <summary>Squeezes a button under the finger. A pulsing one stops pulsing meanwhile.</summary>
public class PressedButtonAnimation : Component, IPressed
{
    public float pressedDownScale = 0.92f;

    /// <summary>What is squeezed, if it is not the button's own node.</summary>
    public Node? overridenTransformForScale;

    public TweenAnimationInfo pressedAnimationInfo = new() { duration = 0.06f, ease = Ease.OutQuad, isNeedIgnoreTimeScale = true };
    public TweenAnimationInfo unpressedAnimationInfo = new() { duration = 0.12f, ease = Ease.OutBack, isNeedIgnoreTimeScale = true };

    private bool isAnimationLocked, isSqueezed;

    public Node TransformForScale => overridenTransformForScale ?? Node;

    /// <summary>Locked, it ignores presses. Whoever locks a button in its click finds it still squeezed: it is let go at once.</summary>
    public bool IsAnimationLocked
    {
        get => isAnimationLocked;
        set
        {
            isAnimationLocked = value;
            if (!value || !isSqueezed)
                return;
            Tweens.Kill(this);
            TransformForScale.LocalScale = Vector3.One;
            isSqueezed = false;
        }
    }

    private LoopScaleButtonAnimation? Pulse => Get<LoopScaleButtonAnimation>();

    public virtual void PressBegan(Touch touch)
    {
        if (IsAnimationLocked)
            return;
        isSqueezed = true;
        Pulse?.StopAnimation();
        Squeeze(pressedDownScale, pressedAnimationInfo);
    }

    public virtual void PressEnded(Touch touch)
    {
        if (!IsAnimationLocked)
            Squeeze(1, unpressedAnimationInfo).OnDone(this, static button => button.LetGo());
    }

    protected override void Destroyed() => Tweens.Kill(this);

    private Tween Squeeze(float scale, TweenAnimationInfo info)
    {
        Tweens.Kill(this);
        return info.Setup(TransformForScale.ScaleTo(scale, info.Duration), (object)this);
    }

    private void LetGo()
    {
        isSqueezed = false;
        Pulse?.StartAnimation();
    }
}
