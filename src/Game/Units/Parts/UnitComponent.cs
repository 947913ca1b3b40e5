namespace Game;

/// <summary>An add-on of a unit. It stands on the unit's node or below, and in its <see cref="BaseUnit.unitComponents"/>.</summary>
public abstract class UnitComponent : Component
{
    protected BaseUnit attachedUnit = null!;

    /// <summary>When the unit wakes, maybe before this component does. Overrides call the base first.</summary>
    public virtual void Initialize(BaseUnit unit) => attachedUnit = unit;

    public virtual void Respawn() { }

    /// <summary>The unit has lost health.</summary>
    public virtual void Hit() { }

    /// <summary>The dead body begins to sink.</summary>
    public virtual void ModelStartHiding() { }
}
