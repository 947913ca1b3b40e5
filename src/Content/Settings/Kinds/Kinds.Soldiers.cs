using static Game.CharacterParameterType;
using static Game.PlayerUnitType;
using static Game.RarityType;
using static Game.SkillType;

namespace Content;

public static partial class Kinds
{
    /// <summary>Three equal cards make one of the next rarity, which brings a skill. The later a kind comes, the higher it starts.</summary>
    private static RarityType[] PlainLadder => [Rare, Epic, Legendary];
    private static RarityType[] SpecialLadder => [SuperRare, Mythic, Chromatic];

    private static OrderedDictionary<PlayerUnitType, CommonUnitCardData> Soldiers => new()
    {
        [Soldier] = Card(Soldier, 1, PlainLadder, DoubleShoot, ExplodedBullet, ThroughBullet),
        [Sniper] = Card(Sniper, 2, PlainLadder, OneShotBullet, ThroughBullet, BulletDamageByDistance),
        [Shotgun] = Card(Shotgun, 3, PlainLadder, SlowingBullet, UpDamageAfterUnitDead, ManyShootsInUnits),
        [RocketBomber] = Card(RocketBomber, 4, PlainLadder, UpDamageAfterUnitDead, StopNearedUnitsAfterDead, DoubleShoot),
        [PlasmaGun] = Card(PlasmaGun, 7, SpecialLadder, PoisonBullet, StopNearedUnitsAfterDead, DoubleShoot),
        [GrenadeBomber] = Card(GrenadeBomber, 5, PlainLadder, PoisonBullet, SlowingBullet, StopNearedUnitsAfterDead),
        [MiniGun] = Card(MiniGun, 6, SpecialLadder, UpFireRateByUnitsCount, SlowingBullet, ExplodedBullet),
        [Robot] = Card(Robot, 9, SpecialLadder, UpFireRateByUnitsCount, UpDamageAfterUnitDead, ManyShootsInUnits),
        [PlayerUnitType.BoomerangThrower] = Card(PlayerUnitType.BoomerangThrower, 8, SpecialLadder, SlowingBullet, PoisonBullet, UpDamageAfterUnitDead),
    };

    private static OrderedDictionary<CharacterParameterType, CommonCharacterParameterData> SoldierParameters => new()
    {
        [Damage] = Parameter(Damage, Icons.Damage),
        [Health] = Parameter(Health, Icons.Heart),
        [CriticalChance] = Parameter(CriticalChance, Icons.Burst),
        [FireRate] = Parameter(FireRate, Icons.Rate),
        [CriticalDamage] = Parameter(CriticalDamage, Icons.Skull),
    };

    private static CommonUnitCardData Card(PlayerUnitType kind, int priority, RarityType[] ladder, params SkillType[] skills)
    {
        var (portrait, card) = (Portraits.Of(kind), Portraits.CardFor(kind));
        return new CommonUnitCardData
        {
            unitKey = Key("unit", kind), priority = priority,
            unitSprite = portrait, unitInfoPopupSprite = portrait,
            upgradeCardSprite = card, upgradeCardSpriteForRewardItem = card, infoUpgradeCardSprite = card,
            skillsByRarity = new(ladder.Zip(skills, static (rarity, skill) => KeyValuePair.Create(rarity, new SkillData { skillSettings = Skills.Of(skill) }))),
        };
    }

    private static CommonCharacterParameterData Parameter(CharacterParameterType type, Icon icon) =>
        new() { nameKey = Key("parameter", type), upgradeIconSprite = icon };
}
