namespace Game;

/// <summary>Its lightning jumps on more often with each star.</summary>
public sealed class TeslaGunUpgrades : DefenceUnitUpgradesWithInfo<TeslaGunRemoteUpgradeInfo>
{
    private TeslaBulletController? Weapon => (spawnedUnit as BaseCharacter)?.BulletController as TeslaBulletController;

    public override List<ChangedUnitParameter> GetChangedUnitParameters(int starIndex)
    {
        var changes = base.GetChangedUnitParameters(starIndex);
        if (starIndex < RemoteUpgradeInfos.Count && Weapon is { } weapon && RemoteUpgradeInfos[starIndex].chainsCount != weapon.ChainsCount)
            changes.Add(new ChangedUnitParameter(UpgradeUnitParameterType.BulletCount, RemoteUpgradeInfos[starIndex].chainsCount - weapon.ChainsCount));
        return changes;
    }

    protected override void ChangeUnitParameters(TeslaGunRemoteUpgradeInfo upgradeInfo)
    {
        base.ChangeUnitParameters(upgradeInfo);
        Weapon?.ChainsCount = upgradeInfo.chainsCount;
        (spawnedUnit as TeslaGunUnit)?.SetParticlesColor(upgradeInfo.idleParticlesColor);
    }
}
