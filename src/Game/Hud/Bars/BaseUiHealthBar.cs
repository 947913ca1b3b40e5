namespace Game;

/// <summary>Shows how much health somebody has left.</summary>
public abstract class BaseUiHealthBar : BaseWorldPositionLinkedUiElement
{
    public ScaleAnimation? scaleAnimation;

    protected IHealthable? connectedUnit;

    public ScaleAnimation? ScaleAnimation => scaleAnimation;

    public virtual void Initialize(IHealthable unit) => connectedUnit = unit;
}
