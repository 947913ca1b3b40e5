/*
 * Marks one slot of a tower kind; kind and place must both match for IsAt.
 */
namespace Game;

public sealed class EquippedSkillInfo
{
    public TowerUnitType unitType;

    /// <summary>0 or 1.</summary>
    public int placeIndex;

    internal bool IsAt(TowerUnitType type, int place) => unitType == type && placeIndex == place;
}
