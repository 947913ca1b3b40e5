namespace Content;

/// <summary>The level is won.</summary>
public static class LevelWon
{
    private const float RowHeight = 64;

    private static readonly PanelStyle plate = Panels.Dark with { Radius = 26 };

    private static readonly Template<DefendUnitInfoItem> tower = new("Earnings/Tower", static () =>
    {
        var picture = new Image { Rect = new Rect(78, 78) { At = Spot.Left, X = 18, Y = 4 } };
        var name = new Label("", Lettering.Number.At(34)) { Align = Spot.Left, Rect = new Rect(300, Length.Full) { At = Spot.Left, X = 116 } };
        var bar = new Bar(BarFill.Orange, 0) { Rect = new Rect(Length.Full - 580, 30) { At = Spot.Right, X = -138 } };
        var percents = new Label("", Lettering.Number.At(40)) { Rect = new Rect(116, Length.Full) { At = Spot.Right, X = -14 } };
        var slide = Appearing.Slide(new Vector2(1100, 0));
        var crowning = Appearing.Grow();
        var crown = new Image(Icons.Crown)
        {
            Rect = new Rect(72, 72) { At = Spot.TopLeft, Own = Spot.Centre, X = 18, Y = -4 },
            Components = { crowning, new Heard(crowning) { Coming = PickupSounds.Star } },
        };
        var item = new DefendUnitInfoItem
        {
            icon = picture, unitName = name, percentText = percents, damageFillingImage = bar.Image, showHideAnimation = slide, showMvpAnimation = crowning,
        };
        return new Panel(plate) { Rect = new Rect(Length.Full, RowHeight), Components = { slide, item }, Children = { picture, name, bar, percents, crown } };
    });

    public static readonly Template<CardsWinWindow> Window = WindowTemplate.Of<CardsWinWindow>(WindowType.CardsWinWindow, static () =>
    {
        var fade = Appearing.Fade(seconds: 0.2f);
        var earnings = new Earnings(Lettering.Number.At(44));
        earnings.Keys.Rect.Y = 64;
        var towers = new Column { Gap = 8, Rect = new Rect(Length.Full, Length.Fit) };
        var window = new CardsWinWindow { animations = { fade }, defendUnitInfoItemPrefab = tower, defendUnitInfoItemParent = towers };
        earnings.GiveTo(window);
        return new Node
        {
            Rect = new Rect(), Components = { window },
            Children =
            {
                new Dusk(showsSquad: true), new Radiance(Dusk.SquadAt, showsSquad: true),
                new Node("Page")
                {
                    Rect = new Rect(), Components = { new Group(), fade },
                    Children =
                    {
                        new Celebration("Victory!"), Trophy(), Sum(earnings, towers), earnings.Keys, earnings.Flight,
                    },
                },
            },
        };
    });

    /// <summary>However much it is, it lies on the keys and leaves the squad its room below the title.</summary>
    private static Column Sum(Earnings earnings, Node towers) => new()
    {
        Gap = 12, Align = Spot.Bottom, Rect = new Rect(Length.Full - 110, 940) { At = Spot.Bottom, Y = 356 },
        Children =
        {
            earnings.Chips,
            new Label("Best towers", Lettering.Title.At(46)) { Rect = new Rect(Length.Full, 52), Components = { new Heading(towers) } },
            towers,
        },
    };

    private static Image Trophy() => new(Icons.Trophy)
    {
        Rect = new Rect(290, 290) { At = Spot.Top, Y = -96 }, Components = { new Popping(0.35f, 0.5f) },
    };

    /// <summary>Stands over a list that is not empty.</summary>
    private sealed class Heading(Node list) : Component
    {
        protected override void Start() => Node.IsOn = list.Children.Count > 0;
    }
}
