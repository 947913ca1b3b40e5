using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Harmless from afar.</summary>
    public static readonly EnemyKind Shotgunners = new("Shotgun", EnemyUnitType.Shotgun)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Shotgun(RedDark), Hat = Hats.Ranger(0x3E3440, Red), Gear = Packs.Bandolier(1.06f),
            Pack = Packs.Rucksack(Rust, new Vector3(0.34f, 0.24f, 0.14f)),
            Shirt = Red.Dark(0.15f), Trousers = 0x3F3A48, Bulk = 1.08f, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 150, Speed: 0.042f, Sight: 4, Damage: 5, Rate: 0.7f, Steel: 18, Coins: 7),
        Recipe = static kind =>
            Recruit.OnFoot(new Enemy(), kind,
                new BulletController { bulletPrefab = EnemyShots.Bullet, bulletsCount = 3, scatterAngle = 30 }, MuzzleEffects.EnemyShotgun),
    };
}
