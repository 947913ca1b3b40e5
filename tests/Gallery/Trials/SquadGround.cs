namespace Gallery;

/// <summary>Squads on the first level's land: they step out, and then something happens to them. Afterwards they are yours.</summary>
internal static class SquadGround
{
    private const float NearLens = 9;

    private static readonly PlayerUnitType[] kinds =
    [
        PlayerUnitType.Soldier, PlayerUnitType.Sniper, PlayerUnitType.Shotgun, PlayerUnitType.MiniGun, PlayerUnitType.RocketBomber,
        PlayerUnitType.GrenadeBomber, PlayerUnitType.PlasmaGun, PlayerUnitType.Robot, PlayerUnitType.BoomerangThrower,
    ];

    private static readonly Vector3[] targets =
        [new(-1, 0, 19), new(0.5f, 0, 19.6f), new(2, 0, 19), new(3.4f, 0, 19.8f), new(1.2f, 0, 21), new(6, 0, 15.5f), new(7, 0, 16.3f)];

    private static readonly Moment[] tour =
    [
        Steer(0.5f, 0, 1), Steer(1.6f, 1, 0.3f), Steer(2.4f, 0, 0), Steer(3.4f, -1, 0), Steer(4.6f, -0.4f, 1), Steer(6, 0, 0), Steer(9, 0, -1), Steer(10, 0, 0),
    ];

    private static readonly Moment[] falls =
        [new(0.5f, static squad => squad.AllCharacters[1].Kill(squad.AllCharacters[0])), new(1, static squad => squad.AllCharacters[2].KillInstant())];

    private static readonly Moment[] comeback =
        [new(0.5f, static squad => squad.KillAllPlayers()), new(2, static squad => squad.RespawnAllPlayers(squad.Position)), Steer(5.5f, 0, 1)];

    public static readonly Exhibit[] Exhibits =
    [
        Of("Squad of 1", 1, tour),
        Of("Squad of 4", 4, tour),
        Of("Squad of 9", 9, tour),
        Of("Squad of 4, near", 4, tour, NearLens),
        Of("Soldiers fall and come back", 4, falls, NearLens),
        Of("Squad comes back and rushes", 4, comeback),
        Of("Squad flies", 4, [new(0.5f, static squad => squad.ApplyJetpack(5)), Steer(2, 0.3f, 1), Steer(4, 0, 0)], 2 * NearLens),
        Of("Squad wins", 9, [new(0.5f, static squad => squad.Win())]),
    ];

    /// <param name="lens">a narrow one comes nearer, to see whether feet slide</param>
    private static Exhibit Of(string name, int members, Moment[] script, float lens = 30) =>
        new("trial", name, () => Build(members, script, lens)) { BestMoment = 6 };

    /// <summary>For whoever has other plans with it.</summary>
    public static IEnumerable<Node> Build(int members, float lens) => Build(members, tour, lens);

    public static Moment Steer(float from, float x, float y) => new(from, _ => App.Post(() => Thumb.Push(new Vector2(x, y))));

    /// <param name="land">the first level's, if none is given</param>
    /// <param name="isAlone">nobody stands there to be shot at</param>
    public static IEnumerable<Node> Build(int members, Moment[] script, float lens, LandPlan? land = null, bool isAlone = false)
    {
        SaveManager.CardsSavedInfos = [.. kinds.Take(members).Select(static (kind, place) => new CardSavedInfo
        {
            characterType = kind, cardLevel = 1 + place, key = $"{kind}|{place}", isEquipped = true, fieldPlaceIndex = place,
        })];
        UnitCardsStorage.Clear();
        var camera = new Camera { Near = 5, Far = 120 };
        var brain = new CameraBrain();
        return
        [
            new("Land") { Components = { new Land(land ?? Lands.Meadow01) } },
            new("Rays") { Components = { new BatchRaycastManager() } },
            new("Camera") { Components = { camera, brain } },
            new("Cameras") { Components = { new CameraController { mainCamera = camera, brain = brain } } },
            new("Input") { Components = { new Pointers(), new TouchManager() } },
            Stick.Field(),
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            .. isAlone ? [] : targets.Select(ShootingRange.Target),
            new("Squad") { Components = { new Director(script, lens) } },
        ];
    }

    /// <summary>What happens so many seconds after the landing.</summary>
    public readonly record struct Moment(float From, Action<PlayerController> Play);

    private sealed class Director(Moment[] script, float lens) : Component, IFrameStep
    {
        private PlayerController squad = null!;
        private float time;
        private int next;
        private bool isLanded;

        protected override void Start()
        {
            var start = new Vector3(BattleMap.Start.X, 0, BattleMap.Start.Y);
            squad = SquadTemplate.Controller.Create();
            squad.canReceiveDamage = true;
            foreach (var crowd in squad.CrowdInfos)
                crowd.overridenMainVirtualCamera?.Lens = lens;
            squad.PreInitialize(CameraController.Instance, WeatherType.Default, Node, start);
            PlayerController.OnCharactersLanded += () => isLanded = true;
            squad.Initialize(start, start + new Vector3(4, 0, -2), true, null);
        }

        void IFrameStep.FrameStep()
        {
            if (!isLanded || next == script.Length)
                return;
            time += Clock.FrameSeconds;
            if (time >= script[next].From)
                script[next++].Play(squad);
        }
    }

    /// <summary>Comes down in one frame, and moves in a later one.</summary>
    private static class Thumb
    {
        private const int Finger = 9;

        private static readonly Vector2 rest = new(540, 420);

        public static void Push(Vector2 stick)
        {
            if (stick == Vector2.Zero)
            {
                Touches.Release(Finger, rest);
                return;
            }
            if (Touches.All.Count == 0)
                Touches.Press(Finger, rest);
            App.Post(() => Touches.Move(Finger, rest + Vector2.Normalize(stick) * 150));
        }
    }
}
