namespace Content.Tests;

public class TowerKindTests
{
    public static TheoryData<TowerUnitType> Kinds => [.. Enum.GetValues<TowerUnitType>()[1..]];

    /// <summary>Newly built and with all its stars, against somebody well within its reach, and never against its own side.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryTowerHurtsWhoeverComesNearAndMoreWithItsStars(TowerUnitType type)
    {
        var (first, last) = (Fight(type, 1), Fight(type, 4));
        Assert.True(first > 0 && last > 1.4f * first, $"{first} and {last}");
    }

    /// <summary>It has no gun that a star could make better.</summary>
    [Fact]
    public void EveryStarBringsABarrackMoreSoldiers()
    {
        SquadField.NewGame();
        var spot = TowerSpots.Of(TowerUnitType.SoldierBarrack).Create();
        spot.Initialize();
        spot.SpawnUnit(true);
        for (; !spot.IsFullUpgraded; spot.UpgradeUnit(true))
            Assert.Single(((SoldierBarrackUpgrades)spot.defenceUnitUpgrades).GetChangedUnitParameters(spot.UpgradeLevel));
    }

    /// <summary>Each skill that a tower may learn, with whatever weapon it has, until it falls: nothing may fail, and nothing may be left of it.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void EverySkillWorksWithEveryWeaponThatMayHaveIt(TowerUnitType type)
    {
        var errors = Log.ErrorCount;
        foreach (var skill in Skills.OfTowers.GetAvailableAbilitiesForTowers(type).Values)
        {
            Assert.True(Fight(type, 2, skill) > 0, skill.Name);
            Assert.True(Log.ErrorCount == errors, skill.Name);
        }
    }

    /// <summary>The damage of 20 seconds.</summary>
    private static float Fight(TowerUnitType type, int stars, BaseSkillSettings? skill = null)
    {
        SquadField.NewGame();
        SquadField.Place(Layer.Ground, new BoxCollider(200, 2, 200) { Centre = new Vector3(0, -1, 0) }, new BatchRaycastManager());
        SquadField.Place(Layer.Default, new PlayerController { canReceiveDamage = true });
        var spot = TowerSpots.Of(type).Create();
        spot.Initialize();
        spot.SpawnUnit(true);
        while (spot.UpgradeLevel < stars)
            spot.UpgradeUnit(true);
        var (tower, reach) = (spot.SpawnedUnit!, NewTower.All[type]);
        if (skill is not null)
            tower.GetUnitComponent<CharacterSkillsComponent>()!.ApplySkill(skill);
        var distance = reach.Radius > 0 ? (reach.BlindRadius + reach.Radius) / 2 : 7;
        Enemy[] crowd = [.. Enumerable.Range(-1, 3).Select(place => SquadField.Target(new Vector3(place, 0, distance), 1e5f))];
        SquadField.Run(20);
        Assert.Equal(tower.MaxHealthPoints, tower.CurrentHealth);
        tower.KillInstant();
        SquadField.Run(0.2f);
        Assert.False(tower.UnitDataBehaviour!.MainMesh!.Node.IsActive); // in pieces
        SquadField.Run(7);
        Assert.False(tower.Exists());
        return crowd.Sum(static enemy => 1e5f - enemy.CurrentHealth);
    }
}
