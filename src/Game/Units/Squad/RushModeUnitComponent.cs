namespace Game;

/// <summary>What a rush does to one unit.</summary>
public sealed class RushModeUnitComponent : Component
{
    public EffectGenerationInfo? unitEffectGenerationInfo;

    /// <summary>Seconds.</summary>
    public float showHideEffectDuration = 0.5f;

    /// <summary>Shots per second.</summary>
    public float newFireRate = 6;

    private BaseUnit? attachedUnit;

    public void Connect(BaseUnit unit) => attachedUnit = unit;

    public void Activate() { }

    public void Deactivate() { }
}
