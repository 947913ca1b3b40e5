namespace Game;

public sealed class TowerSkillInfo
{
    public string towerUnitType = "";
    public string skillKey = "";
}
