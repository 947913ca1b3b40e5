namespace Game;

/// <summary>For units whose levels have weapons and joints of their own.</summary>
public sealed class UpgradesOverrideUnitComponent : UnitComponent
{
    public Dictionary<int, UnitOverridesInfo> unitOverridesByUpgradeLevel = [];

    public UnitOverridesInfo? GetUnitOverrides(int levelNumber) => unitOverridesByUpgradeLevel.GetValueOrDefault(levelNumber);
}
