namespace Content;

/// <summary>Whom and what cards show, photographed as they fight.</summary>
public static class Portraits
{
    private const int Side = 512;

    private static readonly Dictionary<PlayerUnitType, Portrait> soldiers = SoldierKinds.All.ToDictionary(static kind => kind.Type, static kind =>
    {
        var figure = kind.Figures.Default;
        return new Portrait($"Portraits/{kind.Type}", () => Posed(figure), new Shot(Side, Side) { Yaw = 26, Pitch = 6, Zoom = 1.45f, Aim = 0.62f });
    });

    private static readonly Dictionary<TowerUnitType, Portrait>
        towers = TowerKinds.All.ToDictionary(static kind => kind.Type, static kind => Of(kind, "", new Shot(Side, Side) { Yaw = 30, Pitch = 14 })),
        guns = TowerKinds.All.ToDictionary(static kind => kind.Type, static kind => Of(kind, "/Gun", new Shot(Side / 2, Side / 2)
        {
            Yaw = 30, Pitch = 14, Zoom = 1.8f, Aim = 0.74f,
        }));

    /// <summary>He goes home: nobody sees his face.</summary>
    public static readonly Portrait Beaten = new("Portraits/Beaten", static () => Posed(SoldierKinds.Soldier.Figures), new Shot(Side, Side)
    {
        Yaw = 200, Pitch = 16, Zoom = 1.45f, Aim = 0.62f,
    });

    public static readonly Portrait SteelChest = Closed(ChestFigures.Steel), GoldChest = Closed(ChestFigures.Gold), RewardChest = Closed(ChestFigures.Reward);

    private static readonly CardFrame
        soldierFrame = new("ForSoldiers", new RarityLook(Colours.BlueLight, Colours.Blue, Colours.BlueDark)),
        towerFrame = new("ForTowers", new RarityLook(Colours.OrangeLight, Colours.Orange, Colours.OrangeDark));

    private static readonly Dictionary<PlayerUnitType, UpgradeCard> soldierCards =
        soldiers.ToDictionary(static entry => entry.Key, static entry => new UpgradeCard($"{entry.Key}", soldierFrame, entry.Value));

    private static readonly Dictionary<TowerUnitType, UpgradeCard> towerCards =
        towers.ToDictionary(static entry => entry.Key, static entry => new UpgradeCard($"Towers/{entry.Key}", towerFrame, entry.Value));

    public static readonly IPicture[] All = [.. soldiers.Values, Beaten, .. towers.Values, .. guns.Values, .. soldierCards.Values, .. towerCards.Values];

    public static Portrait Of(PlayerUnitType soldier) => soldiers[soldier];
    public static Portrait Of(TowerUnitType tower) => towers[tower];

    /// <summary>For where a whole tower would be too small: they all stand on the same base.</summary>
    public static Portrait GunOf(TowerUnitType tower) => guns[tower];

    public static UpgradeCard CardFor(PlayerUnitType soldier) => soldierCards[soldier];
    public static UpgradeCard CardFor(TowerUnitType tower) => towerCards[tower];

    private static Portrait Closed(Figure chest) => new($"Portraits/{chest.Name}", chest.Model, new Shot(Side, Side) { Yaw = 28, Pitch = 20 });

    /// <summary>With three stars, as a player hopes to see it. Somebody keeps watch.</summary>
    private static Portrait Of(TowerKind tower, string part, Shot shot) => new($"Portraits/{tower.Figure.Name}{part}", () =>
    {
        var node = new Node(tower.Figure.Name) { Components = { new ModelView { Model = tower.Figure.Skins[2] } } };
        if (tower.Watchman is { } watchman)
        {
            var guard = Posed(watchman);
            guard.LocalPosition = tower.CrewAt!.Value;
            node.Children.Add(guard);
        }
        return node;
    }, shot);

    internal static Node Posed(Figure figure) => new(figure.Name)
    {
        Components =
        {
            new ModelView { Model = figure.Model, Poser = new StillPose(figure, figure.Moves.Clips.First(static clip => clip.Name == "Guard"), 0.1f) },
        },
    };
}
