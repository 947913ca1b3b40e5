using Benchmarks;

namespace Gallery;

/// <summary>What the interface can do that no single template shows.</summary>
internal static partial class Trials
{
    public static readonly IReadOnlyList<Exhibit> All =
    [
        Trial.Of("Map transition", MapTransitions),
        Trial.Of("Cover", Cover),
        Trial.Of("Combat power", Power),
        Trial.Of("Coins to their balance", Flight),
        Trial.Of("Reward to claim", () => Claim(new BaseBonusBaseEndWindow())),
        Trial.Of("Level lost", () => Claim(new BaseLoseWindow())),
        Trial.Of("Page to follow", Follow),
        Trial.Of("Level complete", Complete),
        Trial.Of("Won level", Won) with { BestMoment = 2.5f },
        Trial.Of("Lost level", Lost) with { BestMoment = 2 },
        Trial.Of("Stars for a rank", Risen) with { BestMoment = 1.2f },
        Trial.Of("Counters", Counters),
        Trial.Of("Boarding ring", Boarding),
        Trial.Of("Price in three currencies", Prices),
        Trial.Of("Earnings one by one", Earnings),
        Trial.Of("Button over a place", Joined),
        Trial.Of("Game modes", Modes) with { BestMoment = 2 },
        Trial.Of("Parts of the menu", MenuParts),
        Trial.Of("Buttons", Buttons),
        Trial.Of("Upgrades", Upgrades) with { BestMoment = 1.5f },
        Trial.Of("Typewriter", Typewriter),
        Trial.Of("Title in two lines", Title),
        Trial.Of("Praise", Praise),
        Trial.Of("Loops", Loops),
        Trial.Of("Ways to appear", Comings) with { BestMoment = 0.2f },
        Trial.Of("Saved choices", Choices),
        DrillGround.Exhibit,
        HelperGround.Exhibit,
        CanvasMarks.Exhibit,
        DamageTestGround.Exhibit,
        .. ShootingRange.Exhibits,
        .. MinedRoad.Exhibits,
        .. HazardGround.Exhibits,
        .. SquadGround.Exhibits,
        Departure.Exhibit,
        GroundPieces.Exhibit,
        .. March.Exhibits,
        .. SpotGround.Exhibits,
        .. TowerGround.Exhibits,
        Spoils.Exhibit,
        .. Arrivals.Exhibits,
        GateToOpen.Exhibit,
        .. ChestGround.Exhibits,
        .. VehicleGround.Exhibits,
        .. FriendsGround.Exhibits,
        HomeToMend.Exhibit,
        .. MenuVisits.Exhibits,
        new Exhibit("trial", EndlessBattle.Scene.Name, static () => []) { Scene = EndlessBattle.Scene, BestMoment = 30 },
    ];
}
