using System.Diagnostics;

namespace Benchmarks;

/// <summary>What 12 towers cost among 200 enemies who walk about between rocks: in each step they choose anew, turn and aim, but do not fire.</summary>
internal sealed class Towers : IBenchmark
{
    private const int Enemies = 200, Rocks = 60, WarmUp = 1000, Steps = 3000;

    public IEnumerable<(string, double)> Measure()
    {
        Run([.. TowerKinds.All.Select(static kind => kind.Unit)]); // compiles what is to be measured
        var (with, bytes) = Run([.. from kind in TowerKinds.All where kind != TowerKinds.SoldierBarrack select kind.Unit, TowerKinds.MachineGun.Unit]);
        var (without, _) = Run([]);
        yield return ("step_us", with - without);
        yield return ("step_bytes", bytes);
    }

    private static (double Microseconds, double Bytes) Run(Template<BaseUnit>[] towers)
    {
        App.Reset(new AppOptions { Seed = 1 });
        AllContent.Register();
        Scenes.Active.Add(new Node { Components = { new PlayerController { CanShot = false } } });
        for (var i = 0; i < Rocks; i++)
            Place(Layer.Obstacle, Dice.Game.Between(new Vector3(-10, 0, -4), new Vector3(10, 0, 26)), new BoxCollider(1, 1.5f, 1));
        for (var i = 0; i < Enemies; i++)
            AddEnemy(new Vector3(i % 10 * 2 - 9, 0, i / 10 * 1.5f - 3));
        for (var i = 0; i < towers.Length; i++)
            towers[i].Create(new Vector3(i % 3 * 7 - 7, 0, i / 3 * 7), Quaternion.Identity).Initialize();
        foreach (var tower in Scenes.FindAll<AngledTower>())
            tower.activator.dontChangeEnemyBeforeKill = false;
        Step(WarmUp, null);
        var times = new double[Steps];
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(Steps, times);
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        return (times.Median(), (double)bytes / Steps);
    }

    private static void Step(int count, double[]? times)
    {
        for (var i = 0; i < count; i++)
        {
            var start = Stopwatch.GetTimestamp();
            App.Frame(Clock.PhysicsStep);
            if (times is not null)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }
    }

    /// <summary>He walks and sees nobody.</summary>
    private static void AddEnemy(Vector3 place)
    {
        var enemy = new Enemy { enemyActivator = new EnemyActivator(), healthSettings = new HealthSettings { healthPoints = 1e9f, canHeal = false } };
        Place(Layer.Enemy, place, new Body { Drag = 15.3f }, new CapsuleCollider(0.35f, 1.8f), enemy.enemyActivator, enemy, new Stroll());
        enemy.Initialize();
    }

    private static void Place(int layer, Vector3 at, params ReadOnlySpan<Component> components)
    {
        var node = new Node { Layer = layer, LocalPosition = at };
        node.Components.Add(components);
        Scenes.Active.Add(node);
    }

    private sealed class Stroll : Component, IPhysicsStep
    {
        private readonly Vector3 way = Dice.Game.Between(new Vector3(-0.6f, 0, -0.6f), new Vector3(0.6f, 0, 0.6f));
        private Body body = null!;
        private float time;

        protected override void Wake() => body = Node.Need<Body>();

        void IPhysicsStep.PhysicsStep()
        {
            time += Clock.PhysicsStep;
            body.AddVelocity(way * MathF.Cos(time));
        }
    }
}
