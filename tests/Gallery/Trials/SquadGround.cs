namespace Gallery;

/// <summary>A squad on the first level's land: it steps out, is steered by a finger of its own, and fights those who only bear it. Then it is yours.</summary>
internal static class SquadGround
{
    private static readonly PlayerUnitType[] kinds =
    [
        PlayerUnitType.Soldier, PlayerUnitType.Sniper, PlayerUnitType.Shotgun, PlayerUnitType.MiniGun, PlayerUnitType.RocketBomber,
        PlayerUnitType.GrenadeBomber, PlayerUnitType.PlasmaGun, PlayerUnitType.Robot, PlayerUnitType.BoomerangThrower,
    ];

    private const float NearLens = 9;

    private static readonly Vector3[] targets =
        [new(-1, 0, 19), new(0.5f, 0, 19.6f), new(2, 0, 19), new(3.4f, 0, 19.8f), new(1.2f, 0, 21), new(6, 0, 15.5f), new(7, 0, 16.3f)];

    public static readonly Exhibit[] Exhibits = [Of(1), Of(4), Of(9), Of(1, NearLens), Of(4, NearLens)];

    /// <param name="lens">a narrow one comes nearer, to see whether feet slide</param>
    private static Exhibit Of(int members, float lens = 30) =>
        new("trial", lens == NearLens ? $"Squad of {members}, near" : $"Squad of {members}", () => Build(members, lens)) { BestMoment = 6 };

    public static IEnumerable<Node> Build(int members, float lens)
    {
        SaveManager.CardsSavedInfos = [.. kinds.Take(members).Select(static (kind, place) => new CardSavedInfo
        {
            characterType = kind, cardLevel = 1 + place, key = $"{kind}|{place}", isEquipped = true, fieldPlaceIndex = place,
        })];
        UnitCardsStorage.Clear();
        var camera = new Camera { Near = 10, Far = 120 };
        var brain = new CameraBrain();
        return
        [
            new("Land") { Components = { new Land(Lands.Meadow01) } },
            new("Rays") { Components = { new BatchRaycastManager() } },
            new("Camera") { Components = { camera, brain } },
            new("Cameras") { Components = { new CameraController { mainCamera = camera, brain = brain } } },
            new("Input") { Components = { new Pointers(), new TouchManager() } },
            Stick.Field(),
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            .. targets.Select(ShootingRange.Target),
            new("Squad") { Components = { new Leader(lens) } },
        ];
    }

    /// <summary>Lands the squad and leads it for the first seconds.</summary>
    private sealed class Leader(float lens) : Component, IFrameStep
    {
        private const int Finger = 9;

        private static readonly Vector2 thumb = new(540, 420);

        /// <summary>From these seconds after the landing on the stick points there.</summary>
        private static readonly (float From, Vector2 Stick)[] way =
        [
            (0.5f, new(0, 1)), (1.6f, new(1, 0.3f)), (2.4f, Vector2.Zero), (3.4f, new(-1, 0)), (4.6f, new(-0.4f, 1)), (6, Vector2.Zero), (9, new(0, -1)), (10, Vector2.Zero),
        ];

        private float time;
        private int next;
        private bool isLanded;

        protected override void Start()
        {
            var start = new Vector3(BattleMap.Start.X, 0, BattleMap.Start.Y);
            var squad = SquadTemplate.Controller.Create();
            squad.canReceiveDamage = true;
            foreach (var camera in squad.Node.GetAllBelow<VirtualCamera>())
                camera.Lens = lens;
            squad.PreInitialize(CameraController.Instance, WeatherType.Default, Node, start);
            PlayerController.OnCharactersLanded += () => isLanded = true;
            squad.Initialize(start, start + new Vector3(4, 0, -2), true, null);
        }

        void IFrameStep.FrameStep()
        {
            if (!isLanded || next == way.Length)
                return;
            time += Clock.FrameSeconds;
            if (time < way[next].From)
                return;
            var stick = way[next++].Stick;
            App.Post(() => Steer(stick));
        }

        /// <summary>A finger comes down in one frame, and moves in a later one.</summary>
        private static void Steer(Vector2 stick)
        {
            if (stick == Vector2.Zero)
            {
                Touches.Release(Finger, thumb);
                return;
            }
            if (Touches.All.Count == 0)
                Touches.Press(Finger, thumb);
            App.Post(() => Touches.Move(Finger, thumb + Vector2.Normalize(stick) * 150));
        }
    }
}
