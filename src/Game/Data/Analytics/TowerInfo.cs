namespace Game;

public sealed class TowerInfo
{
    public string towerType = "";
    public int towerLevel;
}
