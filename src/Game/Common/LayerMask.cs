/*
 * Gathers layers into bit sets, in which layer n is bit n, so that one number tells a search what
 * to meet.
 */
namespace Game;

/// <summary>Whom rays, blasts and blows look for.</summary>
public static class LayerMask
{
    /// <summary>
    /// Unsigned because Layer.Home is 31, the top bit. Foes is bits 9, 10 and 11: 512 + 1024 + 2048
    /// = 3584.
    /// </summary>
    public const uint
        Ground = 1u << Layer.Ground,
        Sight = 1u << Layer.Obstacle,
        Barriers = 1u << Layer.Obstacle | 1u << Layer.Scenery | 1u << Layer.Fence | 1u << Layer.Defence | 1u << Layer.Home | 1u << Layer.Wreck,
        Foes = 1u << Layer.Enemy | 1u << Layer.EnemyVehicle | 1u << Layer.BulletCollision,
        Friends = 1u << Layer.Squad | 1u << Layer.Vehicle | 1u << Layer.Defence | 1u << Layer.Home,
        FoesAndScenery = Foes | 1u << Layer.Scenery,
        FriendsAndScenery = Friends | 1u << Layer.Scenery,
        Soldiers = 1u << Layer.Squad | 1u << Layer.Enemy | 1u << Layer.BulletCollision,
        Menu = 1u << Layer.MenuPlace | 1u << Layer.MenuUnit | 1u << Layer.Ground;
}
