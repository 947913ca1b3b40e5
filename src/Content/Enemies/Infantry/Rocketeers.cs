using static Content.Paints;

namespace Content;

public static partial class Foes
{
    public static readonly EnemyKind Rocketeers = new("RocketBomber", EnemyUnitType.RocketBomber)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Launcher(RedDark), Hat = Hats.Goggles(RedDark, Gold), Pack = Packs.Rockets(Cream, Red), Gear = Packs.Vest(Mud),
            Shirt = Red.Dark(0.1f), Trousers = Mud, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 160, Speed: 0.032f, Sight: 8, Damage: 20, Rate: 0.3f, Steel: 20, Coins: 8),
        Recipe = static kind =>
            Recruit.OnFoot(new Enemy { isNeedStopOnFight = true }, kind,
                new BulletController { bulletPrefab = EnemyShots.Rocket }, MuzzleEffects.EnemyRocket),
    };
}
