namespace Game;

/// <summary>A trap that suffers from those who are in it. A bar shows how much it can still bear.</summary>
public abstract class WearingObstacle : BaseObstacle, IHealthable, IFrameStep
{
    public ITemplate<UiHealthBar>? unitHealthBar;
    public Node healthBarTransform = null!;

    /// <summary>Its area; off while it does not work.</summary>
    public TriggerCollisionChecker enterZone = null!;
    public float health;

    /// <summary>Each once.</summary>
    protected readonly List<BaseUnit> enteredUnits = [];

    private UiHealthBar? bar;
    private float currentHealthPoint;
    private bool isWorking;

    public float CurrentHealthFactor => currentHealthPoint / health;
    public float MaxHealthPoints => health;
    public bool IsAlive => currentHealthPoint > 0;
    public override float Left => CurrentHealthFactor;

    public override void StartWork()
    {
        Empty();
        Node.IsOn = enterZone.Node.IsOn = isWorking = true;
        currentHealthPoint = health;
    }

    public override void Wear(float left) => currentHealthPoint = left * health;

    public override void StopWork()
    {
        Empty();
        enterZone.Node.IsOn = isWorking = false;
    }

    void IFrameStep.FrameStep()
    {
        if (!isWorking)
            return;
        for (var i = enteredUnits.Count - 1; i >= 0; i--)
        {
            if (enteredUnits[i] is not { IsAlive: true, Node.IsActive: true } || !enteredUnits[i].Exists())
                Remove(i);
        }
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

    protected override void Enable()
    {
        enterZone.OnEnter += EnterZone_OnEnter;
        enterZone.OnExit += EnterZone_OnExit;
        if (unitHealthBar is null || !WorldPositionLinkedUiElements.IsInstanceExist)
            return;
        WorldPositionLinkedUiElements.Instance.TryAddUiElement(healthBarTransform, unitHealthBar, out var added);
        added.Initialize(this);
        bar = added;
    }

    protected override void Disable()
    {
        enterZone.OnEnter -= EnterZone_OnEnter;
        enterZone.OnExit -= EnterZone_OnExit;
        if (bar is not null && WorldPositionLinkedUiElements.IsInstanceExist)
            WorldPositionLinkedUiElements.Instance.TryRemoveElement(healthBarTransform, bar);
        bar = null;
    }

    private void EnterZone_OnEnter(Collider other)
    {
        if (other.Get<BaseUnit>() is not { IsAlive: true } unit || enteredUnits.Contains(unit))
            return;
        enteredUnits.Add(unit);
        UnitEntered(unit);
    }

    private void EnterZone_OnExit(Collider other)
    {
        if (other.Get<BaseUnit>() is { } unit && enteredUnits.IndexOf(unit) is >= 0 and var number)
            Remove(number);
    }

    private void Empty()
    {
        for (var i = enteredUnits.Count - 1; i >= 0; i--)
            Remove(i);
    }

    private void Remove(int number)
    {
        var unit = enteredUnits[number];
        enteredUnits.RemoveAt(number);
        UnitLeft(unit);
    }
}
