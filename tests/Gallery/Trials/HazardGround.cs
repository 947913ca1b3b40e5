using static Gallery.SquadGround;

namespace Gallery;

/// <summary>Dangerous ground and things that break, each alone, while a squad or a few enemies find out.</summary>
internal static class HazardGround
{
    private const float Lens = 20;

    /// <summary>Nobody fires: the ground has them all.</summary>
    private static readonly Moment[] peace = [new(0, static squad => squad.CanShot = false)];

    private static readonly Moment[] sailing =
    [
        Steer(0.3f, 1, 0), Steer(1, 0, 0), Steer(8, 0, 1), Steer(9.4f, 1, 0), Steer(10.2f, 0, -1), Steer(12, -1, 0),
    ];

    private static readonly Vector3 ahead = new(BattleMap.Start.X, 0, BattleMap.Start.Y + 5);

    private static readonly LandPlan oasis = new("Oasis", Maps.Fork with { Lanes = [[new(9, 48), new(9, 34), new(8, 3)]] },
        Biomes.Oasis) { Lakes = [new(0, 17, 4)] };

    private static readonly LandPlan pond = new("Pond", Maps.Road, Biomes.WinterEvening) { Lakes = [new(0, 14.5f, 3, IsFrozen: true)] };

    private static readonly LandPlan brook = new("Brook", Maps.Road with { Lanes = [[new(0, 50), new(0, 3)]] }, Biomes.Winter)
    {
        Rivers = [new(2.4f, new(-30, 16), new(30, 16))], OwnBridges = [new(0, 16, 2)],
    };

