namespace Gallery;

/// <summary>What the fallen leave: it bursts out of them, rolls, and flies to whoever is near.</summary>
internal static class Spoils
{
    public static readonly Exhibit Exhibit = new("trial", "Spoils", Build) { BestMoment = 1.2f };

    private static IEnumerable<Node> Build()
    {
        var soldier = SoldierKinds.Soldier.Figures.In(WeatherType.Default);
        return
        [
            new("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(80, 2, 80) { Centre = new Vector3(0, -1, 0) } } },
            new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new("Camera")
            {
                LocalPosition = new Vector3(0, 14, -10), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
            },
            new("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
            new("Purse") { Components = { new ResourcesStorage { LevelMoneyMultiplier = 1, LevelSteelMultiplier = 1, LevelGoldMultiplier = 1 } } },
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
            new("Collector")
            {
                Layer = Layer.Squad, LocalPosition = new Vector3(0, 0, -1.4f),
                Components =
                {
                    new Body { IsKinematic = true }, new CapsuleCollider(0.35f, 1.8f), new Collector(),
                    new ModelView { Model = soldier.Model }, new Animator { Figure = soldier },
                },
            },
            new("Fallen") { LocalPosition = new Vector3(0, 0, 1.2f), Components = { new Graveyard() } },
        ];
    }

    private sealed class Collector : Component, IResourceCollector
    {
        public Node RecoursesNotificationParent => Node;
        public bool CanCollect => true;

        public int MultiplyResourceAmount(int amount) => amount;
    }

    /// <summary>One soldier after the other stands up and falls.</summary>
    private sealed class Graveyard : Component, IFrameStep
    {
        private const float SecondsOfLife = 0.3f, SecondsBetween = 1.5f;

        private Enemy? victim;
        private float wait;

        void IFrameStep.FrameStep()
        {
            wait -= Clock.FrameSeconds;
            if (wait > 0)
                return;
            if (victim is { IsAlive: true })
            {
                victim.Hit(null, 1000, false);
                wait = SecondsBetween;
                return;
            }
            victim = Pool.Take(Foes.Riflemen.Template, Node.Position);
            victim.Initialize();
            victim.Respawn(true);
            wait = SecondsOfLife;
        }
    }
}
