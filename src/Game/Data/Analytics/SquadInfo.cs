namespace Game;

public sealed class SquadInfo
{
    public string characterType = "";
    public string rarityType = "";
    public int soldierLevel;
}
