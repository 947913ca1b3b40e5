namespace Game;

public sealed class PlayModeCombatPowerCoefficient : BaseCombatPowerCoefficient
{
    /// <summary>The player's combat power, divided by what the level recommends.</summary>
    public MinMaxValue minMaxFactor = new();
}
