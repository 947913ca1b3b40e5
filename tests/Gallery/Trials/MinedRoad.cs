namespace Gallery;

/// <summary>Targets walk into traps. A mine field is laid anew when it is empty.</summary>
internal static class MinedRoad
{
    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Mine field", Sow), Of("Barbed wire", () => Lay(Traps.Wire)), Of("Swamp", () => Lay(Traps.Swamp)), Of("Tripwire", () => Lay(Traps.Tripwire)),
        Of("Web trap", () => Lay(Traps.Web)),
    ];

    private static Exhibit Of(string name, Func<Node> trap) => new("trial", name, () => Build(trap())) { BestMoment = 4.2f };

    private static Node Sow()
    {
        var field = Traps.MineField.Build();
        field.Components.Add(new Sower(field.Need<MineField>()));
        return field;
    }

    private static Node Lay(ITemplate<BaseObstacle> template)
    {
        var trap = template.Build();
        trap.Need<BaseObstacle>().shouldWorkImmediate = true;
        return trap;
    }

    private static IEnumerable<Node> Build(Node trap) =>
    [
        new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
        new("Camera")
        {
            LocalPosition = new Vector3(0, 14, -9), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
        },
        new("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
        new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
        trap,
        .. Enumerable.Range(-1, 3).Select(static place =>
        {
            var target = ShootingRange.Target(new Vector3(place * 1.4f, 0, 5 + Math.Abs(place) * 1.5f));
            target.Components.Add(new Walk(target.Need<Enemy>()));
            return target;
        }),
    ];

    private sealed class Sower(MineField field) : Component
    {
        protected override void Start()
        {
            field.OnAllMinesExploded += () => field.CreateMines();
            field.CreateMines();
        }
    }

    private sealed class Walk(Enemy enemy) : Component, IPhysicsStep
    {
        private const float Push = 0.8f; // against a drag of 20

        void IPhysicsStep.PhysicsStep()
        {
            if (enemy is { IsAlive: true, CanShoot: true })
                enemy.Rigidbody!.AddVelocity(new Vector3(0, 0, -Push * enemy.Changes.Speed));
        }
    }
}
