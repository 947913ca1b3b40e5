using static Game.TowerUnitType;

namespace Content;

/// <summary>A kind of tower with its first star. Its further stars and the level of its card build on these values.</summary>
/// <param name="Steel">for the stars 1 to 3</param>
/// <param name="Damage">of each shot; of each soldier's, for a barrack</param>
/// <param name="HalfAngle">degrees to either side</param>
internal sealed record NewTower(int[] Steel, float Damage, float ShotsPerSecond, float Health, float Radius = 0, float HalfAngle = 180)
{
    /// <summary>The fourth star is given for an advertisement. Only a tower that was lost and built again pays steel for it.</summary>
    private const float FourthStar = 1.6f;

    /// <summary>In the order in which the campaign brings them.</summary>
    public static readonly IReadOnlyDictionary<TowerUnitType, NewTower> All = new Dictionary<TowerUnitType, NewTower>
    {
        [MachineGun] = new([100, 150, 250], Damage: 14, ShotsPerSecond: 4, Health: 300, Radius: 7, HalfAngle: 90),
        [WatcherTower] = new([120, 160, 260], Damage: 130, ShotsPerSecond: 0.6f, Health: 250, Radius: 12) { BlindRadius = 2 },
        [GrenadeLauncher] = new([150, 200, 320], Damage: 60, ShotsPerSecond: 0.5f, Health: 350, Radius: 9, HalfAngle: 90)
        {
            BlindRadius = 2.5f, GainsShots = true,
        },
        [FlameThrower] = new([150, 200, 320], Damage: 11, ShotsPerSecond: 1, Health: 450, Radius: 4.5f, HalfAngle: 70),
        [SoldierBarrack] = new([180, 230, 370], Damage: 14, ShotsPerSecond: 2, Health: 600) { GainsShots = true },
        [PillBox] = new([180, 230, 370], Damage: 18, ShotsPerSecond: 1.5f, Health: 700, Radius: 5.5f, HalfAngle: 60),
        [HowitzerCannon] = new([220, 290, 460], Damage: 220, ShotsPerSecond: 0.25f, Health: 400, Radius: 14, HalfAngle: 60) { BlindRadius = 5 },
        [TeslaGun] = new([240, 310, 500], Damage: 60, ShotsPerSecond: 0.9f, Health: 400, Radius: 8) { GainsShots = true },
        [KnockBackTower] = new([200, 260, 420], Damage: 40, ShotsPerSecond: 0.25f, Health: 800, Radius: 5),
        [DroneGun] = new([240, 310, 500], Damage: 19, ShotsPerSecond: 2, Health: 250, Radius: 8),
        [MissileLauncher] = new([300, 390, 620], Damage: 75, ShotsPerSecond: 0.25f, Health: 400, Radius: 12, HalfAngle: 90) { BlindRadius = 3 },
        [LaserGun] = new([300, 390, 620], Damage: 25, ShotsPerSecond: 5, Health: 400, Radius: 9),
    };

    /// <summary>Nearer enemies are not shot at.</summary>
    public float BlindRadius { get; init; }

    /// <summary>Stars add a grenade, a soldier or a jump each, and so less damage.</summary>
    public bool GainsShots { get; init; }

    /// <summary>In steel, one for each star.</summary>
    public int[] Prices => [.. Steel, (int)(Steel[^1] * FourthStar)];
}
