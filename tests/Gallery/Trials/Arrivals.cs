namespace Gallery;

/// <summary>Enemies who are brought, by plane or by boat, who lie in wait, or who come for a word; and the plane that only drops bombs.</summary>
internal static class Arrivals
{
    private const float Lens = 24;

    private static readonly Vector3[] lane = [new(0, 0, 26), new(-4, 0, 17), new(3, 0, 9), new(0, 0, 3), default];

    private static readonly Vector3 ambush = new(BattleMap.Start.X, 0, BattleMap.Start.Y + 7);

    public static IEnumerable<Exhibit> Exhibits =>
    [
        new("trial", "Arrivals/Landing plane", () => Build(static (points, _) => Send(Enemies.LandingPlane, points))) { BestMoment = 6 },
        new("trial", "Arrivals/Landing boat", () => Build(Launch)) { BestMoment = 9 },
        new("trial", "Arrivals/Fire plane", () => Build(static (_, stage) => stage.Components.Add(new Bomber()))) { BestMoment = 5 },
        new("trial", "Arrivals/Ambush", static () =>
            [.. SquadGround.Build(4, Lens), new("Ambush") { Components = { new Opening(static () => Enemies.Ambush.Create(ambush, Quaternion.Identity)) } }])
        {
            BestMoment = 7,
        },
        new("trial", "Arrivals/Bandit", static () => [.. SquadGround.Build(4, [new(1, static _ => Threaten())], Lens, isAlone: true)])
        {
            BestMoment = 7,
        },
    ];

    /// <summary>He comes up to the squad, says what he has to say, and fights.</summary>
    private static void Threaten()
    {
        var place = new Node("Place") { LocalPosition = ambush - 2 * Vector3.UnitZ };
        Scenes.Active.Add(place);
        var bandit = Enemies.Bandit.Create(ambush + 4 * Vector3.UnitZ, Turning.FromYaw(180));
        bandit.Initialize();
        bandit.Respawn(false);
        bandit.OnParachuteLanded += () => bandit.Initialize(place, canShowBubble: true,
            static bandit => Tweens.Delay(1.5f, bandit, static bandit => bandit.ActivateFight()));
    }

    private static IEnumerable<Node> Build(Action<List<Node>, Node> arrive)
    {
        var points = lane.Select(static place => new Node("Point") { LocalPosition = place }).ToList();
        var stage = new Node("Stage");
        stage.Components.Add(new Opening(() => arrive(points, stage)));
        return
        [
            .. DrillField.Seen(new Vector3(0, 30, -13)),
            .. points,
            stage,
        ];
    }

    private static void Send(ITemplate<LandingPlaneUnit> template, List<Node> points)
    {
        var plane = Pool.Take(template, points[0].Position);
        plane.Initialize();
        plane.Respawn(false);
        plane.Setup(points);
    }

    private static void Launch(List<Node> points, Node stage)
    {
        var boat = Enemies.LandingBoat.Create(new Vector3(-8, 0, 26), Quaternion.Identity);
        boat.enemyPath = points[2..];
        boat.endBoatPlace = points[1];
        boat.Node.IsOn = true;
        boat.Initialize();
    }

    private sealed class Opening(Action action) : Component
    {
        protected override void Start() => action();
    }

    private sealed class Bomber : Component
    {
        protected override void Start()
        {
            var plane = Pool.Take(Enemies.FirePlane, new Vector3(-12, 0, 26));
            plane.playerTransform = new Node("Target") { LocalPosition = new Vector3(0, 0, 8) };
            Scenes.Active.Add(plane.playerTransform);
            plane.Initialize(EnemyShots.FireBomb, 4, 20, 2.5f, 0.3f);
        }
    }
}
