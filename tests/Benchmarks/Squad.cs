using System.Diagnostics;

namespace Benchmarks;

/// <summary>Nine soldiers who run to and fro before 200 enemies: all that a step costs more because they are there.</summary>
internal sealed class Squad : IBenchmark
{
    private const int Enemies = 200, WarmUp = 1000, Rounds = 15, Steps = 1000;

    private static readonly Vector3 start = new(0, 0, 4);
    private static readonly Vector2 thumb = new(540, 420);

    private int step;

    public IEnumerable<(string, double)> Measure()
    {
        Open();
        var (without, _) = Time();
        var squad = Land();
        squad.CanShot = false;
        var (aiming, _) = Time();
        squad.CanShot = true;
        var (firing, bytes) = Time();
        yield return ("squad_us", aiming - without);
        yield return ("firing_squad_us", firing - without);
        yield return ("bytes_per_step", bytes);
    }

    /// <summary>Microseconds and bytes of one step.</summary>
    private (double, double) Time()
    {
        Run(WarmUp);
        var times = new double[Rounds];
        var bytes = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            var (before, begun) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            Run(Steps);
            times[round] = Stopwatch.GetElapsedTime(begun).TotalMicroseconds / Steps;
            bytes[round] = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
        }
        return (times.Median(), bytes.Median());
    }

    private void Run(int steps)
    {
        for (var end = step + steps; step < end; step++)
        {
            Touches.Move(1, thumb + new Vector2(step / 100 % 2 == 0 ? 150 : -150, 0));
            App.Frame(Clock.PhysicsStep);
        }
    }

    private static void Open()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        var ground = new BoxCollider(100, 2, 100) { Centre = new Vector3(0, -1, 0) };
        Scenes.Active.Add(new Node { Layer = Layer.Ground, Components = { ground, new BatchRaycastManager() } });
        Scenes.Active.Add(new Node { Components = { new CameraController(), new Pointers() } });
        Scenes.Active.Add(Stick.Field());
        Touches.Press(1, thumb);
        for (var i = 0; i < Enemies; i++)
        {
            var target = new Enemy { enemyActivator = new EnemyActivator(), healthSettings = new HealthSettings { healthPoints = 1e9f, canHeal = false } };
            Scenes.Active.Add(new Node
            {
                Layer = Layer.Enemy,
                LocalPosition = new Vector3(i % 20 - 10, 0, 9 + i / 20),
                Components = { new Body { IsKinematic = true }, new CapsuleCollider(0.35f, 1.8f), target, target.enemyActivator },
            });
            target.Initialize();
        }
    }

    private static PlayerController Land()
    {
        UnitCardsStorage.UnitsCards.Clear();
        for (var place = 0; place < 9; place++)
        {
            UnitCardsStorage.UnitsCards.Add(new CardSavedInfo
            {
                characterType = PlayerUnitType.Soldier, cardLevel = 1, isEquipped = true, fieldPlaceIndex = place,
            });
        }
        var squad = SquadTemplate.Controller.Create();
        var root = new Node("Squad");
        Scenes.Active.Add(root);
        squad.canReceiveDamage = true;
        squad.PreInitialize(CameraController.Instance, WeatherType.Default, root, start);
        squad.Initialize(start, start, false, null);
        return squad;
    }
}
