namespace Content;

/// <summary>
/// A level as its author thinks of it. The land gives lanes and build spots; what every level has, comes by itself: base, start point, helicopter.
/// </summary>
public sealed record LevelPlan(LandPlan Land)
{
    public ModeType Mode { get; init; } = ModeType.TowerDefenceMode;

    /// <summary>Teaches how to play.</summary>
    public bool IsFirst { get; init; }

    /// <summary>One for each build spot, in the order in which they open.</summary>
    public required TowerUnitType[] Towers { get; init; }
    public required Wave[] Waves { get; init; }

    /// <summary>From this wave on, a plane may come and drop fire on the squad; 0 for none.</summary>
    public int FirePlanesFrom { get; init; }

    /// <summary>Beside the lanes, never across them.</summary>
    public Gate[] Gates { get; init; } = [];

    /// <summary>Append, never insert: saves know them by their numbers.</summary>
    public Chest[] Chests { get; init; } = [];

    /// <summary>On the enemies' roads. They open after the first wave, so that nothing takes the steel for the first tower.</summary>
    public TrapSpot[] Traps { get; init; } = [];

    /// <summary>Whatever else can be met there: dangerous ground, things that break, vehicles to ride.</summary>
    public Encounter[] Encounters { get; init; } = [];

    /// <summary>Where chests may come down after a wave, for an offer: three places off the lanes.</summary>
    public (float X, float Z)[] ChestDrops { get; init; } = [];

    /// <summary>The land, with room for the encounters and chests, and more of it before the chests: a tree there would hide them.</summary>
    public LandPlan Ground => ground ??= Land with
    {
        Clearings =
        [
            .. Land.Clearings, .. ChestPlaces.Select(static place => new Circle(place.X, place.Z - 0.9f, 2.4f)),
            .. Encounters.Where(static met => met.Room > 0).Select(static met => new Circle(met.X, met.Z, met.Room)),
        ],
    };
    private LandPlan? ground;

    /// <summary>Called after its land, which is what saves know it by: never rename a level.</summary>
    public string Name => Land.Name;

    /// <summary>As lists and saves have it.</summary>
    public string Path => $"{PrefabLoader.CHUNK_PRE_PATH}{TemplateName}{PrefabLoader.PREFAB_EXTENSION}";

    /// <summary>What menus must know of it.</summary>
    public LevelsInfo.LevelInfo Info => new() { unitTypes = [.. Towers.Distinct()], waveCount = Waves.Length, levelPreviewPath = Diorama.PathOf(this) };

    private IEnumerable<(float X, float Z)> ChestPlaces => [.. Chests.Select(static chest => (chest.X, chest.Z)), .. ChestDrops];

    private string TemplateName => $"Levels/{Name}";

    public Template<SaveBaseLevel> ToTemplate() => new(TemplateName, () => new LevelBuilder(this).Build());
}

/// <summary>A chest on the map, turned by so many degrees.</summary>
public readonly record struct Chest(ITemplate<BaseChest> What, float X, float Z, float Yaw = 160);

/// <summary>A place that sells a trap, turned by so many degrees.</summary>
public readonly record struct TrapSpot(ITemplate<OneTimeDefenceUnit> What, float X, float Z, float Yaw = 0);

/// <summary>Something to be met in a level, turned by so many degrees.</summary>
/// <param name="Room">Metres round it that stay flat and free.</param>
public readonly record struct Encounter(ITemplate What, float X, float Z, float Yaw = 0, float Room = 0);

/// <summary>A gate whose flag can be taken after the given wave.</summary>
public readonly record struct Gate(int AfterWave, float X, float Z, float Yaw = 0);
