using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    public static readonly SoldierKind BoomerangThrower = new(PlayerUnitType.BoomerangThrower)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Boomerang(Wood, Blue), Hat = Hats.Ranger(0xB98A50, Red), Pack = Packs.Boomerang(Wood, Blue), Gear = Packs.Vest(Leather),
            Shirt = 0xE9D2A0, Trousers = Khaki, HasBareArms = true,
        },
        Flash = MuzzleEffects.Boomerang,
        Weapon = static muzzle => new BoomerangController { boomerangPrefab = SquadShots.Boomerang, catchTransform = muzzle, fireDelay = 0.1f },
        Unit = static () => new BoomerangThrower
        {
            boomerangByUpgrade = { [1] = SquadShots.Boomerang, [4] = SquadShots.SteelBoomerang, [7] = SquadShots.GoldBoomerang },
        },
        Trait = static soldier => ((BoomerangController)soldier.bulletController!).fakeBoomerangView = InHand(soldier.model!),
        Sight = 7, RushFireRate = 2.4f,
        FirstLevel = new(Damage: 50, ShotsPerSecond: 0.8f, Health: 100, CriticalChance: 0.1f),
        Priority = 8, IsSpecial = true, Skills = [SkillType.SlowingBullet, SkillType.PoisonBullet, SkillType.UpDamageAfterUnitDead],
    };

    /// <summary>Switched off, his hand is empty.</summary>
    private static Node InHand(Node model)
    {
        var held = new Node("InHand") { Components = { new Joint { Bone = Human.Held } } };
        model.Children.Add(held);
        return held;
    }
}
