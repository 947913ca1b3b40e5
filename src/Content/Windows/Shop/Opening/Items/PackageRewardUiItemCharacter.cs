namespace Content;

/// <summary>A new soldier.</summary>
public sealed class PackageRewardUiItemCharacter : PackageRewardUiItem
{
    public required Label mainText;

    /// <summary>Praises the first one of his kind.</summary>
    public Node? newKindSign;

    /// <summary>The player had no such soldier.</summary>
    public bool IsNewKind { get; private set; }

    public override void Initialize(int amount, object itemTypeObject)
    {
        base.Initialize(amount, itemTypeObject);
        var type = (PlayerUnitType)itemTypeObject;
        var card = CommonObjectsData.GetUnitCardData(type);
        SetMainIconSprite(card?.UnitSprite);
        mainText.Text = card?.UnitName.ToUpperInvariant() ?? "";
        IsNewKind = UnitCardsStorage.UnitsCountByType(type) == 1;
        newKindSign?.IsOn = IsNewKind;
    }
}
