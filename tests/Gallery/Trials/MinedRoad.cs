namespace Gallery;

/// <summary>Targets walk into a mine field, which is laid anew when it is empty.</summary>
internal static class MinedRoad
{
    public static readonly Exhibit Exhibit = new("trial", "Mine field", Build) { BestMoment = 4.2f };

    private static IEnumerable<Node> Build()
    {
        var field = Mines.Field.Build();
        field.Components.Add(new Sower(field.Need<MineField>()));
        return
        [
            new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new("Camera")
            {
                LocalPosition = new Vector3(0, 14, -9), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
            },
            new("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            field,
            .. Enumerable.Range(-1, 3).Select(static place =>
            {
                var target = ShootingRange.Target(new Vector3(place * 1.4f, 0, 5 + Math.Abs(place) * 1.5f));
                target.Components.Add(new Walk(target.Need<Enemy>()));
                return target;
            }),
        ];
    }

    private sealed class Sower(MineField field) : Component
    {
        protected override void Start()
        {
            field.OnAllMinesExploded += field.CreateMines;
            field.CreateMines();
        }
    }

    private sealed class Walk(Enemy enemy) : Component, IPhysicsStep
    {
        private const float Push = 0.8f; // against a drag of 20

        void IPhysicsStep.PhysicsStep()
        {
            if (enemy is { IsAlive: true, CanShoot: true })
                enemy.Rigidbody!.AddVelocity(new Vector3(0, 0, -Push));
        }
    }
}
