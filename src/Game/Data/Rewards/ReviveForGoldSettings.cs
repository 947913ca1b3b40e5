namespace Game;

public sealed class ReviveForGoldSettings
{
    public bool isReviveForGold;
    public int revivePrice;
}
