using System.Diagnostics;

namespace Benchmarks;

/// <summary>200 enemies who walk, 9 soldiers and 12 more at fixed posts: all aim, see, turn and fire by the game's own rules, without bullets.</summary>
internal sealed class Units : IBenchmark
{
    private const int Enemies = 200, Soldiers = 9, Posts = 12, WarmUp = 1000, Steps = 3000;

    public IEnumerable<(string, double)> Measure()
    {
        Open();
        for (var i = 0; i < WarmUp; i++)
            App.Frame(Clock.PhysicsStep);
        var (bytes, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
        for (var i = 0; i < Steps; i++)
            App.Frame(Clock.PhysicsStep);
        yield return ("step_us", Stopwatch.GetElapsedTime(start).TotalMicroseconds / Steps);
        yield return ("step_bytes", (double)(GC.GetAllocatedBytesForCurrentThread() - bytes) / Steps);
        yield return ("shots", Gun.Shots);
    }

    private static void Open()
    {
        App.Reset(new AppOptions { Seed = 1 });
        AllContent.Register();
        Scenes.Active.Add(new Node { Layer = Layer.Ground, Components = { new BoxCollider(100, 2, 100) { Centre = new Vector3(0, -1, 0) } } });
        Scenes.Active.Add(new Node { Components = { new PlayerController { canReceiveDamage = true } } });
        for (var i = 0; i < Enemies; i++)
            Add(new Enemy(), Foes.Riflemen.Figure, Layer.Enemy, new Vector3(i % 20 - 10, 0, 12 + i / 20), 15.3f);
        for (var i = 0; i < Soldiers + Posts; i++)
            Add(new BasePlayer(), SoldierKinds.Soldier.Figures, Layer.Squad, new Vector3(i % 7 * 2 - 6, 0, i / 7 * 2), 20);
    }

    private static void Add(BaseCharacter unit, Figure figure, int layer, Vector3 place, float drag)
    {
        var fighter = new Fighter(figure, null, null);
        fighter.Muzzle.Components.Add(new Gun());
        fighter.Lead(unit);
        CharacterActivator sight = unit is BasePlayer player
            ? player.playerActivator = new PlayerActivator()
            : ((Enemy)unit).enemyActivator = new EnemyActivator();
        unit.fireRate = 2;
        unit.healthSettings.healthPoints = 1e9f;
        unit.healthSettings.canHeal = false;
        var isSquad = unit is BasePlayer;
        Scenes.Active.Add(new Node
        {
            Layer = layer,
            LocalPosition = place,
            Components = { new Body { Drag = drag }, new CapsuleCollider(0.35f, 1.8f), unit, new March(unit, place) },
            Children =
            {
                fighter.Model,
                new Node
                {
                    Layer = isSquad ? Layer.SquadSight : Layer.EnemySight, Components = { new SphereCollider(isSquad ? 8 : 6) { IsTrigger = true }, sight },
                },
            },
        });
        unit.Initialize();
    }

    private sealed class March(BaseCharacter unit, Vector3 place) : Component, IPhysicsStep
    {
        private float time;

        void IPhysicsStep.PhysicsStep()
        {
            time += Clock.PhysicsStep;
            unit.MoveCharacter(place + new Vector3(0, 0, 8 * MathF.Sin(time / 3)), 0, false, true);
        }
    }

    private sealed class Gun : BaseBulletController
    {
        public static int Shots { get; private set; }

        public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
        {
            Shots++;
            targetUnit?.BulletCollided(character, bulletDamage, isCritical);
            return true;
        }
    }
}
