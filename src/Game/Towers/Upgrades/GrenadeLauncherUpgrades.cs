namespace Game;

/// <summary>It throws more grenades with each star.</summary>
public sealed class GrenadeLauncherUpgrades : DefenceUnitUpgradesWithInfo<GrenadeLauncherRemoteUpgradeInfo>
{
    private GrenadeController? Weapon => (spawnedUnit as BaseCharacter)?.BulletController as GrenadeController;

    public override List<ChangedUnitParameter> GetChangedUnitParameters(int starIndex)
    {
        var changes = base.GetChangedUnitParameters(starIndex);
        if (starIndex < RemoteUpgradeInfos.Count && Weapon is { } weapon
            && RemoteUpgradeInfos[starIndex].landGrenadeOffsets.Count - weapon.GrenadesCount is > 0 and var more)
            changes.Add(new ChangedUnitParameter(UpgradeUnitParameterType.BulletCount, more));
        return changes;
    }

    protected override float GetDamageCountByStars(BaseUnit unit, int starsCount, float baseDamage) =>
        baseDamage * RemoteUpgradeInfos[starsCount - 1].landGrenadeOffsets.Count;

    protected override void ChangeUnitParameters(GrenadeLauncherRemoteUpgradeInfo upgradeInfo)
    {
        base.ChangeUnitParameters(upgradeInfo);
        if (Weapon is not { } weapon || upgradeInfo.landGrenadeOffsets.Count == 0)
            return;
        weapon.GrenadesCount = upgradeInfo.landGrenadeOffsets.Count;
        weapon.SetEndGrenadeOffsets(upgradeInfo.landGrenadeOffsets);
    }
}
