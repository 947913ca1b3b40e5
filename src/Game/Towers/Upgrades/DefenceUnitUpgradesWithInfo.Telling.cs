namespace Game;

/// <summary>What the player is told of stars: before he buys one, and in the menu.</summary>
public abstract partial class DefenceUnitUpgradesWithInfo<T>
{
    /// <summary>Only what gets better.</summary>
    public virtual List<ChangedUnitParameter> GetChangedUnitParameters(int starIndex)
    {
        var changes = new List<ChangedUnitParameter>();
        if (starIndex >= RemoteUpgradeInfos.Count)
            return changes;
        var star = RemoteUpgradeInfos[starIndex];
        foreach (var parameter in star.parametersInfo)
        {
            var (type, gain) = (ConvertCharacterParameterTypeToUpgradeUnitParameterType(parameter.characterParameterType), Gain(parameter));
            if (type is not (UpgradeUnitParameterType.None or UpgradeUnitParameterType.Health) && !Utils.IsApproximatelyZero(gain))
                changes.Add(new ChangedUnitParameter(type, gain));
        }
        if (isExclusiveFinishUpgrade && starIndex == RemoteUpgradeInfos.Count - 1)
            changes.Add(new ChangedUnitParameter(UpgradeUnitParameterType.FireRate, finishAddedFireRate));
        if (star.isNeedUpgradeZone && spawnedUnit is AngledTower tower)
            changes.Add(TellZone(tower, star.zoneUpgradeInfo));
        return changes;
    }

    public override Dictionary<CharacterParameterType, float> GetAllParameters(
        int starsCount, int upgradeLevelNumber, UpgradedTowerController upgradedTowerController, out bool isLastUpgrade)
    {
        var type = upgradedTowerController.upgradedUnitType;
        var parameters = new Dictionary<CharacterParameterType, float>();
        var multiplier = CardMultiplier(type, upgradeLevelNumber, out isLastUpgrade);
        foreach (var star in GetRemoteUpgradeInfos(type).Take(starsCount))
        {
            foreach (var parameter in star.parametersInfo)
                parameters[parameter.characterParameterType] = parameter.GetResultValue();
        }
        var tower = upgradedTowerController.unitPrefab!.Authored;
        if (isExclusiveFinishUpgrade && starsCount == UpgradesCount && tower is BaseCharacter gun)
            parameters[CharacterParameterType.FireRate] += FinishFireRate(gun.BaseFireRate);
        AddDamage(parameters, multiplier * parameters[CharacterParameterType.Damage], tower, starsCount);
        return parameters;
    }

    /// <summary>Of all barrels together.</summary>
    protected virtual float GetDamageCountByStars(BaseUnit unit, int starsCount, float baseDamage) =>
        unit is BaseCharacter { bulletController: { } weapon } ? weapon.BulletsCount * baseDamage : baseDamage;

    protected void AddDamage(Dictionary<CharacterParameterType, float> parameters, float damage, BaseUnit unit, int starsCount)
    {
        damage = GetDamageCountByStars(unit, starsCount, MathF.Ceiling(damage));
        parameters[CharacterParameterType.Damage] = damage;
        parameters[CharacterParameterType.CriticalDamage] = (int)(2 * damage);
    }

    protected static float CardMultiplier(TowerUnitType type, int cardLevel, out bool isLastUpgrade)
    {
        var multipliers = TowersInfoManager.FindUpgrades(type)!.upgradeMultipliers;
        isLastUpgrade = cardLevel >= multipliers.Count;
        return MultiplierAt(multipliers, cardLevel).multiplier;
    }

    public static UpgradeUnitParameterType ConvertCharacterParameterTypeToUpgradeUnitParameterType(CharacterParameterType type) => type switch
    {
        CharacterParameterType.Damage => UpgradeUnitParameterType.Damage,
        CharacterParameterType.Health => UpgradeUnitParameterType.Health,
        CharacterParameterType.CriticalChance => UpgradeUnitParameterType.CriticalChance,
        CharacterParameterType.FireRate => UpgradeUnitParameterType.FireRate,
        _ => UpgradeUnitParameterType.None,
    };

    private float Gain(UpgradedParameterInfo parameter) => parameter.GetResultValue() - spawnedUnit!.GetCharacterParameter(parameter.characterParameterType);

    private static ChangedUnitParameter TellZone(AngledTower tower, ZoneUpgradeInfo zone) => zone.isAngle
        ? new(UpgradeUnitParameterType.RadiusAngle, zone.newAngle - tower.DeactivateGunAngle)
        : new(UpgradeUnitParameterType.RadiusScale, MathF.Round((zone.newScale - tower.CurrentRadiusScale) / tower.CurrentRadiusScale, 2));
}
