namespace Game;

public static partial class BalanceCheck
{
    /// <summary>From so many times the damage and health on, everybody sees who is stronger. Below that, reach and area may outweigh them.</summary>
    private const float PlainlyStronger = 4;

    /// <summary>Combat power advises the player, and makes enemies stronger: so of two kinds at one level, the plainly stronger one must count more.</summary>
    private static IEnumerable<string> Powers()
    {
        if (Soldiers().Concat(Towers()).Any())
            return []; // they come first
        var soldiers = Assets.All<CharactersInfo>().Select(static info => info.GetCharactersByWeather(WeatherType.Default)).FirstOrDefault() ?? [];
        var towers = AbTestController.TowerRemoteInfo.towerUpgradesList.Where(static own => own.Stars.Count > 0);
        return FindMisjudged("units_upgrades_by_type", [.. soldiers.SelectMany(static soldier => CardsOf(soldier.Authored))])
            .Concat(FindMisjudged("tower_upgrades", [.. towers.SelectMany(CardsOf)]));
    }

    private static IEnumerable<string> FindMisjudged(string key, Card[] cards) =>
        from strong in cards
        from weak in cards
        where strong.Level == weak.Level && strong.Strength >= PlainlyStronger * weak.Strength && strong.Power <= weak.Power
        select $"{key}: at level {strong.Level}, {strong.Kind} is much stronger than {weak.Kind}, but has the combat power {strong.Power} beside {weak.Power}.";

    private static IEnumerable<Card> CardsOf(BasePlayer soldier)
    {
        var type = soldier.characterType;
        for (var level = 1; level <= UnitCardsInfoManager.GetMaxUpgradeLevel(type); level++)
        {
            var values = UnitCardsInfoManager.GetUpgradeSettingsByLevel(type, level).upgradedParametersInfos.infos;
            yield return new Card($"{type}", level, Strength(soldier, values), UnitCardsInfoManager.GetCombatPower(type, level, RarityType.Common));
        }
    }

    private static IEnumerable<Card> CardsOf(TowerUpgrades own)
    {
        var type = own.towerUnitType;
        var tower = CommonObjectsData.GetUpgradedUnitData(type).UpgradedTowerController.Authored.unitPrefab!.Authored;
        var strength = Strength(tower, own.Stars[0].parametersInfo);
        for (var level = 1; level <= own.upgradeMultipliers.Count; level++)
        {
            var multiplier = own.upgradeMultipliers[level - 1].multiplier;
            yield return new Card($"{type}", level, multiplier * strength, TowersInfoManager.GetCardLevelInfo(type, level)!.combatPower);
        }
    }

    /// <summary>The damage of all its shots in a second, times its health.</summary>
    private static float Strength(BaseUnit unit, List<UpgradedParameterInfo> values)
    {
        var shots = unit is BaseCharacter { bulletController: { } weapon } ? weapon.BulletsCount : 1;
        return shots * Value(CharacterParameterType.Damage) * Value(CharacterParameterType.FireRate)
            * (1 + Value(CharacterParameterType.CriticalChance)) * Value(CharacterParameterType.Health);

        float Value(CharacterParameterType type) => values.Find(value => value.characterParameterType == type)!.GetResultValue();
    }

    private readonly record struct Card(string Kind, int Level, float Strength, int Power);
}
