namespace Content;

/// <summary>A battlefield of engine parts alone, for pictures and measurements: everybody fights, and nobody wins.</summary>
public static class Skirmish
{
    private const float CameraDegrees = 52, CameraMetres = 50;

    private static readonly LandPlan land = Lands.Meadow02;

    /// <summary>On the build spots of the map, and some more.</summary>
    private static readonly Vector2[] towers = [.. land.Map.Spots, new(-5, 7), new(5.5f, 9.5f), new(-6.5f, 17.5f), new(1.5f, 34), new(-4.5f, 31)];

    public static readonly SceneRecipe Scene = new("Skirmish", -1, Build);

    private static IEnumerable<Node> Build()
    {
        var lead = new SquadLead(land.Map);
        var pointers = new Pointers();
        var leadNode = new Node("Lead") { Position = new Vector3(BattleMap.Start.X, 0, BattleMap.Start.Y), Components = { lead } };
        return
        [
            new("Land") { Components = { new Land(land) } },
            leadNode,
            new("Camera") { Components = { new Camera { Far = 120 }, new CameraBrain() } },
            new("View")
            {
                LocalAngles = new Vector3(CameraDegrees, 0, 0),
                Components = { new VirtualCamera { Follow = leadNode, Offset = VirtualCamera.Above(CameraDegrees, CameraMetres) + Vector3.UnitZ * 3 } },
            },
            .. Squad(lead),
            .. towers.Select(Tower),
            Treasure.At(4, 6.5f),
            Treasure.At(-6, 20),
            Treasure.At(2.5f, 27),
            new("Horde") { Components = { new Horde(land.Map) } },
            Flyover.Over(land.Map),
            Stick.Field(),
            new Canvas { Children = { Purse.Show() } },
            new("Input") { Components = { pointers, new TouchManager { mainEventSystem = pointers } } },
        ];
    }

    private static IEnumerable<Node> Squad(SquadLead lead)
    {
        (Figure Figure, Template<EffectHandler> Flash)[] mates =
        [
            (SoldierFigures.Soldier, MuzzleEffects.Rifle), (SoldierFigures.Shotgun, MuzzleEffects.Shotgun), (SoldierFigures.MiniGun, MuzzleEffects.Minigun),
            (SoldierFigures.Sniper, MuzzleEffects.Sniper), (SoldierFigures.Soldier, MuzzleEffects.Rifle), (SoldierFigures.PlasmaGun, MuzzleEffects.Plasma),
            (SoldierFigures.RocketBomber, MuzzleEffects.Rocket), (SoldierFigures.Medic, MuzzleEffects.Rifle), (SoldierFigures.Shotgun, MuzzleEffects.Shotgun),
        ];
        return mates.Select((mate, number) => Soldiers.Mate(mate.Figure, mate.Flash, lead, number));
    }

    private static Node Tower(Vector2 place, int number)
    {
        (Figure Figure, Template<EffectHandler> Flash)[] kinds =
        [
            (TowerFigures.MachineGun, MuzzleEffects.MachineGun), (TowerFigures.LaserGun, MuzzleEffects.Laser), (TowerFigures.PillBox, MuzzleEffects.PillBox),
        ];
        var (figure, flash) = kinds[number % kinds.Length];
        return Soldiers.Tower(figure, flash, place);
    }
}
