namespace Game;

public sealed class TeslaGunRemoteUpgradeInfo : RemoteUpgradeInfo
{
    public int chainsCount;
    public Colour idleParticlesColor;
}
