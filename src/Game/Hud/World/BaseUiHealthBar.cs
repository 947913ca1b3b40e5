namespace Game;

public abstract class BaseUiHealthBar : BaseWorldPositionLinkedUiElement
{
    protected IHealthable? connectedUnit;

    public virtual void Initialize(IHealthable unit) => connectedUnit = unit;
}
