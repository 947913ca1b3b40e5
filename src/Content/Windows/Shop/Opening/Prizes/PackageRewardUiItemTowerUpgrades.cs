namespace Content;

/// <summary>Cards that make a tower better.</summary>
public sealed class PackageRewardUiItemTowerUpgrades : CountedRewardUiItem
{
    private static readonly CardFrame frame = new("Prizes/TowerCards", new RarityLook(Colours.OrangeLight, Colours.Orange, Colours.OrangeDark));

    public PackageRewardUiItemTowerUpgrades(TowerUnitType type, int amount) : this(CommonObjectsData.GetUpgradedUnitData(type), amount) => TowerUnitType = type;

    private PackageRewardUiItemTowerUpgrades(CommonUpgradedUnitData tower, int amount)
        : base(frame, tower.UnitSprite, tower.UpgradeCardWithOutline, tower.UnitName, amount) { }

    public TowerUnitType TowerUnitType { get; }

    public override Sound Sound => CardSounds.FlipRare;

    public override string Use => PlexaController.GetLocalizedString("openpackage_use_towercards");
}
