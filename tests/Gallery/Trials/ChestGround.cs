using static Gallery.SquadGround;

namespace Gallery;

/// <summary>A soldier walks to a chest and waits until it opens.</summary>
internal static class ChestGround
{
    private static readonly Vector3 place = new(1.6f, 0, 12.5f);

    private static readonly Moment[] walking = [Steer(0.3f, 0, 1), Steer(0.85f, 0, 0)];

    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Chest", Chests.Starting), Of("Chest of gold", Chests.Gold), Of("Chest for an offer", Chests.Offered),
        Of("Chest from the sky", () => new Sky { fall = Chests.AfterWaves([]).fall }.Drop()),
    ];

    private static Exhibit Of(string name, ITemplate<BaseChest> chest) => Of(name, () => chest.Create(place, Turning.FromYaw(160)));

    private static Exhibit Of(string name, Action open) => new("trial", name, () =>
    [
        .. SquadGround.Build(1, walking, 14, isAlone: true), new("Purse") { Components = { new ResourcesStorage { LevelGoldMultiplier = 1 } } },
        new("Chest") { Components = { new Opening(open) } },
    ]) { BestMoment = 3 };

    private sealed class Opening(Action open) : Component
    {
        protected override void Start() => open();
    }

    private sealed class Sky : ChestSpawner
    {
        public void Drop()
        {
            Scenes.Active.Add(new Node("Sky") { Components = { this } });
            CreateChest(Chests.Dropped, place, Turning.FromYaw(160), Chests.Dropped.Authored.resourcesToDrop);
        }
    }
}