    public static IEnumerable<Exhibit> Exhibits =>
    [
        Of("Crates under fire", Lands.Meadow01, [Steer(0.3f, 0, 1), Steer(0.9f, 0, 0)],
            static () => Row(Goods.Crate, Goods.RedBarrel, Goods.Haystack, Goods.Crate)),
        Of("Snowmen under fire", pond with { Lakes = [] }, [Steer(0.3f, 0, 1), Steer(0.9f, 0, 0)],
            static () => Row(SeasonalProps.Snowman, SeasonalProps.IceBlocks, SeasonalProps.Snowman)),
        Of("Fence and car", Lands.Meadow01, [], static () =>
        {
            Row(Barriers.Fence, CampLife.Lamp, Barriers.Fence);
            March(Foes.Cars.Template, 1, ahead + new Vector3(1.4f, 0, 11), ahead - new Vector3(-1.4f, 0, 8));
        }),
        Of("Snow ambush", pond with { Lakes = [] }, [Steer(0.5f, 0, 1), Steer(1.1f, 0, 0)],
            static () => Ambushes.Snow.Create(ahead + Vector3.UnitZ, Quaternion.Identity)),
        Of("Breaking ice", pond, [.. peace, Steer(6, 0, 1), Steer(7.6f, 0, 0)],
            static () => March(Foes.Riflemen.Template, 7, ahead + new Vector3(0, 0, 9), ahead - new Vector3(0, 0, 6))),
        Of("Crater", Lands.Dunes04, peace, static () =>
        {
            var crater = BadGround.Crater.Build();
            crater.Need<CraterField>().randomInterval = new MinMaxValue(0.5f, 0.5f);
            crater.LocalPosition = ahead + new Vector3(0, 0, 1);
            Scenes.Active.Add(crater);
            March(Foes.Riflemen.Template, 9, ahead + new Vector3(0, 0, 7), ahead + new Vector3(0, 0, 1));
        }),
        Of("Crack in the ground", Lands.Dunes01, peace, static () =>
        {
            BadGround.Crack.Create(ahead + new Vector3(0, 0, 2), Quaternion.Identity);
            March(Foes.Riflemen.Template, 7, ahead + new Vector3(0.5f, 0, 9), ahead + new Vector3(0.5f, 0, -6)); // one file walks into it
        }),
        Of("Quicksand", Lands.Dunes01, [Steer(0.4f, 0, 1), Steer(4, 0, 0)],
            static () => BadGround.Quicksand.Create(ahead + Vector3.UnitZ, Quaternion.Identity)),
        Of("Barricade", Lands.Dunes02, [.. peace, Steer(0.3f, -0.5f, 1), Steer(0.9f, 0, 0)], static () =>
        {
            Blockades.Barricade.Create(ahead + new Vector3(0.6f, 0, 1.4f), Quaternion.Identity);
            CurrencyManager.SetCurrency(CurrencyType.RewardTicket, 1, AddingType.Prefs);
        }),
        Of("Mined bridge", brook, [.. peace, Steer(0.3f, 1, 0.7f), Steer(0.85f, 0, 0)], static () =>
        {
            Blockades.Bridge("TrialBridge", (-6, 4), (-12, 4)).Create(new Vector3(0, 0, 16), Quaternion.Identity);
            CurrencyManager.SetCurrency(CurrencyType.RewardTicket, 1, AddingType.Prefs);
            March(Foes.Riflemen.Template, 14, new Vector3(0, 0, 40), new Vector3(0, 0, 3));
        }),
        Of("Boat ride", Lands.Dunes03, sailing, static () =>
        {
            SaveManager.UnlockedVehicleUnits = [.. Enum.GetValues<VehicleType>()]; // no close-up
            Vehicles.GunBoat.Create(new Vector3(10.3f, 0, 9), Quaternion.Identity).delayToSpawn = 1;
        }),
        Of("Rockfall", Lands.Dunes02, [], static () =>
        {
            var rocks = Blockades.Rockfall.Create(ahead + Vector3.UnitZ * 2, Quaternion.Identity);
            rocks.spawnDelayDuration = 3;
            Tweens.Delay(0.3f, () => rocks.CheckForWaveUpdate(rocks.waveToSpawn));
        }),
        Of("Bomber", Lands.Meadow01, [], static () =>
        {
            var route = March(Foes.Riflemen.Template, 12, ahead + new Vector3(0, 0, 9), ahead + new Vector3(0, 0, 0.5f));
            Tweens.Delay(5, () => Pool.Take(AirSupport.Bomber, Vector3.Zero).Setup(route, route[^1].Position));
        }) with { BestMoment = 7.4f },
        Of("Great bomb", Lands.Meadow01, [], static () =>
        {
            var bomb = Pool.Take(AirSupport.GreatBomb, ahead + new Vector3(1, 14, 5.5f), Turning.FromAngles(new Vector3(90, 0, 0)));
            bomb.Initialize(null, false, false);
            bomb.Fire(-Vector3.UnitY, 400, null, 0);
            bomb.IsWithOwner = false;
        }),
        Of("Lake", oasis, peace, static () =>
        {
            Goods.Crate.Create(ahead + new Vector3(-0.4f, 0, 3), Quaternion.Identity).Get<BreakingByBulletObstacleController>()!.Break(false, null);
            for (var i = 0; i < 6; i++)
                Pool.Take(Pickups.Money, ahead + new Vector3(i * 0.5f - 1.2f, 2 + i * 0.6f, 2.5f + i % 2)).Initialize(5, false);
            March(Foes.Riflemen.Template, 6, ahead + new Vector3(0, 0, 9), ahead - new Vector3(0, 0, 6));
        }),
        Of("Gliders over water", oasis, [], static () => March(Enemies.GliderSoldier, 6, ahead + new Vector3(0, 0, 10), ahead - new Vector3(0, 0, 6))),
    ];

    /// <summary>While nobody fires, there are no marks to fire at either.</summary>
    private static Exhibit Of(string name, LandPlan land, Moment[] script, Action open)
    {
        var isPeaceful = script.Contains(peace[0]);
        return new("trial", name, () =>
        [
            .. SquadGround.Build(4, script, Lens, land, isAlone: isPeaceful),
            new("Managers")
            {
                Components = { new ResourcesStorage { LevelMoneyMultiplier = 1 }, new RewardTicketUser(), new TimeManager(), new UpdateController() },
            },
            new("Opening") { Components = { new Opening(open) } },
        ]) { BestMoment = 4 };
    }

    private static void Row(params Template<Node>[] props)
    {
        for (var i = 0; i < props.Length; i++)
            props[i].Create(ahead + new Vector3((i - (props.Length - 1) / 2f) * 1.9f, 0, 2), Turning.FromYaw(i * 12));
    }

    /// <summary>In single file, from one place to another.</summary>
    private static List<Node> March(ITemplate<Enemy> kind, int count, Vector3 from, Vector3 to)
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
        return route;
    }

    private sealed class Opening(Action open) : Component
    {
        protected override void Start() => open();
    }
}
