/*
 * Measures what a step costs when 200 enemies of the real game walk, aim and fire at targets that
 * do not die. Measure opens the scene, runs it in, then times nine rounds of 1000 steps and
 * reports the medians, with two more figures that show whether there was a fight at all. Open
 * places ground, player, targets and enemies; Send gives each enemy a Blank in place of its bullet
 * controller, which counts the shots and makes no bullets.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>
/// 200 riflemen, as waves send them, who walk up and down among nine targets, see them, aim and fire. Their bullets are left out.
/// </summary>
internal sealed class FightingEnemies : IBenchmark
{
    private const int Count = 200, Targets = 9, Rounds = 9, WarmUp = 2000, Steps = 1000;

    public IEnumerable<(string, double)> Measure()
    {
        Open();
        Run(WarmUp);
        var micros = new double[Rounds];
        var bytes = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            // Read right around the run, so the benchmark's own arrays are not counted. It covers
            // this thread only, and not what others allocate.
            var before = GC.GetAllocatedBytesForCurrentThread();
            micros[round] = Run(Steps);
            bytes[round] = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
        }
        yield return ("step_us", micros.Median());
        yield return ("step_bytes", bytes.Median());
        yield return ("fighting", Scenes.FindAll<Enemy>().Count(static enemy => enemy.IsInFight));
        // The counter also ran during the warm-up, so the time must include it: 2000 + 9 × 1000 =
        // 11,000 steps.
        yield return ("shots_per_second", Blank.Shots / ((WarmUp + Rounds * Steps) * Clock.PhysicsStep));
    }

    /// <summary>
    /// Returns the mean microseconds of a step. Each frame is handed just one physics step of time.
    /// </summary>
    private static double Run(int steps)
    {
        var start = Stopwatch.GetTimestamp();
        for (var step = 0; step < steps; step++)
            App.Frame(Clock.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / steps;
    }

    private static void Open()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        // Two metres thick and centred one metre down, so that its top is at height 0.
        Scenes.Active.Add(new Node { Layer = Layer.Ground, Components = { new BoxCollider(100, 2, 100) { Centre = new Vector3(0, -1, 0) } } });
        Scenes.Active.Add(new Node { Components = { new PlayerController { canReceiveDamage = true } } });
        for (var i = 0; i < Targets; i++)
            AddTarget(new Vector3(i % 3 * 5 - 5, 0, i / 3 * 5 - 5));
        // Ten rows of twenty, a metre apart: enemy 45 stands at x = -4.5 and z = -2.5, in among
        // the targets.
        for (var i = 0; i < Count; i++)
            Send(new Vector3(i % 20 - 9.5f, 0, i / 20 - 4.5f));
    }

    private static void AddTarget(Vector3 place)
    {
        // So much health, and no healing, keeps the targets alive through the run, so the load
        // does not fade.
        var target = new Target { healthSettings = new HealthSettings { healthPoints = 1e9f, canHeal = false } };
        Scenes.Active.Add(new Node
        {
            Layer = Layer.Squad, LocalPosition = place,
            Components = { new Body { IsKinematic = true }, new CapsuleCollider(0.35f, 1.8f), target, new UnitDataBehaviour() },
        });
        target.Initialize();
    }

    /// <summary>Each goes round a square of its own.</summary>
    private static void Send(Vector3 place)
    {
        var enemy = Pool.Take(Foes.Riflemen.Template, place);
        var muzzle = enemy.bulletController!.Node;
        // The swap comes before Initialize, and the new controller goes on the old one's node, so
        // shots still start at the muzzle.
        enemy.bulletController = new Blank();
        muzzle.Components.Add(enemy.bulletController);
        enemy.Initialize();
        enemy.Respawn(true);
        var route = new List<Node>();
        // The corners lie 4 m out from the start on both axes, which makes a looped square with
        // sides of 8 m.
        foreach (var (x, z) in ((float, float)[])[(4, 4), (-4, 4), (-4, -4), (4, -4)])
        {
            var point = new Node { LocalPosition = place + new Vector3(x, 0, z) };
            Scenes.Active.Add(point);
            route.Add(point);
        }
        (enemy.isCustomMovementInfoUsed, enemy.customMoveByPointsInfo) =
            (
                true,
                new Enemy.CustomMoveByPointsInfo { points = route, isNeedCheckPoints = true, isLooped = true, threshHold = 0.8f, nextPointThreshHold = 0.8f });
    }

    private sealed class Target : BaseUnit;

    private sealed class Blank : BaseBulletController
    {
        public static int Shots { get; private set; }

        public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
        {
            Shots++;
            // Reports success, so to the caller the shot was fired.
            return true;
        }
    }
}
