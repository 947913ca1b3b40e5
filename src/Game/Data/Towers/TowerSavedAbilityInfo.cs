namespace Game;

/// <summary>The copies of a tower skill that the player owns, and where they are in use.</summary>
public sealed class TowerSavedAbilityInfo
{
    public string key = "";
    public int count;
    public List<EquippedSkillInfo> equippedTower = [];
}
