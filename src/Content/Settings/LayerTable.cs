using static Game.Layer;

namespace Content;

/// <summary>Who meets whom. No code asks for sides: this table decides who fights whom, and what each zone feels.</summary>
internal static class LayerTable
{
    private static readonly (int Layer, int[] Meets)[] solid =
    [
        (Layer.Ground, [SquadShot, EnemyShot, Pickup, Debris]),
        (Obstacle, [Lead, Squad, Vehicle, SquadShot, EnemyShot, Pickup, Debris]),
        (Rail, [Lead, Vehicle]),
        (Scenery, [Lead, Squad, Vehicle, SquadShot, EnemyShot]), // whoever comes in a wave would be held for ever
        (Fence, [Lead, Squad, Vehicle, Layer.EnemyVehicle, SquadShot, EnemyShot]),
        (Wreck, [Lead, Squad, Vehicle]),
        (Chasm, [Squad]),
        (Defence, [Lead, Squad, Vehicle, Layer.Enemy, Layer.EnemyVehicle, EnemyShot]), // round, so that nobody is held by it
        (Home, [Lead, Squad, Vehicle, EnemyShot]),
        (Vehicle, [Layer.Enemy, Layer.EnemyVehicle, EnemyShot]),
        (Squad, [Squad, EnemyShot]),
        (Layer.Enemy, [Layer.Enemy, Layer.EnemyVehicle, SquadShot]),
        (Layer.EnemyVehicle, [Layer.EnemyVehicle, SquadShot]),
        (BulletCollision, [SquadShot]),
    ];

    private static readonly (int Trigger, int[] Feels)[] triggers =
    [
        (SquadSight, [Layer.Enemy, Layer.EnemyVehicle, BulletCollision]),
        (EnemySight, [Squad, Vehicle, Defence, Home]),
        (LeadZone, [Lead]),
        (SquadZone, [Squad, Vehicle]),
        (EnemyZone, [Layer.Enemy, Layer.EnemyVehicle]),
        (UnitZone, [Squad, Vehicle, Layer.Enemy, Layer.EnemyVehicle]),
        (PathZone, [Lead, Layer.Enemy, Layer.EnemyVehicle]),
        (Water, [Squad, Layer.Enemy, BulletCollision, Pickup, Debris]),
    ];

    public static void Apply()
    {
        for (var layer = Default + 1; layer < Layers.Count; layer++)
            Layers.MeetOnly(layer);
        foreach (var (layer, others) in solid.Concat(triggers))
        {
            foreach (var other in others)
                Layers.Meet(layer, other);
        }
    }
}
