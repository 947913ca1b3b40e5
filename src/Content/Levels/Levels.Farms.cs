using static Content.Foes;
using static Game.TowerUnitType;

namespace Content;

public static partial class Levels
{
    public static readonly LevelPlan Farm01 = new(Lands.Farm01)
    {
        Mode = ModeType.FarmMode,
        Towers = [MachineGun, WatcherTower, FlameThrower],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4.5f, 8.5f), new(Chests.Gold, 8.2f, 25)],
        Waves =
        [
            new([9 * Riflemen, 2 * Shotgunners], [8 * Riflemen, 2 * Shotgunners]),
            new([9 * Riflemen, 2 * Shotgunners], [9 * Riflemen, 1 * Cars]),
            new([9 * Riflemen, 3 * Kamikazes], [9 * Riflemen, 3 * Kamikazes, 1 * Tanks]),
        ],
    };

    /// <summary>Whoever comes here on the night before the feast has been dead for a while.</summary>
    public static readonly LevelPlan Farm02 = new(Lands.Farm02)
    {
        Mode = ModeType.FarmMode,
        AreZombies = true,
        Toughness = 0.85f,
        Towers = [MachineGun, GrenadeLauncher, PillBox],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4.5f, 7.7f), new(Chests.Gold, 9.2f, 27.4f)],
        Waves =
        [
            new([9 * Riflemen, 2 * Shotgunners], [9 * Riflemen, 2 * Shotgunners]),
            new([10 * Riflemen, 2 * Shotgunners], [10 * Riflemen, 2 * Flamethrowers]),
            new([9 * Riflemen, 2 * Grenadiers], [9 * Riflemen, 4 * Kamikazes]),
        ],
    };

    public static readonly LevelPlan Farm03 = new(Lands.Farm03)
    {
        Mode = ModeType.FarmMode,
        Toughness = 1.15f,
        Towers = [MachineGun, TeslaGun, WatcherTower],
        Chests = [new(Chests.Starting, 4, 6.5f), new(Chests.Later, -4, 5.2f), new(Chests.Gold, 8.2f, 29.3f)],
        Waves =
        [
            new([20 * Riflemen, 2 * ShieldedSoldiers]),
            new([18 * Riflemen, 4 * Flamethrowers]),
            new([18 * Riflemen, 2 * Tanks, 1 * Medics]),
        ],
    };
}
