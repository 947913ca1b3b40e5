namespace Game;

/// <summary>Levels ask for more when the player is much stronger than they recommended.</summary>
public sealed class DynamicCombatPowerSettings
{
    public bool isDynamicCombatPowerAvailable;
    public int minLevelForDynamicCombatPower;
    public List<DynamicCombatPowerInfo>? dynamicCombatPowerInfos;
}
