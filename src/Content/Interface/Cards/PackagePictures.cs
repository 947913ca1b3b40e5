using static Game.PackageType;

namespace Content;

/// <summary>What each package looks like, closed: a bag or chest, and whom or what it is for.</summary>
public static class PackagePictures
{
    private static readonly Shot shot = new(512, 512) { Yaw = 8, Pitch = 12 };

    private static readonly Portrait
        squad = With(PackFigures.Squad, SoldierAt(PlayerUnitType.Soldier, 0.4f)),
        eliteSquad = With(PackFigures.EliteSquad, SoldierAt(PlayerUnitType.Sniper, -0.46f), SoldierAt(PlayerUnitType.Soldier, 0.46f)),
        tower = With(PackFigures.Tower, TowerAt(TowerUnitType.MachineGun, 0.46f)),
        eliteTower = With(PackFigures.EliteTower, TowerAt(TowerUnitType.MissileLauncher, -0.48f), TowerAt(TowerUnitType.MachineGun, 0.48f));

    public static readonly Portrait[] All = [squad, eliteSquad, tower, eliteTower];

    /// <summary>Of all packages that the shop shows now.</summary>
    public static IEnumerable<Portrait> OnSale(ShopMenuController shop) =>
        shop.ShopPackageObjects.Where(ShopMenuWindow.IsShown).Select(static package => Of(package.packageType).Picture);

    public static (Portrait Picture, Figure Figure) Of(PackageType type) => type switch
    {
        Squad => (squad, PackFigures.Squad),
        SquadVip => (eliteSquad, PackFigures.EliteSquad),
        Tower => (tower, PackFigures.Tower),
        TowerVip => (eliteTower, PackFigures.EliteTower),
        Gold => (Portraits.GoldChest, ChestFigures.Gold),
        Regular => (Portraits.SteelChest, ChestFigures.Steel),
        _ => (Portraits.RewardChest, ChestFigures.Reward),
    };

    private static Portrait With(Figure pack, params Func<Node>[] others) => new($"Portraits/{pack.Name}", () =>
    {
        var picture = new Node(pack.Name) { Components = { new ModelView { Model = pack.Model } } };
        foreach (var other in others)
            picture.Children.Add(other());
        return picture;
    }, shot);

    private static Func<Node> SoldierAt(PlayerUnitType kind, float x) => () =>
        Stand(Portraits.Posed(SoldierKinds.Of(kind).Figures), new Vector3(x, 0, 0.42f), 0.42f);

    private static Func<Node> TowerAt(TowerUnitType kind, float x) => () =>
        Stand(new Node { Components = { new ModelView { Model = TowerKinds.Of(kind).Figure.Skins[1] } } }, new Vector3(x, 0, 0.5f), 0.25f);

    private static Node Stand(Node node, Vector3 at, float scale)
    {
        node.LocalPosition = at;
        node.LocalScale = new Vector3(scale);
        node.LocalRotation = Turning.FromYaw(at.X * -30);
        return node;
    }
}
