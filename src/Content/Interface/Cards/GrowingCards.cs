namespace Content;

/// <summary>Cards of soldiers and towers that the player has and makes better.</summary>
public static class GrowingCards
{
    private const float BarTop = -246;

    /// <summary>Lies behind the bar, and takes its place at the last level.</summary>
    private static readonly string crown = string.Concat(Enumerable.Repeat(Icons.Star.Tag, 3));

    /// <summary>
    /// Lays level, power and gathered cards out on a card, and gives them to the component that fills them in:
    /// <c>card.Growing(new UnitCard { unitImage = card.Figure })</c>
    /// </summary>
    /// <param name="gathered">stands before the bar: which cards it counts</param>
    public static Card Growing(this Card card, UiCard widget, Image gathered)
    {
        var level = new Label("", Lettering.Number.At(32))
        {
            Align = Spot.Left, Rect = new Rect(Card.DesignSize.X - 44, 44) { At = Spot.TopLeft, X = 20, Y = -14 },
        };
        var count = new Label("", Lettering.Tag.At(27)) { Rect = new Rect(Length.Full - 50, Length.Full) { X = 8 } };
        var ready = new Image(Icons.ArrowUp) { Rect = new Rect(54, 54) { At = Spot.Left, X = -30, Y = -4 }, Components = { new UpgradeArrowAnimation() } };
        var bar = new Bar(BarFill.Yellow, 0, 4) { ShowsLoss = false, Rect = new Rect(186, 42) { At = Spot.Top, X = 10, Y = BarTop } };
        widget.flareCardsFillingAnimation = new FullBar(bar);
        gathered.Rect = new Rect(54, 54) { At = Spot.Left, X = -34 };
        foreach (var part in (Node[])[count, gathered, ready])
            bar.Children.Add(part);
        level.Components.Add(widget.uiCardLevelText = new UiCardLevelText());
        card.Title.Components.Add(widget.uiCombatPowerText = new UiCombatPowerText());
        widget.progressObject = bar;
        widget.fillingBar = bar.Image;
        widget.upgradeCardsCountText = count;
        widget.upgradeIconImage = ready;
        foreach (var part in (Node[])[level, new Label(crown, Lettering.Tag.At(34)) { Rect = new Rect(150, 40) { At = Spot.Top, Y = BarTop - 1 } }, bar])
            card.Children.Add(part);
        card.Components.Add(widget);
        return card;
    }
}
