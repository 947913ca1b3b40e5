namespace Gallery;

/// <summary>A wave has been cleared, and the squad takes the flag of a gate.</summary>
internal static class GateToOpen
{
    public static readonly Exhibit Exhibit = new("trial", "Gate", Build) { BestMoment = 4.4f };

    private static IEnumerable<Node> Build()
    {
        var gate = Gates.Template.Build();
        var squad = new Node("Lead")
        {
            Layer = Layer.Lead, LocalPosition = new Vector3(3.2f, 0, -4),
            Components =
            {
                new Body { Drag = 12.5f }, new BoxCollider(0.6f, 1, 0.6f), new SphereCollider(0.3f), new PointToFollow(),
                new ModelView { Model = SoldierKinds.Soldier.Figures.In(WeatherType.Default).Model },
            },
        };
        return
        [
            new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new("Camera")
            {
                LocalPosition = new Vector3(1.2f, 28, -21), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
            },
            new Canvas { Children = { FloatingSigns.Managers()[1] } },
            gate, squad,
            new("Story") { Components = { new Story(gate.Need<WaveGate>(), squad) } },
        ];
    }

    private sealed class Story(WaveGate gate, Node squad) : Component
    {
        protected override void Start()
        {
            gate.Initialize(2);
            Tweens.Delay(1, gate, static gate => gate.EnableFlagCapturing(null));
            squad.MoveZTo(-1.6f, 0.8f).SetDelay(0.6f);
        }
    }
}
