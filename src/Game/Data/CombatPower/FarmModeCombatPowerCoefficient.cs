namespace Game;

public sealed class FarmModeCombatPowerCoefficient : BaseCombatPowerCoefficient
{
    public MinMaxInt minMaxSquadCombatPower = new();
}
