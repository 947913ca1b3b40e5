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
}
