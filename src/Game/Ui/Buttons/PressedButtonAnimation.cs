namespace Game;

/// <summary>Squeezes a button under the finger.</summary>
public class PressedButtonAnimation : Component
{
    public float pressedDownScale = 0.92f;

    /// <summary>What is squeezed, if it is not the button's own node.</summary>
    public Node? overridenTransformForScale;

    public TweenAnimationInfo pressedAnimationInfo = new() { duration = 0.06f, ease = Ease.OutQuad, isNeedIgnoreTimeScale = true };
    public TweenAnimationInfo unpressedAnimationInfo = new() { duration = 0.12f, ease = Ease.OutBack, isNeedIgnoreTimeScale = true };

    public virtual bool IsAnimationLocked { get; set; }

    public Node TransformForScale => overridenTransformForScale ?? Node;
}
