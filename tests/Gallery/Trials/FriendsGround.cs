using static Gallery.SquadGround;

namespace Gallery;

/// <summary>What helps the squad beside its vehicles, each at work.</summary>
internal static class FriendsGround
{
    private static readonly Vector3 place = new(0, 0, 12.5f);

    private static readonly Moment[]
        flying = [Steer(0.3f, 0, 1), Steer(0.75f, 0, 0), Steer(4, 0, 1), Steer(5.5f, 1, 0.4f), Steer(7, 0, 0)],
        watching = [];

    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Jetpack pad", flying, 20, static () =>
        {
            CurrencyManager.SetCurrency(CurrencyType.RewardTicket, 1, AddingType.PrefsAndUi);
            JetpackPad.Template.Create(place, Quaternion.Identity);
        }),
        Of("Patrol", watching, 20, static () => Patrols.OnFoot.Create(new Vector3(-3, 0, 5), Quaternion.Identity)),
        Of("Patrol car", watching, 26, static () => Patrols.ByCar.Create(new Vector3(0, 0, 2), Quaternion.Identity)),
        Of("Gathering drone", watching, 20, Gather),
        Of("Soldiers on their way back",
            [new(0.5f, static squad => squad.AllCharacters[1].KillInstant()), new(2, static squad => squad.AllCharacters[2].KillInstant())], 20,
            static () => Scenes.Active.Add(new Canvas { Children = { new CharacterRechargingUiController() } })),
    ];

    private static Exhibit Of(string name, Moment[] script, float lens, Action begin) => new("trial", name, () =>
    [
        .. SquadGround.Build(3, script, lens, isAlone: script == flying), new("Purse") { Components = { new ResourcesStorage { LevelGoldMultiplier = 1 } } },
        new("Friends") { Components = { new Beginning(begin) } },
    ]) { BestMoment = 6 };

    private static void Gather()
    {
        Gatherers.Drone.Create(place, Quaternion.Identity);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-3, 14), (3, 15), (2, 18), (-2, 17)])
            Pickups.Steel.Create(new Vector3(x, 0.3f, z), Quaternion.Identity);
    }

    private sealed class Beginning(Action begin) : Component
    {
        protected override void Start() => begin();
    }
}
