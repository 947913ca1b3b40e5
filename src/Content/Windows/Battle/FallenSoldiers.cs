namespace Content;

/// <summary>Small cards at the edge: who has fallen, and how soon he is back.</summary>
public static class FallenSoldiers
{
    private const float Width = 92, Height = 108;

    private static readonly Template<CharacterRechargingElement> card = new("Battle/FallenSoldier", static () =>
    {
        var portrait = new Image { Rect = new Rect(80, 80) { At = Spot.Top, Y = -4 } };
        var fill = new Image(BarFill.Green) { Rect = new Rect() };
        var grow = Appearing.Grow();
        return new Panel(Panels.Dark with { Radius = 22 })
        {
            Rect = new Rect(Width, Height),
            Components = { grow, new CharacterRechargingElement { fillingImage = fill, iconImage = portrait, showHideAnimation = grow } },
            Children = { portrait, new Node("Bar") { Rect = new Rect(72, 14) { At = Spot.Bottom, Y = 10 }, Children = { fill } } },
        };
    });

    public static Node Build()
    {
        var column = new Column { Gap = 10, Align = Spot.Top, Rect = new Rect(Width, 900) { At = Spot.TopLeft, X = Space.Margin, Y = -250 } };
        column.Components.Add(new CharacterRechargingUiController { characterRechargingElement = card, elementsParent = column });
        return column;
    }
}
