namespace Game;

/// <summary>A trap that suffers from those who are in it. A bar shows how much it can still bear.</summary>
public abstract class WearingObstacle : BaseObstacle, IHealthable, IFrameStep
{
    public ITemplate<UiHealthBar>? unitHealthBar;
    public Node healthBarTransform = null!;

    /// <summary>Its area; off while it does not work.</summary>
    public TriggerCollisionChecker enterZone = null!;
    public float health;

    protected readonly Occupants<BaseUnit> enteredUnits = new();

    private UiHealthBar? bar;
    private float currentHealthPoint;
    private bool isWorking;

    public float CurrentHealthFactor => currentHealthPoint / health;
    public float MaxHealthPoints => health;
    public bool IsAlive => currentHealthPoint > 0;
    public override float Left => CurrentHealthFactor;

    public override void StartWork()
    {
        enteredUnits.Clear();
        Node.IsOn = enterZone.Node.IsOn = isWorking = true;
        currentHealthPoint = health;
    }

    public override void Wear(float left) => currentHealthPoint = left * health;

    public override void StopWork()
    {
        enteredUnits.Clear();
        enterZone.Node.IsOn = isWorking = false;
    }

    void IFrameStep.FrameStep()
    {
        if (!isWorking)
            return;
        enteredUnits.ForgetAbsent();
        currentHealthPoint -= Work();
        if (IsAlive)
            return;
        isWorking = false;
        UseUp();
    }

    /// <summary>One frame. Returns the health that it costs.</summary>
    protected abstract float Work();

    protected virtual void UnitEntered(BaseUnit unit) { }

    /// <summary>It may be dead or gone.</summary>
    protected virtual void UnitLeft(BaseUnit unit) { }

    protected override void Wake() => enteredUnits.OnLeft += UnitLeft;

    protected override void Enable()
    {
        enterZone.OnEnter += EnterZone_OnEnter;
        enterZone.OnExit += enteredUnits.Leave;
        if (unitHealthBar is null || !WorldPositionLinkedUiElements.IsInstanceExist)
            return;
        WorldPositionLinkedUiElements.Instance.TryAddUiElement(healthBarTransform, unitHealthBar, out var added);
        added.Initialize(this);
        bar = added;
    }

    protected override void Disable()
    {
        enterZone.OnEnter -= EnterZone_OnEnter;
        enterZone.OnExit -= enteredUnits.Leave;
        if (bar is not null && WorldPositionLinkedUiElements.IsInstanceExist)
            WorldPositionLinkedUiElements.Instance.TryRemoveElement(healthBarTransform, bar);
        bar = null;
    }

    private void EnterZone_OnEnter(Collider other)
    {
        if (other.Get<BaseUnit>() is { IsAlive: true } unit && enteredUnits.Enter(other, unit))
            UnitEntered(unit);
    }
}
