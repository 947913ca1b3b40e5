using static Content.Paints;

namespace Content;

/// <summary>The infantry of the other side: red, and cross. Who has a head of his own stands in a file of his own.</summary>
public static class EnemyFigures
{
    private static readonly Paint mud = 0x4E3F4A, rust = 0x6A4A42, plum = 0x5A3A4E;

    public static readonly Figure Soldier = Troop.Make("Enemies/Soldier", new Outfit
    {
        Weapon = Weapons.Rifle(RedDark), Hat = Hats.Helmet(RedDark.Mix(Red, 0.45f), Black, Hats.Spike(Gold)),
        Pack = Packs.Rucksack(rust, new Vector3(0.36f, 0.28f, 0.15f)),
        Gear = Packs.Vest(0x5A3A3C), Shirt = Red, Trousers = mud, IsAngry = true, Gait = Gait.March,
    });

    public static readonly Figure Sniper = Troop.Make("Enemies/Sniper", new Outfit
    {
        Weapon = Weapons.LongRifle(RedDark), Hat = Hats.Cone(0xD9A860, Red), Pack = Packs.Cape(RedDark), Shirt = 0xB8453A, Trousers = mud, IsAngry = true,
        Gait = Gait.March,
    });

    public static readonly Figure Shotgun = Troop.Make("Enemies/Shotgun", new Outfit
    {
        Weapon = Weapons.Shotgun(RedDark), Hat = Hats.Ranger(0x3E3440, Red), Gear = Packs.Bandolier(1.06f),
        Pack = Packs.Rucksack(rust, new Vector3(0.34f, 0.24f, 0.14f)),
        Shirt = Red.Dark(0.15f), Trousers = 0x3F3A48, Bulk = 1.08f, IsAngry = true, Gait = Gait.March,
    });

    /// <summary>Runs with a burning bomb above his head.</summary>
    public static readonly Figure Kamikaze = Troop.Make("Enemies/Kamikaze", new Outfit
    {
        Weapon = Weapons.Bomb(), Hat = Hats.Headband(0x2E2430, White), Gear = Packs.Sash(Gold), Shirt = 0xF06A2B, Trousers = plum, Size = 0.95f,
        IsAngry = true, Gait = Gait.Run,
    });

    public static readonly Figure GrenadeThrower = Troop.Make("Enemies/GrenadeThrower", new Outfit
    {
        Weapon = Weapons.Grenade(RedDark), Hat = Hats.Beret(0x3A3340), Pack = Packs.Basket(RedDark), Gear = Packs.Vest(mud), Shirt = Red, Trousers = rust,
        IsAngry = true, Gait = Gait.March,
    });

    public static readonly Figure RocketBomber = Troop.Make("Enemies/RocketBomber", new Outfit
    {
        Weapon = Weapons.Launcher(RedDark), Hat = Hats.Goggles(RedDark, Gold), Pack = Packs.Rockets(Cream, Red), Gear = Packs.Vest(mud),
        Shirt = Red.Dark(0.1f), Trousers = mud, IsAngry = true, Gait = Gait.March,
    });

    public static readonly Figure Medic = Troop.Make("Enemies/Medic", new Outfit
    {
        Weapon = Weapons.Pistol(Red), Hat = Hats.Helmet(White, Red, Hats.Heart(Red)), Pack = Packs.Box(White, Red), Shirt = White.Dark(0.06f),
        Trousers = RedDark, IsAngry = true, Gait = Gait.March,
    });

    /// <summary>Lays mines as he goes.</summary>
    public static readonly Figure Sapper = Troop.Make("Enemies/Sapper", new Outfit
    {
        Weapon = Weapons.Rifle(Gold), Hat = Hats.Lamp(Gold.Dark(0.1f), Black), Pack = Packs.Mines(Iron, Alarm), Gear = Packs.Vest(rust),
        Shirt = RedDark.Light(0.1f), Trousers = rust, IsAngry = true, Gait = Gait.March,
    });

    public static readonly Figure ShieldAbilitySoldier = Troop.Make("Enemies/ShieldAbilitySoldier", new Outfit
    {
        Weapon = Weapons.Rifle(Violet), Hat = Hats.Visor(Red, Iron, ((Paint)0xC58CFF).Lit(1)), Pack = Packs.Cell(RedDark, ((Paint)0xC58CFF).Lit(1)),
        Shirt = Red, Trousers = mud, Gait = Gait.March,
    });

    /// <summary>Hides behind a shield that breaks before he does.</summary>
    public static readonly Figure ShieldBearer = Troop.Make("Enemies/ShieldBearer", new Outfit
    {
        Weapon = Weapons.Pistol(RedDark), Hat = Hats.Crest(Steel, Red), Gear = Packs.Plate(Steel, Red), Shirt = RedDark, Trousers = mud, Bulk = 1.12f,
        Size = 1.08f, IsAngry = true, Gait = Gait.Stomp,
    });

    public static readonly Figure FlameThrower = Troop.Make("Enemies/FlameThrower", new Outfit
    {
        Weapon = Weapons.FlameThrower(Orange), Hat = Hats.Mask(RedDark, Orange), Pack = Packs.Tanks(Orange), Gear = Packs.Vest(Black, 1.15f), Shirt = RedDark,
        Trousers = Black.Light(0.1f),
        Bulk = 1.15f, Size = 1.12f, Gait = Gait.Stomp,
    });

    public static readonly Figure HarpoonSoldier = Troop.Make("Enemies/HarpoonSoldier", new Outfit
    {
        Weapon = Weapons.Harpoon(Copper), Hat = Hats.Diver(Copper), Pack = Packs.Tanks(Copper), Gear = Packs.Sash(Linen), Shirt = 0xA8473C, Trousers = rust,
        Bulk = 1.12f, Size = 1.15f, Gait = Gait.Stomp,
    });
}
