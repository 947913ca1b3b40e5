using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    /// <summary>Throws where his target will be.</summary>
    public static readonly SoldierKind GrenadeBomber = new(PlayerUnitType.GrenadeBomber)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Grenade(Olive), Hat = Hats.Beret(0x9A2F4E), Pack = Packs.Basket(Olive), Gear = Packs.Vest(Khaki), Shirt = Blue,
            Trousers = Khaki.Dark(0.3f),
        },
        Flash = MuzzleEffects.Grenade,
        Weapon = static _ => new GrenadeController
        {
            grenadePrefab = SquadShots.Grenade, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.45f,
        },
        Sight = 9, RushFireRate = 1.5f,
        Trait = static soldier => soldier.AimAhead(),
        FirstLevel = new(Damage: 44, ShotsPerSecond: 0.5f, Health: 110),
        Priority = 6, Skills = [SkillType.PoisonBullet, SkillType.SlowingBullet, SkillType.StopNearedUnitsAfterDead],
    };
}
