using static Content.Paints;

namespace Content;

/// <summary>The player's squad. Each kind has a hat, a back and a weapon of its own.</summary>
public static class SoldierFigures
{
    private static readonly Paint denim = 0x4C5A78, khaki = 0x8A7A56;

    public static readonly WeatherFigures Soldier = new("Soldiers", nameof(Soldier), new Outfit
    {
        Weapon = Weapons.Rifle(BlueLight), Hat = Hats.Helmet(Blue, White), Pack = Packs.Rucksack(Linen, new Vector3(0.42f, 0.36f, 0.20f)),
        Shirt = Blue, Trousers = denim,
    });

    public static readonly WeatherFigures Sniper = new("Soldiers", nameof(Sniper), new Outfit
    {
        Weapon = Weapons.LongRifle(0x2E7F55), Hat = Hats.Hood(Leaf), Pack = Packs.Leaves(Leaf), Shirt = 0x3F8F62, Trousers = denim,
    });

    public static readonly WeatherFigures Shotgun = new("Soldiers", nameof(Shotgun), new Outfit
    {
        Weapon = Weapons.Shotgun(Leather), Hat = Hats.Ranger(Orange, BlueDark), Gear = Packs.Bandolier(1.06f),
        Pack = Packs.Rucksack(0x7A4E38, new Vector3(0.36f, 0.26f, 0.16f)),
        Shirt = Blue.Dark(0.12f), Trousers = 0x6B5240, Bulk = 1.05f,
    });

    public static readonly WeatherFigures RocketBomber = new("Soldiers", nameof(RocketBomber), new Outfit
    {
        Weapon = Weapons.Launcher(BlueDark), Hat = Hats.Goggles(BlueDark, Gold), Pack = Packs.Rockets(White, Red), Gear = Packs.Vest(0x3A4C70),
        Shirt = BlueLight.Dark(0.3f), Trousers = denim,
    });

    public static readonly WeatherFigures GrenadeBomber = new("Soldiers", nameof(GrenadeBomber), new Outfit
    {
        Weapon = Weapons.Grenade(Olive), Hat = Hats.Beret(0x9A2F4E), Pack = Packs.Basket(Olive), Gear = Packs.Vest(khaki), Shirt = Blue,
        Trousers = khaki.Dark(0.3f),
    });

    public static readonly WeatherFigures MiniGun = new("Soldiers", nameof(MiniGun), new Outfit
    {
        Weapon = Weapons.Minigun(Blue), Hat = Hats.Headband(0x3A2A2A, Blue, hasComb: true), Pack = Packs.AmmunitionDrum(BlueDark), Gear = Packs.Bandolier(1.2f),
        Shirt = BlueDark, Trousers = 0x5B4A3E, Skin = SkinDark, Bulk = 1.18f, Size = 1.08f, HasBareArms = true,
    });

    public static readonly WeatherFigures PlasmaGun = new("Soldiers", nameof(PlasmaGun), new Outfit
    {
        Weapon = Weapons.PlasmaGun(White, Spark), Hat = Hats.Visor(White, Blue, Spark), Pack = Packs.Cell(Blue, Spark), Shirt = White.Dark(0.08f),
        Trousers = BlueDark,
    });

    public static readonly WeatherFigures BoomerangThrower = new("Soldiers", nameof(BoomerangThrower), new Outfit
    {
        Weapon = Weapons.Boomerang(Wood, Blue), Hat = Hats.Ranger(0xB98A50, Red), Pack = Packs.Boomerang(Wood, Blue), Gear = Packs.Vest(Leather),
        Shirt = 0xE9D2A0, Trousers = khaki, HasBareArms = true,
    });

    public static readonly WeatherFigures Medic = new("Soldiers", nameof(Medic), new Outfit
    {
        Weapon = Weapons.Pistol(Teal), Hat = Hats.Helmet(White, Teal, Hats.Cross(Teal)), Pack = Packs.Box(White, Teal), Shirt = White,
        Trousers = BlueLight.Dark(0.35f),
    });

    /// <summary>Holds on to the machine gun of a tower.</summary>
    public static readonly WeatherFigures Gunner = new("Soldiers", nameof(Gunner), new Outfit
    {
        Weapon = Weapons.Handles, Hat = Hats.Helmet(Blue, White), Pack = Packs.Rucksack(Linen, new Vector3(0.42f, 0.36f, 0.20f)),
        Shirt = Blue, Trousers = denim,
    });
}
