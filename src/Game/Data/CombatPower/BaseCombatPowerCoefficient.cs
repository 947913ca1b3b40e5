namespace Game;

public abstract class BaseCombatPowerCoefficient
{
    public EnemyStatsCoefficient coefficientValue = new();
}
