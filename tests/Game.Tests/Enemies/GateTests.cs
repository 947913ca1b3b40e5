namespace Game.Tests;

public class GateTests
{
    private readonly List<string> news = [];
    private WaveController waves = null!;

    /// <summary>Three waves: two gates after the first, none after the second, one after the last.</summary>
    [Fact]
    public void TheNextWaveWaitsForAllFlags()
    {
        var left = Gate(-8);
        var right = Gate(8);
        var last = Gate(20);
        Open(0, (1, [left, right]), (3, [last]));
        Clear();
        Assert.Equal("flags", Told());
        Capture(left, 0.5f);
        Assert.False(left.IsOpened);
        Field.Run(3); // away from it, the flag stays where it is
        Assert.False(left.IsOpened);
        Capture(left, 1.6f);
        Assert.Equal(("", true), (Told(), left.IsOpened));
        Capture(right, 2.2f);
        Assert.Equal("open False", Told());
        Clear();
        Assert.Equal("open False", Told());
        Clear();
        Capture(last, 2.2f);
        Assert.Equal("flags, open True", Told());
        Field.Run(1.5f);
        Assert.All([left, right, last], static gate => Assert.False(gate.gateCollider.IsOn));
    }

    [Fact]
    public void WhoComesBackFindsTheGatesOpenThatHeHasOpened()
    {
        var gates = new[] { Gate(-8), Gate(0), Gate(8) };
        Open(2, (1, [gates[0]]), (2, [gates[1]]), (3, [gates[2]]));
        Assert.Equal([true, true, false], gates.Select(static gate => gate.IsOpened));
        Assert.Equal([false, false, true], gates.Select(static gate => gate.triggerCollisionChecker.Node.IsOn));
        Assert.Equal("", Told());
    }

    /// <summary>Nobody waits until the last of them is far away.</summary>
    [Fact]
    public void TheEnemyIsLetThroughAShutGateThatCloses()
    {
        var gate = Gate(0);
        Open(0, (1, [gate]));
        var passage = new TriggerCollisionChecker();
        Scenes.Active.Add(new Node
        {
            LocalPosition = new Vector3(0, 0, 20),
            Components = { new SphereCollider(2) { IsTrigger = true }, passage, new GateKeeper { gate = gate, passage = passage } },
        });
        Expect(isAjar: false);
        var enemy = Field.Enemy(new Vector3(0, 0, 20));
        Expect(isAjar: true);
        enemy.Node.Position = new Vector3(0, 0, 30);
        Expect(isAjar: false);

        void Expect(bool isAjar)
        {
            Field.Run(2);
            Assert.Equal(isAjar, gate.gateCollider.Node.Layer == Layer.Wreck);
        }
    }

    private void Open(int cleared, params (int Wave, WaveGate[] Gates)[] gates)
    {
        Field.Open();
        LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo { waveIndex = cleared };
        waves = Column.Place([.. Enumerable.Range(0, 3).Select(static _ => Column.Wave(Column.Entry()))]);
        var controller = new WaveGatesController();
        foreach (var (wave, openedThen) in gates)
            controller.waveGateList[wave] = new WaveGateList { waveGates = [.. openedThen] };
        Scenes.Active.Add(new Node { Components = { controller } });
        foreach (var gate in gates.SelectMany(static entry => entry.Gates))
            Scenes.Active.Add(gate.Node);
        controller.Initialize(cleared + 1);
        WaveGatesController.OnFlagCaptureEnabled += () => news.Add("flags");
        WaveGatesController.OnGateOpened += isLast => news.Add($"open {isLast}");
        Field.Run(0.1f);
    }

    private void Clear()
    {
        waves.ForceStartWave();
        Field.Run(0.1f);
        Column.KillAll(waves);
        Field.Run(0.1f);
    }

    private string Told()
    {
        var told = string.Join(", ", news);
        news.Clear();
        return told;
    }

    /// <summary>The squad stands beside the flag for so long.</summary>
    private static void Capture(WaveGate gate, float seconds)
    {
        var lead = new Node
        {
            LocalPosition = gate.Node.Position, Components = { new Body(), new BoxCollider(0.6f, 1, 0.6f), new SphereCollider(0.3f), new PointToFollow() },
        };
        Scenes.Active.Add(lead);
        Field.Run(seconds);
        lead.Position = new Vector3(0, 0, -50);
        Field.Run(0.1f);
        lead.Destroy();
    }

    /// <summary>Its flag needs two seconds.</summary>
    private static WaveGate Gate(float x)
    {
        var zone = new TriggerCollisionChecker();
        var wall = new BoxCollider(1, 1, 1) { Centre = new Vector3(0, 20, 0) };
        var flag = new Node("Flag");
        var gate = new WaveGate
        {
            tutorialPoint = flag, gateViewPoint = flag, triggerCollisionChecker = zone, gateCollider = wall, delayDoDisableCollider = 1,
            flagRenderer = new ModelView { Model = new Model("Flag", static _ => { }) { Parts = 1 } }, flagTransform = flag, flagMoveAnimationInfo = new(1, 0),
        };
        _ = new Node
        {
            LocalPosition = new Vector3(x, 0, 0),
            Components = { gate, wall, gate.flagRenderer },
            Children = { flag, new Node("Zone") { Components = { new SphereCollider(2) { IsTrigger = true }, zone } } },
        };
        return gate;
    }
}
