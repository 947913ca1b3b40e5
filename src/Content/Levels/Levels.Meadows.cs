using static Content.Foes;
using static Game.TowerUnitType;

namespace Content;

/// <summary>Who attacks, and what can be built, on each land.</summary>
public static partial class Levels
{
    public static readonly LevelPlan Meadow01 = new(Lands.Meadow01)
    {
        Towers = [MachineGun, MachineGun],
        Chests = [new(Chests.Starting, 4, 6.5f)],
        Waves =
        [
            new([12 * Riflemen]),
            new([8 * Riflemen], [8 * Riflemen, 2 * Kamikazes]),
        ],
    };

    public static readonly LevelPlan Meadow02 = new(Lands.Meadow02)
    {
        Towers = [MachineGun, WatcherTower, MachineGun],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -7, 7.5f)],
        ChestDrops = [(-3.5f, 5.5f), (6.5f, 4.5f), (3.5f, 22.5f)],
        Traps = [new(TrapSpots.Wire, 0, 18.5f)],
        Waves =
        [
            new([10 * Riflemen, 1 * Shotgunners], [10 * Riflemen, 1 * Shotgunners]),
            new([11 * Riflemen, 2 * Kamikazes], [10 * Riflemen, 3 * Shotgunners]),
            new([12 * Riflemen, 4 * Shotgunners], [12 * Riflemen, 4 * Shotgunners, 3 * Kamikazes]),
        ],
    };

    public static readonly LevelPlan Meadow03 = new(Lands.Meadow03)
    {
        Towers = [MachineGun, GrenadeLauncher, WatcherTower, MachineGun],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4, 6.5f), new(Chests.Gold, -3, 25)],
        ChestDrops = [(-6, 4), (6.5f, 13), (-2.5f, 19)],
        Traps = [new(TrapSpots.MineField, 1, 18)],
        Waves =
        [
            new([14 * Riflemen, 2 * Shotgunners], [13 * Riflemen, 2 * Shotgunners]),
            new([13 * Riflemen, 4 * Snipers], [12 * Riflemen, 9 * Drones]),
            new([15 * Riflemen, 6 * Shotgunners, 4 * Kamikazes], [15 * Riflemen, 5 * Shotgunners, 3 * Snipers]),
        ],
    };

    public static readonly LevelPlan Meadow04 = new(Lands.Meadow04)
    {
        Towers = [MachineGun, FlameThrower, WatcherTower, GrenadeLauncher],
        Chests = [new(Chests.Starting, 5.5f, 6), new(Chests.Later, 0, 6), new(Chests.Gold, -2, 26.5f)],
        ChestDrops = [(1, 11.5f), (-0.5f, 20.7f), (-7.5f, 10)],
        Waves =
        [
            new([11 * Riflemen, 2 * Shotgunners], [11 * Riflemen, 1 * Shotgunners]),
            new([10 * Riflemen, 2 * Snipers], [8 * Drones, 3 * Riflemen]),
            new([10 * Riflemen, 3 * Kamikazes], [9 * Riflemen, 2 * Grenadiers]),
            new([10 * Riflemen, 2 * Shotgunners, 1 * Motorcycles], [9 * Riflemen, 2 * Grenadiers, 1 * Motorcycles]),
        ],
    };

    public static readonly LevelPlan Meadow05 = new(Lands.Meadow05)
    {
        Towers = [MachineGun, SoldierBarrack, WatcherTower, FlameThrower, GrenadeLauncher],
        Chests = [new(Chests.Starting, -4, 5.5f), new(Chests.Later, -7, 17.3f), new(Chests.Gold, -4.5f, 25)],
        ChestDrops = [(-0.5f, 16), (0, 18.5f), (-0.7f, 21.3f)],
        Traps = [new(TrapSpots.Swamp, -2.5f, 11)],
        Waves =
        [
            new([8 * Riflemen], [8 * Riflemen, 2 * Shotgunners], [8 * Riflemen]),
            new([8 * Riflemen, 1 * Grenadiers], [7 * Shotgunners], [7 * Drones, 2 * Motorcycles]),
            new([8 * Riflemen, 4 * Kamikazes], [8 * Riflemen, 2 * Snipers], [8 * Riflemen, 2 * Motorcycles]),
            new([8 * Riflemen, 2 * Shotgunners], [4 * Riflemen, 1 * BossTanks], [8 * Riflemen, 2 * Grenadiers]),
        ],
    };
}
