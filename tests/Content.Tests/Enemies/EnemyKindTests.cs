namespace Content.Tests;

public class EnemyKindTests
{
    /// <summary>All that come in waves.</summary>
    public static TheoryData<string> Kinds
    {
        get
        {
            AllContent.Register();
            var marching = Assets.All<Template<Enemy>>().Where(static kind => kind.Authored is { IsAmbush: false, isNeedMove: true });
            return [.. marching.Select(static kind => kind.ShortName)];
        }
    }

    /// <summary>All whom the game has, but for those who draw their guns only before the base.</summary>
    public static TheoryData<string> Fighters
    {
        get
        {
            AllContent.Register();
            return [.. Assets.All<ITemplate<Enemy>>().Where(static kind => kind.Authored is not (EnemyMedic or EnemyMiner)).Select(static kind => kind.Name)];
        }
    }

    /// <summary>Each kind alone. Its later lives begin after it was killed in a fight, frozen and enlarged, and on its way down.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryLifeIsLikeTheFirst(string name)
    {
        AllContent.Register();
        Road.Open();
        var kind = Assets.Get<Template<Enemy>>("Enemies/" + name);
        var first = Live(FightTheBase);
        Assert.Equal([], Differences(Live(enemy =>
        {
            enemy.Freeze(true);
            enemy.Changes.Give(kind, speed: 0.5f, damage: 2, size: 1.5f);
        })));
        End(Road.Send(kind));
        Assert.Equal([], Differences(Live(FightTheBase)));

        IEnumerable<string> Differences(List<string> life) => life.Except(first).Concat(first.Except(life));

        List<string> Live(Action<Enemy> act)
        {
            var enemy = Road.Send(kind);
            SquadField.Run(4);
            var state = Describe(enemy).ToList();
            act(enemy);
            End(enemy);
            return state;
        }
    }

    /// <summary>Each alone, within half a minute. Whoever marches comes to it, the others stand near, and a fortress has its guards.</summary>
    [Theory]
    [MemberData(nameof(Fighters))]
    public void WhoeverCanShootHurtsTheSquad(string name)
    {
        const float Way = 16, Near = 5.5f, Landing = 3, Seconds = 30;
        var squad = SquadField.Land(3);
        var soldiers = squad.AllCharacters;
        soldiers.ForEach(static soldier => soldier.Damage = 0);
        var place = squad.MainPointToFollow!.Node;
        var kind = Assets.Get<ITemplate<Enemy>>(name);
        var metres = kind.Authored is { isNeedMove: true } and not EnemyBandit ? Way : Near;
        var enemy = Pool.Take(kind, place.Position + new Vector3(0, 0, metres), Turning.FromYaw(180));
        enemy.Initialize();
        enemy.Respawn(false);
        enemy.SetMovementByPoints([place], 0, false);
        (enemy as EnemyBandit)?.ActivateFight();
        SquadField.Run(Landing);
        enemy.GetEnemyComponent<EnemyWithDefendEquipmentComponent>()?.DefendEquipment.KillInstant(); // until then he only walks
        Assert.True(Road.Wait(Seconds - Landing, () => soldiers.Exists(static soldier => soldier.CurrentHealth < soldier.MaxHealthPoints)));
    }

    /// <summary>But for those who give their lives for a single blow. Large ones take longer to bring down, so they must be worth it.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void NobodyHarmsTheBaseLessThanARifleman(string name)
    {
        const float Seconds = 20;
        if (name.EndsWith("Kamikaze", StringComparison.Ordinal))
            return;
        AllContent.Register();
        var least = Harm("Soldier");
        var harm = Harm(name);
        Assert.True(harm > 0.9f * least, $"{harm}, a rifleman {least}");

        static float Harm(string name)
        {
            Road.Open();
            FightTheBase(Road.Send(Assets.Get<Template<Enemy>>("Enemies/" + name)));
            var before = Road.Home.CurrentHealth;
            SquadField.Run(Seconds);
            return before - Road.Home.CurrentHealth;
        }
    }

    private static void FightTheBase(Enemy enemy)
    {
        var before = Road.Home.CurrentHealth;
        Assert.True(Road.Wait(60, () => Road.Home.CurrentHealth < before));
    }

    private static void End(Enemy enemy)
    {
        SquadField.Run(0.3f);
        enemy.KillInstant();
        Assert.False(enemy.IsAlive);
        Assert.True(Road.Wait(8, () => !enemy.Exists() || !enemy.Node.IsOn));
    }

    /// <summary>What it can do, and everything below it but what a move or chance decides.</summary>
    private static IEnumerable<string> Describe(Enemy enemy)
    {
        yield return $"{enemy.SpeedCoefficient:F4} {enemy.CurrentHealth} {enemy.Damage} {enemy.CanShoot} {enemy.IsMoving}";
        var queue = new Queue<(Node, string)>([(enemy.Node, "")]);
        while (queue.TryDequeue(out var next))
        {
            var (node, path) = next;
            if (node.Get<EffectHandler>() is { } effect)
            {
                if (effect.IsPlaying())
                    yield return $"{path}{node.Name} plays";
                continue;
            }
            var pose = node.Get<Joint>() is { Mode: not JointMode.TurnsBone } joint
                ? $"{joint.Mode}"
                : $"{node.LocalPosition:F2} {node.LocalAngles:F0} {node.LocalScale:F2}";
            yield return $"{path}{node.Name} {node.IsOn} {pose} {node.Get<Collider>()?.IsOn} {node.Get<Body>()?.IsKinematic}";
            foreach (var child in node.Children)
                queue.Enqueue((child, path + node.Name + "/"));
        }
    }
}
