using static Content.Paints;

namespace Content;

/// <summary>Who wears the player's blue and is on no card.</summary>
public static class SoldierFigures
{
    public static readonly WeatherFigures Medic = new("Soldiers", nameof(Medic), new Outfit
    {
        Weapon = Weapons.Pistol(Teal), Hat = Hats.Helmet(White, Teal, Hats.Cross(Teal)), Pack = Packs.Box(White, Teal), Shirt = White,
        Trousers = BlueLight.Dark(0.35f),
    });

    /// <summary>Holds on to the machine gun of a tower.</summary>
    public static readonly WeatherFigures Gunner = new("Soldiers", nameof(Gunner), new Outfit
    {
        Weapon = Weapons.Handles, Hat = Hats.Helmet(Blue, White), Pack = Packs.Rucksack(Linen, new Vector3(0.42f, 0.36f, 0.20f)),
        Shirt = Blue, Trousers = Denim,
    });
}
