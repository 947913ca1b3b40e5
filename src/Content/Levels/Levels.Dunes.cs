using static Content.Foes;
using static Game.TowerUnitType;

namespace Content;

public static partial class Levels
{
    public static readonly LevelPlan Dunes01 = new(Lands.Dunes01)
    {
        Towers = [MachineGun, MissileLauncher, DroneGun, PillBox, FlameThrower, TeslaGun],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4, 7), new(Chests.Gold, -7, 24.5f)],
        ChestDrops = [(-6.5f, 5), (7, 6.9f), (8.5f, 24)],
        Waves =
        [
            new([14 * Riflemen, 6 * Miners], [14 * Riflemen, 7 * Miners]),
            new([12 * Riflemen, 3 * Harpooners], [13 * Riflemen, 4 * SpiderRobots]),
            new([12 * Riflemen, 8 * Motorcycles, 3 * Flamethrowers], [12 * Riflemen, 7 * Flamethrowers, 1 * Medics]),
            new([12 * Riflemen, 3 * Tanks], [12 * Riflemen, 2 * Robots, 4 * ShieldBearers]),
            new([14 * Riflemen, 3 * Robots, 1 * Medics], [14 * Riflemen, 3 * Tanks, 8 * Kamikazes]),
        ],
    };

    public static readonly LevelPlan Dunes02 = new(Lands.Dunes02)
    {
        Towers = [MachineGun, LaserGun, MissileLauncher, KnockBackTower, WatcherTower, DroneGun],
        Chests = [new(Chests.Starting, 4.5f, 4), new(Chests.Later, -5, 3.6f), new(Chests.Gold, -2, 26.5f)],
        ChestDrops = [(0, 6), (2, 11.5f), (-7.5f, 9.3f)],
        Waves =
        [
            new([14 * Riflemen, 4 * Flamethrowers], [14 * Riflemen, 3 * Flamethrowers]),
            new([14 * Riflemen, 2 * Robots, 1 * ShieldBearers], [14 * Riflemen, 1 * Hammers, 2 * ShieldBearers]),
            new([14 * Riflemen, 7 * Cars], [14 * Riflemen, 10 * Drones, 4 * Miners]),
            new([14 * Riflemen, 3 * SpiderRobots, 1 * Medics], [14 * Riflemen, 3 * Harpooners, 3 * ShieldBearers]),
            new([14 * Riflemen, 2 * Hammers, 1 * Medics], [14 * Riflemen, 4 * Robots]),
        ],
    };
}
