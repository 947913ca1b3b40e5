using static Game.RewardDropType;

namespace Game.Tests;

/// <summary>What a reward turns out to be.</summary>
public class RewardTests : DataTest
{
    private static readonly RewardDroppingCalculator calculator = new();

    [Theory]
    [InlineData(LessCount, 2)]
    [InlineData(MoreCount, 1)]
    [InlineData(Opened, 1)]
    [InlineData(None, 0)]
    public void TheRuleChooses(RewardDropType rule, int expected)
    {
        var candidates = new List<RewardTypeCardInfo<int>> { new(1, 2, true), new(2, 0, false), new(3, 0, false) };
        Assert.Equal(expected, calculator.GetCharacterTypeByDropType(rule, candidates));
        Assert.Equal(0, calculator.GetCharacterTypeByDropType(rule, new List<RewardTypeCardInfo<int>>()));
    }

    [Fact]
    public void APromisedSoldierIsNewAsLongAsOneIsMissing()
    {
        List<PlayerUnitType> both = [PlayerUnitType.Soldier, PlayerUnitType.Sniper];
        for (var i = 0; i < 10; i++)
            Assert.Equal(PlayerUnitType.Sniper, calculator.GetUnitCardType(Closed, both));
        Assert.Equal(PlayerUnitType.Soldier, calculator.GetUnitCardType(Closed, [PlayerUnitType.Soldier]));
    }

    [Fact]
    public void RankAndCatalogueKeepSoldiersBack()
    {
        Config.locked_character_by_rank = """{"2":5}""";
        SaveManager.RankLevel = 4;
        Assert.Equal(PlayerUnitType.None, calculator.GetUnitCardType(RewardDropType.Random, [PlayerUnitType.Sniper, PlayerUnitType.Robot]));
        SaveManager.RankLevel = 5;
        Assert.Equal(PlayerUnitType.Sniper, calculator.GetUnitCardType(RewardDropType.Random, [PlayerUnitType.Sniper, PlayerUnitType.Robot]));
    }

    [Theory]
    [InlineData(1, TowerUnitType.MachineGun)]
    [InlineData(2, TowerUnitType.None)]
    public void NobodyGetsCardsForATowerAtItsBest(int level, TowerUnitType expected)
    {
        Config.tower_upgrades = """{"towerUpgradesList":[{"towerUnitType":1,"upgradeMultipliers":[{},{}]}]}""";
        TowerCardsStorage.ChangeUpgradeLevel(TowerUnitType.MachineGun, level);
        Assert.Equal(expected, calculator.GetTowerUnitType(RewardDropType.Random, [TowerUnitType.MachineGun]));
    }

    [Fact]
    public void SeveralPackagesFillOneAccountAndGiveAtOnce()
    {
        var package = new TasksPackageObject(new()
        {
            rewardInfos =
            [
                Sure(new() { packageRewardType = PackageRewardType.Currency, currencyType = CurrencyType.Gold, minMaxCount = new(5, 5) }),
                Sure(new() { packageRewardType = PackageRewardType.Character, characterType = PlayerUnitType.Sniper, minMaxCount = new(5, 5) }),
                Sure(new() { packageRewardType = PackageRewardType.CharacterUpgrade, characterType = PlayerUnitType.None, minMaxCount = new(4, 4) }),
                Sure(new() { packageRewardType = PackageRewardType.TowerSkill, skillPath = new() { skillPath = "Skills/Gone" } }),
            ],
        }, [PlayerUnitType.Soldier], [PlayerUnitType.Soldier]);
        var openings = 0;
        GamePackageManager.OpenPackage(package, 3, false, out var info, _ => openings++);
        Assert.Equal((3, 15, 15), (openings, info.addedCurrencyValues[CurrencyType.Gold], SaveManager.GetCurrency(CurrencyType.Gold)));
        Assert.Equal((3, 3), (info.openedUnits.Count, UnitCardsStorage.UnitsCountByType(PlayerUnitType.Sniper)));
        Assert.Equal((12, 12), (info.characterUpgradeCards[PlayerUnitType.Soldier], UnitCardsStorage.GetUpgradesCardByType(PlayerUnitType.Soldier)));
        Assert.Empty(info.towerSkills);
        Assert.Contains("package_openedtasks", Reports("resource_movement"));
    }

    private static PackageRewardInfo Sure(RewardInfo reward) => new() { rewardInfo = reward, chance = 1 };
}
