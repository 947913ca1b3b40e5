namespace Game;

public sealed class CombatPowerCoefficient
{
    /// <summary>From this ratio on.</summary>
    public float playerCombatPowerToLevelCombatPower;
    public float levelCombatPowerMultiplayer;
}
