namespace Game;

/// <summary>Moves a number between two ends, for whoever wants to show it: the fill of a ring, a count.</summary>
public sealed class ChangeValueAnimation : BaseAnimation
{
    public float beginValue, endValue = 1;
    public Action<float>? onValueChange;

    private float currentValue;

    public float CurrentValue
    {
        get => currentValue;
        set
        {
            currentValue = value;
            onValueChange?.Invoke(value);
        }
    }

    public override void SetInBegin() => CurrentValue = beginValue;
    protected override void SetShowImmediately() => CurrentValue = endValue;
    protected override void SetHideImmediately() => CurrentValue = beginValue;
    protected override Tween CreateShowTween() => ChangeTo(endValue, ShowDuration);
    protected override Tween CreateHideTween() => ChangeTo(beginValue, HideDuration);

    private Tween ChangeTo(float value, float seconds) =>
        Tweens.Value(this, currentValue, value, seconds, static (animation, value) => animation.CurrentValue = value);
}
