namespace Content;

/// <summary>A new soldier.</summary>
public sealed class PackageRewardUiItemCharacter : PackageRewardUiItem
{
    private static readonly CardFrame frame = new("Prizes/Soldier", RarityLook.Of(RarityType.Legendary));

    public PackageRewardUiItemCharacter(PlayerUnitType type) : this(type, CommonObjectsData.GetUnitCardData(type)) { }

    private PackageRewardUiItemCharacter(PlayerUnitType type, CommonUnitCardData? card) : base(frame, card?.UnitSprite, card?.UnitName ?? "", amount: 0)
    {
        IsNewKind = UnitCardsStorage.UnitsCountByType(type) == 1;
        WithAmount("+1");
        if (!IsNewKind)
            return;
        var praise = PlexaController.GetLocalizedString("openpackage_new");
        Children.Add(new Sticker(praise) { Rect = new Rect(130, 66) { At = Spot.TopRight, X = 30, Y = 26 } });
    }

    public override Sound Sound => CardSounds.FlipLegendary;

    /// <summary>The player had no such soldier.</summary>
    public bool IsNewKind { get; }
}
