using static Content.Foes;
using static Game.TowerUnitType;

namespace Content;

public static partial class Levels
{
    public static readonly LevelPlan Snow01 = new(Lands.Snow01)
    {
        Towers = [MachineGun, PillBox, GrenadeLauncher, WatcherTower, FlameThrower],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -3.5f, 7.5f), new(Chests.Gold, -6.5f, 26)],
        ChestDrops = [(-6.5f, 5), (7, 6), (-2, 17.3f)],
        Waves =
        [
            new([14 * Riflemen, 3 * Rocketeers], [14 * Riflemen, 3 * Rocketeers]),
            new([14 * Riflemen, 2 * Cars], [14 * Riflemen, 5 * Drones]),
            new([14 * Riflemen, 1 * Medics, 6 * Shotgunners], [6 * Riflemen, 1 * LandingPlanes, 1 * Medics, 6 * Shotgunners]),
            new([14 * Riflemen, 3 * Cars, 3 * Rocketeers], [14 * Riflemen, 3 * Cars, 3 * Kamikazes]),
        ],
    };

    public static readonly LevelPlan Snow02 = new(Lands.Snow02)
    {
        Towers = [MachineGun, HowitzerCannon, PillBox, WatcherTower, GrenadeLauncher],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4, 6.5f), new(Chests.Gold, -6, 26.5f)],
        ChestDrops = [(6.5f, 4.2f), (7, 14.6f), (-2, 19.4f)],
        Waves =
        [
            new([14 * Riflemen, 5 * Sappers], [14 * Riflemen, 8 * Shotgunners], [11 * Riflemen]),
            new([14 * Riflemen, 8 * Drones, 2 * Cars], [14 * Riflemen, 3 * Motorcycles, 2 * Cars]),
            new([14 * Riflemen, 8 * Sappers, 2 * Medics], [14 * Riflemen, 7 * Rocketeers], [12 * Riflemen]),
            new([14 * Riflemen, 5 * ShieldBearers, 2 * Tanks], [14 * Riflemen, 3 * Cars, 2 * Tanks], [12 * Riflemen]),
        ],
    };

    public static readonly LevelPlan Snow03 = new(Lands.Snow03)
    {
        Towers = [MachineGun, TeslaGun, PillBox, SoldierBarrack, WatcherTower, HowitzerCannon],
        Chests = [new(Chests.Starting, 5, 5), new(Chests.Later, -6.4f, 7.2f), new(Chests.Gold, -2, 26.5f)],
        ChestDrops = [(-4.5f, 4), (2, 11.5f), (0, 6)],
        Traps = [new(TrapSpots.Web, 5.2f, 12)],
        Waves =
        [
            new([14 * Riflemen, 6 * ShieldedSoldiers], [14 * Riflemen, 6 * ShieldedSoldiers]),
            new([12 * Riflemen, 7 * Shotgunners, 3 * ShieldBearers], [12 * Riflemen, 7 * Grenadiers, 2 * ShieldBearers]),
            new([12 * Riflemen, 11 * Kamikazes, 3 * Cars], [12 * Riflemen, 11 * Drones, 3 * Cars]),
            new([14 * Riflemen, 6 * ShieldedSoldiers, 2 * Tanks], [14 * Riflemen, 7 * Rocketeers, 2 * Tanks]),
            new([14 * Riflemen, 3 * Tanks, 6 * ShieldedSoldiers], [14 * Riflemen, 2 * Tanks, 7 * ShieldedSoldiers, 1 * Medics]),
        ],
    };
}
