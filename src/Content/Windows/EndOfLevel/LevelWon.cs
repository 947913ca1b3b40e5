namespace Content;

/// <summary>The level is won.</summary>
public static class LevelWon
{
    private const float RowHeight = 112;

    private static readonly PanelStyle plate = Panels.Dark with { Radius = 34 };

    private static readonly Template<DefendUnitInfoItem> tower = new("Earnings/Tower", static () =>
    {
        var (slide, pop) = (Appearing.Slide(new Vector2(1100, 0)), Appearing.Grow());
        (slide.showUiAnimationInfo.isNeedIgnoreTimeScale, pop.showUiAnimationInfo.isNeedIgnoreTimeScale) = (false, false);
        var (picture, name) = (new Image { Rect = new Rect(130, 130) { At = Spot.Left, X = 10, Y = 8 } }, Text(Lettering.Number.At(36), 156, 12));
        var (bar, percents) = (new Bar(BarFill.Orange, 0) { Rect = new Rect(Length.Full - 330, 40) { At = Spot.BottomLeft, X = 156, Y = 16 } }, new Label("0%", Lettering.Number.At(46)));
        percents.Rect = new Rect(140, 70) { At = Spot.Right, X = -18 };
        return new Panel(plate)
        {
            Rect = new Rect(Length.Full, RowHeight),
            Components =
            {
                slide,
                new DefendUnitInfoItem
                {
                    icon = picture, unitName = name, percentText = percents, damageFillingImage = bar.Image, showHideAnimation = slide, showMvpAnimation = pop,
                },
            },
            Children =
            {
                picture, name, bar, percents,
                new Image(Icons.Crown) { Rect = new Rect(84, 84) { At = Spot.TopLeft, Own = Spot.Centre, X = 26, Y = -6 }, Components = { pop, new Heard(pop) { Coming = PickupSounds.Star } } },
            },
        };
    });

    public static readonly Template<CardsWinWindow> Window = WindowTemplate.Of<CardsWinWindow>(WindowType.CardsWinWindow, static () =>
    {
        var (fade, earnings) = (Appearing.Fade(seconds: 0.2f), new Earnings(Lettering.Number.At(44)));
        earnings.Chips.Rect = new Rect(Length.Full, 88) { At = Spot.Top, Y = -640 };
        earnings.Keys.Rect.Y = 64;
        var towers = new Column { Gap = 18, Align = Spot.Top, Rect = new Rect(Length.Full - 110, 640) { At = Spot.Top, Y = -880 } };
        var window = new CardsWinWindow { animations = { fade }, defendUnitInfoItemPrefab = tower, defendUnitInfoItemParent = towers };
        earnings.GiveTo(window);
        return new Node
        {
            Rect = new Rect(), Components = { new Group(), fade, window },
            Children =
            {
                new Celebration("Victory!"), Star(-1), Star(1), Star(0), earnings.Chips,
                new Label("Best towers", Lettering.Title.At(50)) { Rect = new Rect(Length.Full - 120, 70) { At = Spot.Top, Y = -780 } },
                towers, earnings.Keys, earnings.Flight,
            },
        };
    });

    /// <param name="place">from −1, on the left, to 1</param>
    private static Image Star(int place)
    {
        var side = place == 0 ? 270 : 210;
        var star = new Image(Icons.Star)
        {
            Rect = new Rect(side, side) { At = Spot.Top, X = place * 216, Y = place == 0 ? -82 : -158 }, Components = { new Popping(0.35f + 0.18f * (place + 1), 0.5f) },
        };
        star.Node.LocalAngles = new Vector3(0, 0, place * -14);
        return star;
    }

    private static Label Text(TextStyle style, float x, float y) => new("", style) { Align = Spot.Left, Rect = new Rect(Length.Full - 330, 48) { At = Spot.TopLeft, X = x, Y = -y } };
}
