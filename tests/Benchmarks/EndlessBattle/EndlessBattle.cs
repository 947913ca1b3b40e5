namespace Benchmarks;

/// <summary>
/// A battle of the real game that nobody wins: nine soldiers who run to and fro, a dozen towers and 200 enemies. Who fights for the player bears
/// everything, and for each enemy who falls another one comes.
/// </summary>
internal static class EndlessBattle
{
    private const int Count = 200;

    /// <summary>The dead are back in the pool before the next ones fall, and in the end the air is full of shots again.</summary>
    private const int StepsBetweenFalls = 1000, StepsAfterFalls = 40_000;

    /// <summary>Of each kind that lie about. The oldest go.</summary>
    private const int Drops = 20;

    public static readonly SceneRecipe Scene = new("Endless battle", -1, Build);

    private static readonly LandPlan land = Lands.Meadow02;

    /// <summary>Those of the map, and some more.</summary>
    private static readonly Vector2[] spots = [.. land.Map.Spots, new(-5, 7), new(5.5f, 9.5f), new(-6.5f, 17.5f), new(1.5f, 34), new(-4.5f, 31)];

    private static readonly TowerKind[] towers =
        [.. TowerKinds.All.Where(static kind => kind != TowerKinds.SoldierBarrack), TowerKinds.MachineGun, TowerKinds.PillBox];

    private static readonly PlayerUnitType[] soldiers =
    [
        PlayerUnitType.Soldier, PlayerUnitType.Sniper, PlayerUnitType.Shotgun, PlayerUnitType.MiniGun, PlayerUnitType.RocketBomber,
        PlayerUnitType.GrenadeBomber, PlayerUnitType.PlasmaGun, PlayerUnitType.Robot, PlayerUnitType.Soldier,
    ];

    /// <summary>
    /// Runs until everybody has fallen once: a soldier's first death makes what his later ones use again. Those who take his place are new ones,
    /// so they fall, too.
    /// </summary>
    public static void WarmUp()
    {
        AllContent.Register();
        App.Start(new AppOptions { Seed = 1 }, Scene);
        for (var fall = 0; fall < 3; fall++)
        {
            Run(StepsBetweenFalls);
            foreach (var enemy in Scenes.FindAll<Enemy>())
                enemy.KillInstant();
        }
        Run(StepsAfterFalls);
    }

    public static void Run(int steps)
    {
        for (var step = 0; step < steps; step++)
            App.Frame(Clock.PhysicsStep);
    }

    private static IEnumerable<Node> Build()
    {
        SaveManager.CardsSavedInfos = [.. soldiers.Select(static (kind, place) => new CardSavedInfo
        {
            characterType = kind, cardLevel = 1, key = $"{kind}|{place}", isEquipped = true, fieldPlaceIndex = place,
        })];
        UnitCardsStorage.Clear();
        Pool.Limit(Pickups.Steel, Drops);
        Pool.Limit(Pickups.Money, Drops);
        var camera = new Camera { Far = 120 };
        var brain = new CameraBrain();
        return
        [
            new("Land") { Components = { new Land(land) } },
            new("Managers")
            {
                Components = { new BatchRaycastManager(), new ResourcesStorage(), new RewardTicketUser(), new UpdateController(), new TimeManager() },
            },
            new("Camera") { Components = { camera, brain, new CameraController { mainCamera = camera, brain = brain } } },
            new("Input") { Components = { new Pointers(), new TouchManager() } },
            Stick.Field(),
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            new("Squad") { Components = { new SquadOnPatrol() } },
            .. spots.Zip(towers, static (spot, tower) => Place(tower, spot)),
            .. land.Map.Lanes.Select(static lane => new Node("Lane") { Components = { new Horde(lane[1..], Count / land.Map.Lanes.Length) } }),
        ];
    }

    private static Node Place(TowerKind kind, Vector2 at)
    {
        var tower = kind.Unit.Build();
        (tower.LocalPosition, tower.LocalRotation) = (new Vector3(at.X, 0, at.Y), Turning.FromYaw(land.Map.YawTowardsLane(at, kind.FirstStar.Radius)));
        tower.Need<BaseDefender>().isInitializeOnStart = true;
        return tower;
    }
}
