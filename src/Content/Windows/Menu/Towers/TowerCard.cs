namespace Content;

/// <summary>A kind of tower in the list of the towers part.</summary>
public static class TowerCard
{
    public const float Width = 226;

    public static readonly float Height = Width * Card.DesignSize.Y / Card.DesignSize.X;

    public static readonly Template<TowerUiCard> Template = new("Cards/Tower", static () =>
    {
        var card = new Card(RarityType.SuperRare, Width).WithHalo();
        var halo = card.Children[0];
        var gathered = new Image();
        var button = new CustomButton();
        var closed = new Label("", Lettering.Tag.At(28)) { Wraps = true, Rect = new Rect(Length.Full - 34, 70) { At = Spot.Top, Y = -230 } };
        var padlock = new Image(Icons.Lock) { Rect = new Rect(76, 76) { At = Spot.Top, Y = -82 } };
        card.Frame.Rect.At = Spot.Top;
        card.Frame.Rect.Height = Card.DesignSize.Y;
        var widget = new TowerUiCard
        {
            iconImage = card.Figure, cardImage = gathered, selectedImage = halo, lockedText = closed, rectMaskTransform = card.Frame.Rect,
            mainButton = button, lockedObjects = { closed, padlock },
        };
        card.Growing(widget, gathered);
        widget.unlockedObjects = [widget.progressObject, widget.uiCardLevelText.Node, card.Title];
        card.Components.Add(new Button());
        card.Components.Add(new PressedButtonAnimation());
        card.Components.Add(button);
        card.Children.Add(closed);
        card.Children.Add(padlock);
        return card;
    });
}
