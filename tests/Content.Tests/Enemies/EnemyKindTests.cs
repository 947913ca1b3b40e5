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

    /// <summary>But for those who first of all want to get to the base.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void WhoStandsInTheirWayIsHurt(string name)
    {
        var soldier = SquadField.Land(1).AllCharacters[0];
        var kind = Assets.Get<Template<Enemy>>("Enemies/" + name);
        if (kind.Authored is EnemyMedic or EnemyMiner || kind.Authored.GetEnemyComponent<EnemyWithDefendEquipmentComponent>() is not null)
            return;
        soldier.Damage = 0;
        var enemy = Pool.Take(kind, soldier.Position + new Vector3(0.5f, 0, 20));
        enemy.Initialize();
        enemy.Respawn(false);
        var end = new Node { LocalPosition = enemy.Position - new Vector3(0, 0, 40) };
        Scenes.Active.Add(end);
        enemy.SetMovementByPoints([end], 0, false);
        Assert.True(Road.Wait(40, () => soldier.CurrentHealth < soldier.MaxHealthPoints));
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
