namespace Game;

/// <summary>Other health rules of a unit under the second balance.</summary>
public sealed class NewLevelsComponent : UnitComponent
{
    public required HealthSettings healthSettings;

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        if (AbTestController.IsNewLevelsSettings)
            unit.SetHealthSettings(healthSettings);
    }
}
