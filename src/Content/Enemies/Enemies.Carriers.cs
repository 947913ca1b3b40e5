namespace Content;

/// <summary>What brings enemies, and what attacks from above.</summary>
public static partial class Enemies
{
    private const int Seats = 6;

    /// <summary>Lets two groups of four riflemen out over the lane.</summary>
    public static readonly Template<LandingPlaneUnit> LandingPlane = new("Enemies/LandingPlane", static () =>
    {
        var plane = Flying(PlaneFigures.Landing);
        return new Node
        {
            Components =
            {
                new LandingPlaneUnit
                {
                    isDamagable = false, healthSettings = OnceOnly(), additionalDestroyDelay = 6,
                    planeTransform = plane, planeSpeed = 5, yOffsetForPlane = 7, startMoveLocalZOffset = 18, offsetForEndPoint = new Vector3(-26, 12, 14),
                    scaleUnitsAnimationInfo = new TweenAnimationInfo(0.3f, 0) { ease = Ease.OutBack },
                    minMaxOffsetForSpawn = new MinMaxVector3(new Vector3(-1.4f, 0, -1.4f), new Vector3(1.4f, 0, 1.4f)),
                    landingGenerationInfo = { Group(0.2f, 0.4f), Group(0.5f, 0.7f) },
                },
            },
            Children = { plane },
        };

        static LandingGenerationInfo Group(float from, float to) => new() { minMaxPathFactor = new(from, to), landingUnits = [Foes.Riflemen.Template], unitsCount = 4 };
    });

    /// <summary>Six riflemen cross the water in it. It needs a place to land, and a way from there.</summary>
    public static readonly Template<LandingBoatUnit> LandingBoat = new("Enemies/LandingBoat", static () =>
    {
        var figure = TransportFigures.LandingBoat;
        var ramp = new Node("Ramp") { Components = { new Joint { Bone = TransportFigures.More, Mode = JointMode.TurnsBone } } };
        var boat = new LandingBoatUnit
        {
            isDamagable = false, healthSettings = OnceOnly(), additionalDestroyDelay = 4,
            swimBoatAnimation = new TweenAnimationInfo(6, 0) { ease = Ease.OutQuad }, openDoorAnimation = new TweenAnimationInfo(1, 0) { ease = Ease.OutBack },
            doorTransform = ramp, openDoorAngle = 80,
        };
        boat.healthSettings.shouldDisableObject = true;
        var node = new Node
        {
            Components =
            {
                boat, new ModelView { Model = figure.Model }, new Animator { Figure = figure },
                new Speaker { Sound = MachineSounds.Boat, Loops = true, InWorld = 1, StartsByItself = true },
            },
            Children = { ramp },
        };
        AddCrew(boat, node);
        return node;
    });

    /// <summary>Sets the ground around the squad on fire.</summary>
    public static readonly Template<EnemyFirePlane> FirePlane = new("Enemies/FirePlane", static () =>
    {
        var (plane, body) = (Flying(PlaneFigures.Fire), new Body { IsBlended = true });
        return new Node
        {
            Components =
            {
                body,
                new EnemyFirePlane
                {
                    planeRigidbody = body, rollTransform = plane, yOffsetForPlane = 8, yBombOffsetFromPlane = -0.8f, speed = 14, rotateSpeed = 5,
                    maxRollAngle = 30, xOffsetForRollAngle = new MinMaxValue(1, 5), rollSpeed = 4, despawnDelayAfterLaunchBombs = 6,
                },
            },
            Children = { plane },
        };
    });

    /// <summary>Sends one after the start of some waves, from the given one on.</summary>
    public static EnemyFirePlaneController FirePlanes(int firstWave, int waves) => new()
    {
        planePrefab = FirePlane, availableWavesForLaunchPlane = [.. Enumerable.Range(firstWave, Math.Max(0, waves - firstWave + 1))],
        afterWaveLaunchDelay = new MinMaxValue(3, 6), spawnChance = 0.5f, startPlaneOffsetFromPlayer = 25,
        bulletPrefab = EnemyShots.FireBomb, bombsCount = 4, bombsDamage = 20, landBombsOffsetMaxRadius = 2.5f, landBombsDelay = 0.3f,
    };

    private static void AddCrew(LandingBoatUnit boat, Node node)
    {
        for (var i = 0; i < Seats; i++)
        {
            var seat = new Node("Seat") { LocalPosition = new Vector3(i % 2 - 0.5f, 0.55f, 1.7f - i / 2 * 0.8f) };
            node.Children.Add(seat);
            boat.enemySettings[seat] = new LandingEnemySettings(Foes.Riflemen.Template, i % 2 * 1.2f - 0.6f);
        }
    }

    private static HealthSettings OnceOnly() => new() { healthPoints = 1, canHeal = false, canRespawn = false };

    private static Node Flying(Figure figure) => new("Plane")
    {
        Components =
        {
            new ModelView { Model = figure.Model }, new Animator { Figure = figure },
            new Speaker { Sound = MachineSounds.Plane, Loops = true, InWorld = 1, StartsByItself = true },
        },
    };
}
