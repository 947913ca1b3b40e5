namespace Game.Tests;

/// <summary>A level's waves on an open field.</summary>
internal static class Column
{
    public static readonly Template<Enemy> Walker = Recruit("Walker"), Boss = Recruit("Boss", isBoss: true);

    /// <summary>Ready to be started. Without lanes everybody goes straight to the base.</summary>
    public static WaveController Prepare(params WaveInfo[] waves)
    {
        Field.Open();
        return Place(waves);
    }

    public static WaveController Place(params WaveInfo[] waves)
    {
        var home = new Node("Base");
        var controller = new WaveController { waveInfos = [.. waves] };
        Scenes.Active.Add(new Node { Components = { new Level(controller) } });
        Scenes.Active.Add(home);
        Scenes.Active.Add(new Node("Level") { Components = { controller } });
        controller.Initialize(home, out _);
        App.Frame(0);
        return controller;
    }

    public static WaveInfo Wave(params SpawnInfo[] entries) =>
        new() { miniWaves = { new MiniWave { pointsForEnemyMove = { Post() }, spawnSequence = [.. entries] } } };

    public static SpawnInfo Entry(float delay = 0, ITemplate<BaseUnit>? unit = null) => new() { unit = unit ?? Walker, spawnPosition = Post(), delay = delay };

    public static void KillAll(WaveController waves)
    {
        for (var i = waves.SpawnedInWaveUnits.Count - 1; i >= 0; i--)
            waves.SpawnedInWaveUnits[i].KillInstant();
    }

    /// <summary>The whole level.</summary>
    public static void End(bool isWon) => Level.End(isWon);

    private static Node Post() => new("Post") { LocalPosition = new Vector3(0, 0, 30) };

    private static Template<Enemy> Recruit(string name, bool isBoss = false) => new($"Enemies/{name}", () =>
    {
        var sight = new EnemyActivator();
        var health = new HealthSettings { healthPoints = 100, canHeal = false, canRespawn = false };
        var node = new Node
        {
            Layer = Layer.Enemy,
            Components =
            {
                new Body { Drag = 15.3f }, new CapsuleCollider(0.35f, 1.8f),
                new Enemy { enemyActivator = sight, speedCoefficient = 0.04f, healthSettings = health },
            },
            Children = { new Node("Sight") { Layer = Layer.EnemySight, Components = { new SphereCollider(5) { IsTrigger = true }, sight } } },
        };
        if (isBoss)
            node.Components.Add(new BossEnemyComponent());
        return node;
    });

    /// <summary>Runs a level with nothing but its waves.</summary>
    private sealed class Level : LevelManager
    {
        public Level(WaveController waves) => currentLevel = new SaveBaseLevel { waveController = waves };

        public static void End(bool isWon) => RaiseLevelPrepareEnd(isWon);

        protected override void Wake() { }

        protected override void Destroyed() { }
    }
}
