namespace Content;

/// <summary>Cards that make a soldier better.</summary>
public sealed class PackageRewardUiItemCharacterUpgrades : CountedRewardUiItem
{
    private static readonly CardFrame frame = new("Prizes/SoldierCards", new RarityLook(Colours.BlueLight, Colours.Blue, Colours.BlueDark));

    public PackageRewardUiItemCharacterUpgrades(PlayerUnitType type, int amount) : this(CommonObjectsData.GetUnitCardData(type), amount) =>
        CharacterType = type;

    private PackageRewardUiItemCharacterUpgrades(CommonUnitCardData? card, int amount)
        : base(frame, card?.UpgradeCardSpriteForRewardItem, card?.InfoUpgradeCardSprite, card?.UnitName ?? "", amount) { }

    public PlayerUnitType CharacterType { get; }

    public override Sound Sound => CardSounds.FlipRare;

    public override string Use => PlexaController.GetLocalizedString("openpackage_use_soldiercards");
}
