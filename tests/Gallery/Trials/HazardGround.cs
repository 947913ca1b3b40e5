using static Gallery.SquadGround;

namespace Gallery;

/// <summary>Dangerous ground and things that break, each alone, while a squad or a few enemies find out.</summary>
internal static class HazardGround
{
    private const float Lens = 20;

    private static readonly Vector3 ahead = new(BattleMap.Start.X, 0, BattleMap.Start.Y + 5);

    private static readonly LandPlan pond = new("Pond", Maps.Road, Biomes.WinterEvening) { Lakes = [new(0, 14.5f, 3, IsFrozen: true)] };

    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Crates under fire", Lands.Meadow01, [Steer(0.3f, 0, 1), Steer(0.9f, 0, 0)], static () => Row(Goods.Crate, Goods.RedBarrel, Goods.Haystack, Goods.Crate)),
        Of("Snowmen under fire", pond with { Lakes = [] }, [Steer(0.3f, 0, 1), Steer(0.9f, 0, 0)], static () => Row(SeasonalProps.Snowman, SeasonalProps.IceBlocks, SeasonalProps.Snowman)),
        Of("Fence and car", Lands.Meadow01, [], static () =>
        {
            Row(Barriers.Fence, CampLife.Lamp, Barriers.Fence);
            March(Foes.Cars.Template, 1, ahead + new Vector3(1.4f, 0, 11), ahead - new Vector3(-1.4f, 0, 8));
        }),
        Of("Snow ambush", pond with { Lakes = [] }, [Steer(0.5f, 0, 1), Steer(1.1f, 0, 0)], static () => Ambushes.Snow.Create(ahead + Vector3.UnitZ, Quaternion.Identity)),
        Of("Breaking ice", pond, [Steer(2, 0, 1), Steer(3.6f, 0, 0)], static () => March(Foes.Riflemen.Template, 7, ahead + new Vector3(0, 0, 9), ahead - new Vector3(0, 0, 6))),
    ];

    private static Exhibit Of(string name, LandPlan land, Moment[] script, Action open) => new("trial", name, () =>
    [
        .. SquadGround.Build(4, script, Lens, land), new("Purse") { Components = { new ResourcesStorage() } }, new("Opening") { Components = { new Opening(open) } },
    ]) { BestMoment = 4 };

    private static void Row(params Template<Node>[] props)
    {
        for (var i = 0; i < props.Length; i++)
            props[i].Create(ahead + new Vector3((i - (props.Length - 1) / 2f) * 1.9f, 0, 2), Turning.FromYaw(i * 12));
    }

    /// <summary>In single file, from one place to another.</summary>
    private static void March(ITemplate<Enemy> kind, int count, Vector3 from, Vector3 to)
    {
        var route = new List<Node> { new("From") { LocalPosition = from }, new("To") { LocalPosition = to } };
        foreach (var point in route)
            Scenes.Active.Add(point);
        for (var i = 0; i < count; i++)
        {
            var enemy = Pool.Take(kind, from + new Vector3(i % 2 - 0.5f, 0, i * 1.6f));
            enemy.Initialize();
            enemy.Respawn(false);
            enemy.SetMovementByPoints(route, i % 2 - 0.5f, false);
        }
    }

    private sealed class Opening(Action open) : Component
    {
        protected override void Start() => open();
    }
}
