using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Stops far away, and must be sought out.</summary>
    public static readonly EnemyKind Snipers = new("Sniper", EnemyUnitType.Sniper)
    {
        Look = new Outfit
        {
            Weapon = Weapons.LongRifle(RedDark), Hat = Hats.Cone(0xD9A860, Red), Pack = Packs.Cape(RedDark), Shirt = 0xB8453A, Trousers = Mud, IsAngry = true,
            Gait = Gait.March,
        },
        Strength = new(Health: 80, Speed: 0.034f, Sight: 11, Damage: 20, Rate: 0.35f, Steel: 15, Coins: 6),
        Recipe = static kind =>
            Recruit.OnFoot(new Enemy { isNeedStopOnFight = true }, kind,
                new BulletController { bulletPrefab = EnemyShots.SniperBullet }, MuzzleEffects.EnemySniper),
    };
}
