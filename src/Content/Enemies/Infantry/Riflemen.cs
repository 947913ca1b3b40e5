using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Walks on while he shoots.</summary>
    public static readonly EnemyKind Riflemen = new("Soldier", EnemyUnitType.Soldier)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Rifle(RedDark), Hat = Hats.Helmet(RedDark.Mix(Red, 0.45f), Black, Hats.Spike(Gold)),
            Pack = Packs.Rucksack(Rust, new Vector3(0.36f, 0.28f, 0.15f)),
            Gear = Packs.Vest(0x5A3A3C), Shirt = Red, Trousers = Mud, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 100, Speed: 0.036f, Sight: 6, Damage: 5, Rate: 1, Steel: 15, Coins: 5),
        Sides = [0, -0.8f, 0.8f, -0.4f, 0.4f],
        Recipe = static kind => Recruit.Rifleman(kind),
    };
}
