/*
 * Checks how UnitCardsInfoManager answers from the table of card levels: power, parameters, the
 * last level and the price of the next one. The constructor stores one table as JSON in the
 * config, and all lookups go through that. The table mixes rows shared by all kinds with rows of
 * the Soldier's own, so the numbers tell which of them was used.
 */
namespace Game.Tests;

public class CardTableTests : DataTest
{
    private const PlayerUnitType Soldier = PlayerUnitType.Soldier;

    /// <summary>
    /// Shared rows run from level 1 to 10 with power 101 to 110. The Soldier replaces level 3 and
    /// has three levels of upgrades, of which the second changes nothing.
    /// </summary>
    private readonly UnitsRemoteInfo table = new()
    {
        cardLevelInfos = [.. Enumerable.Range(1, 10).Select(level => Row(level, 100 + level))],
        cpFactorBySkillsCount = [0.1f, 0.2f],
        unitsUpgradesList =
        [
            new()
            {
                unitType = Soldier,
                overridenCardLevelInfos = [Row(3, 105), Row(3, 999)],
                cardUpgradesInfos =
                [
                    new() { upgradedParameterInfos = [new(CharacterParameterType.Health, 100), new(CharacterParameterType.Damage, 10)] },
                    new(),
                    new() { upgradedParameterInfos = [new(CharacterParameterType.Damage, 14)] },
                ],
            },
        ],
    };

    public CardTableTests() => Config.units_upgrades_by_type = QanJson.ToJson(table);

    /// <summary>
    /// Level 4 has no row of its own and takes the shared 104. Level 15 lies past the table and
    /// gets its last row, 110.
    /// </summary>
    [Theory]
    [InlineData(3, 105)] // its own row, and the first of two
    [InlineData(4, 104)]
    [InlineData(15, 110)]
    public void RowsComeFromTheKindThenFromAll(int level, int power) =>
        Assert.Equal(power, UnitCardsInfoManager.GetCardLevelInfo(Soldier, level)!.combatPower);

    /// <summary>
    /// Factors are added, not multiplied: Rare is 105 + 10.5 and Epic 105 * (1 + 0.1 + 0.2) =
    /// 136.5, both without their half point. Multiplied, Epic would reach 138.
    /// </summary>
    [Theory]
    [InlineData(RarityType.Common, 105)]
    [InlineData(RarityType.Rare, 115)]
    [InlineData(RarityType.Epic, 136)]
    [InlineData(RarityType.Legendary, 136)] // the list of factors has ended
    public void EachSkillOfTheLadderAddsPower(RarityType rarity, int power) => Assert.Equal(power, UnitCardsInfoManager.GetCombatPower(Soldier, 3, rarity));

    [Fact]
    public void ALevelKeepsWhatEarlierOnesSet()
    {
        // Level 7 is past the Soldier's three levels and gives the same as level 3.
        foreach (var level in new[] { 3, 7 })
        {
            var infos = UnitCardsInfoManager.GetUpgradeSettingsByLevel(Soldier, level).upgradedParametersInfos.infos;
            // Damage was set last, at level 3, and comes first; Health is carried over from level
            // 1.
            Assert.Equal([CharacterParameterType.Damage, CharacterParameterType.Health], infos.Select(info => info.characterParameterType));
            Assert.Equal([14, 100], infos.Select(info => info.GetResultValue()));
        }
        Assert.Equal(100, UnitCardsInfoManager.GetUnitParameterByLevel(Soldier, CharacterParameterType.Health, 2));
        // Past the last level the answer is -1, while a parameter that no level sets gives 0.
        Assert.Equal(-1, UnitCardsInfoManager.GetUnitParameterByLevel(Soldier, CharacterParameterType.Damage, 7));
        Assert.Equal(0, UnitCardsInfoManager.GetUnitParameterByLevel(Soldier, CharacterParameterType.FireRate, 3));
        // From level 2 to 3 damage goes from 10 to 14. Level 3 has no next level, so its
        // difference is 0.
        Assert.Equal(4, UnitCardsInfoManager.GetParameterSubtractionByUpgrade(Soldier, CharacterParameterType.Damage, 2));
        Assert.Equal(0, UnitCardsInfoManager.GetParameterSubtractionByUpgrade(Soldier, CharacterParameterType.Damage, 3));
        Assert.True(UnitCardsInfoManager.IsReachedMaxLevel(Soldier, 3));
        Assert.False(UnitCardsInfoManager.IsReachedMaxLevel(Soldier, 0));
    }

    /// <summary>
    /// Halves of damage go to the even neighbour: 5 * 1.5 = 7.5 becomes 8 and 9 * 0.5 = 4.5 becomes
    /// 4. Health keeps its 7.5.
    /// </summary>
    [Theory]
    [InlineData(CharacterParameterType.Damage, 5, 1.5f, 8)]
    [InlineData(CharacterParameterType.Damage, 9, 0.5f, 4)]
    [InlineData(CharacterParameterType.Health, 5, 1.5f, 7.5f)]
    [InlineData(CharacterParameterType.CriticalDamage, 5, 1.5f, -1)]
    public void DamageStaysAWholeNumber(CharacterParameterType type, float value, float factor, float result)
    {
        var info = new UpgradedParameterInfo(type, value);
        info.MultiplyParameter(factor);
        Assert.Equal(result, info.GetResultValue());
    }

    /// <summary>
    /// The price stands in the row of the level to be reached: from 2 to 3 it is 3 cards and 30
    /// money, and one less of either is refused.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 30, true)]
    [InlineData(2, 2, 30, false)]
    [InlineData(2, 3, 29, false)]
    [InlineData(3, 99, 999, false)] // the shared rows go on, but his levels have ended
    public void TheNextLevelTakesCardsAndMoney(int level, int cards, int money, bool canUpgrade)
    {
        UnitCardsStorage.AddUpgradeCards(Soldier, cards, null, shouldSave: false);
        SaveManager.SetCurrency(CurrencyType.Money, money);
        Assert.Equal(canUpgrade, UnitCardsInfoManager.CanUpgrade(Soldier, level));
    }

    /// <summary>
    /// Prices follow from the level, so level 3 costs 3 cards and 30 money.
    /// </summary>
    private static CardLevelInfo Row(int level, int power) =>
        new() { upgradeLevelNumber = level, combatPower = power, cardsCount = level, moneyCount = 10 * level };
}
