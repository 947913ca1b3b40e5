using System.Diagnostics;

namespace Benchmarks;

/// <summary>300 bullets among 200 enemies: what they cost while they fly over them, and what a shot costs from the trigger to the damage.</summary>
internal sealed class Bullets : IBenchmark
{
    private const int Enemies = 200, InFlight = 300, Round = 50, Rounds = 41;
    private const float OverHeads = 2.5f, ChestHigh = 1;

    private readonly Bullet[] flying = new Bullet[InFlight];
    private BulletController gun = null!;
    private BaseUnit? shooter;

    public IEnumerable<(string, double)> Measure()
    {
        Open();
        MeasureRound(); // the first bullets are made, all later ones come from the pool
        var rounds = Enumerable.Range(0, Rounds).Select(_ => MeasureRound()).ToArray();
        yield return ("flight_us", rounds.Select(static round => round.Flight).Median());
        yield return ("shot_us", rounds.Select(static round => round.Shot).Median());
        yield return ("bytes", rounds.Sum(static round => round.Bytes));
    }

    private (double Flight, double Shot, long Bytes) MeasureRound()
    {
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var idle = Run(Round);
        Shoot(OverHeads);
        App.Frame(Clock.PhysicsStep);
        var flight = Run(Round) - idle;
        foreach (var bullet in flying)
            bullet.Kill();
        var start = Stopwatch.GetTimestamp();
        Shoot(ChestHigh);
        var shots = Stopwatch.GetElapsedTime(start).TotalMicroseconds + (Run(Round) - idle) * Round;
        return (flight, shots / InFlight, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    /// <summary>Microseconds a step.</summary>
    private static double Run(int steps)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < steps; i++)
            App.Frame(Clock.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / steps;
    }

    private void Shoot(float height)
    {
        for (var i = 0; i < InFlight; i++)
        {
            var start = new Vector3(i % 20 - 10, height, -5 - i / 20 * 0.5f);
            flying[i] = gun.FireBullet(start, Vector3.UnitZ, shooter, 1, false, float.MaxValue, 0)!;
        }
    }

    private void Open()
    {
        App.Reset(new AppOptions { Seed = 1 });
        AllContent.Register();
        gun = new BulletController { CurrentBulletPrefab = SquadShots.Bullet };
        Scenes.Active.Add(new Node { Components = { new PlayerController { canReceiveDamage = true } } });
        Scenes.Active.Add(new Node { Components = { gun } });
        for (var i = 0; i < Enemies; i++)
        {
            var enemy = new Enemy { enemyActivator = new EnemyActivator(), healthSettings = new HealthSettings { healthPoints = 1e9f, canHeal = false } };
            Scenes.Active.Add(new Node
            {
                Layer = Layer.Enemy,
                LocalPosition = new Vector3(i % 20 - 10, 0, i / 20 * 2),
                Components = { new Body { Drag = 15.3f }, new CapsuleCollider(0.35f, 1.8f), enemy.enemyActivator, enemy },
            });
            enemy.Initialize();
            shooter ??= enemy;
        }
    }
}
