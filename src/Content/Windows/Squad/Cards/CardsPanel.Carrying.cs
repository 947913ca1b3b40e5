namespace Content;

/// <summary>Cards that are carried to the field by mouse.</summary>
public sealed partial class CardsPanel
{
    /// <summary>A card is in the player's hand, or no longer.</summary>
    public event Action<bool>? OnCardCarried;

    /// <summary>Where he let go of it, in canvas units.</summary>
    public event Action<UnitCard, Vector2>? OnCardDropped;

    /// <summary>A likeness that can be moved over everything; the card itself stays in the list.</summary>
    internal UnitCard Lift(UnitCard card)
    {
        HideClickedCard();
        var likeness = new UnitCard { Rect = new Rect(UnitCard.Width, UnitCard.Height) { At = Spot.BottomLeft, Own = Spot.Centre } };
        likeness.MainButton.Button.IsOn = false;
        popUps.Children.Add(likeness);
        if (UnitCardsStorage.GetCardSavedInfo(card.SavedCardKey) is { } saved)
            likeness.Initialize(saved);
        OnCardCarried?.Invoke(true);
        return likeness;
    }

    internal void PutAway() => OnCardCarried?.Invoke(false);

    internal void Drop(UnitCard card, Vector2 point) => OnCardDropped?.Invoke(card, point);
}
