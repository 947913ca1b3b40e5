namespace Game;

public sealed class SoldierBarrackRemoteUpgradeInfo : RemoteUpgradeInfo
{
    public int soldiersCount;
    public float soldiersDamageCoefficient = 1;
    public float soldiersHealthCoefficient = 1;
}
