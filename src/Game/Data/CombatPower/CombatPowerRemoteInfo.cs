namespace Game;

public sealed class CombatPowerRemoteInfo
{
    public bool isCombatPowerAvailable;
    public int combatPowerAvailableLevel;

    /// <summary>The share of the soldiers' power that counts.</summary>
    public float unitsCombatPowerPercent = 0.7f;

    /// <summary>The share of the towers' power that counts.</summary>
    public float towersCombatPowerPercent = 0.7f;

    /// <summary>No level recommends more.</summary>
    public int maxLevelCombatPowerValue = 1000;
    public List<RandomLevelCombatPower> randomLevelCombatPowerInfos = [];
    public List<PlayModeCombatPowerCoefficient> coefficients = [];
    public List<FarmModeCombatPowerCoefficient> farmModeCoefficients = [];
}
