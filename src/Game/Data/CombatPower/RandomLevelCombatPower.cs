namespace Game;

/// <summary>By how much each random level asks for more than the one before, from a level number on.</summary>
public sealed class RandomLevelCombatPower
{
    public int targetRandomLevelIndex;
    public float requiredCombatPowerFactor;
}
