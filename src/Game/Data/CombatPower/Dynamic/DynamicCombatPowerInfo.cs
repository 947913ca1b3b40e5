namespace Game;

public sealed class DynamicCombatPowerInfo
{
    /// <summary>Holds for levels that recommend at least this much.</summary>
    public int minLevelCombatPower;
    public List<CombatPowerCoefficient>? combatPowerCoefficients;
}
