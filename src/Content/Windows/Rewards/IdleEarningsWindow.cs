namespace Content;

/// <summary>A chest that fills while the player is away.</summary>
public static class IdleEarningsWindow
{
    private const int Columns = 4;
    private const float PictureSide = 330, KeyHeight = 150;

    private static readonly Portrait chest = new("Portraits/FullChest", ChestFigures.Gold, ChestFigures.Gold.Moves.Clips.First(static clip => clip.Name == "Opened"), 0,
        new Shot(512, 512) { Yaw = 24, Pitch = 24 });

    private static readonly Template<QuickIdleRewardPanel> quick = WindowTemplate.Of<QuickIdleRewardPanel>("QuickIdleRewardPanel", static () =>
    {
        CustomButton claim = new(), close = new(), outside = new();
        var flights = new FlightArea();
        var tiles = new Tiles(rows: 1);
        var promise = new Label("", Lettering.Strong.At(40)) { Wraps = true, Rect = new Rect(Length.Full, 120) { At = Spot.Top, Y = -10 } };
        tiles.Rect.Y = -150;
        var offer = new OfferButton(QuickIdleRewardPanel.Placement, Icons.Clock, "Claim") { Rect = new Rect(600, KeyHeight) { At = Spot.Bottom }, Components = { claim } };
        var frame = new WindowFrame("Quick earnings", 800, Panels.Purple) { Children = { promise, tiles, offer } };
        frame.Close!.Components.Add(close);
        var popUp = new PopUp(new QuickIdleRewardPanel
        {
            idleRewardsPanel = tiles.With(flights), claimButton = claim, closeButtons = { close, outside }, descriptionText = promise,
        }, frame) { Children = { flights } };
        popUp.Outside.Node.Components.Add(outside);
        return popUp;
    });

    public static readonly Template<IdleRewardWindow> Window = WindowTemplate.Of<IdleRewardWindow>(WindowType.IdleRewardWindow, static () =>
    {
        CustomButton claim = new(), faster = new(), close = new(), outside = new();
        var flights = new FlightArea();
        var tiles = new Tiles(rows: 2);
        var fill = new Bar(BarFill.Yellow) { ShowsLoss = false, Rect = new Rect(500, 54) { At = Spot.TopRight, Y = -130 } };
        var time = new Label("", Lettering.Title.At(64)) { Rect = new Rect(500, 90) { At = Spot.TopRight, Y = -26 } };
        var most = new Label("", Lettering.Strong.At(34)) { Rect = new Rect(500, 50) { At = Spot.TopRight, Y = -192 } };
        var (money, cards) = (Rate(), Rate());
        var claimCaption = Caption("Claim", 60);
        var claimTime = Caption("", 40);
        var fasterCaption = QuickCaption();
        var fasterTime = Caption("", 36);
        tiles.Rect.Y = -PictureSide - 110;
        var frame = new WindowFrame("Earnings", 1280, Panels.Yellow)
        {
            Children =
            {
                new Node("Chest")
                {
                    Rect = new Rect(PictureSide, PictureSide) { At = Spot.TopLeft, Y = 10 },
                    Children =
                    {
                        new Rays(Colours.Yellow.Fade(0.35f)) { Rect = new Rect(PictureSide + 60, PictureSide + 60), Components = { new Spinning(40) } },
                        new Image(chest) { Components = { new Bobbing(6, 2.4f) } },
                    },
                },
                time, fill, most,
                new Row
                {
                    Gap = Space.Gutter, Rect = new Rect(Length.Full, 84) { At = Spot.Top, Y = -PictureSide },
                    Children = { InHour(Icons.Money, money), InHour(Icons.Cards, cards) },
                },
                tiles,
                new Row
                {
                    Gap = Space.Gutter, Rect = new Rect(Length.Full, KeyHeight) { At = Spot.Bottom },
                    Children =
                    {
                        new PushButton(Panels.Purple with { Radius = 44, Depth = 16 })
                        {
                            Rect = new Rect(Length.Full, KeyHeight), Components = { faster }, Children = { fasterCaption, fasterTime },
                        },
                        new PushButton(Panels.Green with { Radius = 44, Depth = 16 })
                        {
                            Rect = new Rect(Length.Full, KeyHeight), Components = { claim, Shortcut.GoOn }, Children = { claimCaption, claimTime },
                        },
                    },
                },
            },
        };
        frame.Close!.Components.Add(close);
        var popUp = new PopUp(new IdleRewardWindow
        {
            quickIdleRewardPanelPrefab = quick, idleRewardsPanel = tiles.With(flights),
            timeText = time, maxAfkTimeText = most, timeFill = fill.Image, moneyInHourBar = money, cardsInHourBar = cards,
            claimButton = claim, claimCaption = claimCaption, claimButtonTimer = claimTime,
            quickRewardButton = faster, quickRewardCaption = fasterCaption, quickRewardTimeText = fasterTime,
            closeButtons = { close, outside },
        }, frame) { Children = { flights } };
        popUp.Outside.Node.Components.Add(outside);
        return popUp;
    });

    private static Label Rate() => new("", Lettering.Number.At(36)) { Rect = new Rect(Length.Full, Length.Full) };

    private static Panel InHour(IPicture picture, Label rate) => new(Panels.Dark with { Radius = 36 })
    {
        Rect = new Rect(Length.Full, 84),
        Children =
        {
            new Row { Gap = 8, Margins = new Margins(18, 18, 0, 0), Rect = new Rect(), Children = { new Image(picture) { Rect = new Rect(64, 64) }, rate } },
        },
    };

    private static Label Caption(string text, float size) => new(text, Lettering.Key.At(size)) { Rect = new Rect(Length.Full - 36, Length.Full - 20) };

    private static Row QuickCaption() => new()
    {
        Gap = 10, Rect = new Rect(Length.Full - 36, Length.Full),
        Children =
        {
            new Label("Quick earnings", Lettering.Key.At(38)) { Rect = new Rect(Length.Full, Length.Full - 20) },
            new AdvertisementIcon(QuickIdleRewardPanel.Placement, 76),
        },
    };

    /// <summary>A tray in which rewards lie. More than it has room for can be scrolled.</summary>
    private sealed class Tiles : Piece
    {
        private const float Gap = 14, Edge = 18;

        private readonly Grid grid = new(Columns)
        {
            Gap = Gap, CellWidth = RewardTiles.Width, CellHeight = RewardTiles.Height, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top },
        };

        private readonly Label empty = new("Nothing has come in yet", Lettering.Strong.At(38)) { Rect = new Rect() };

        public Tiles(int rows)
        {
            Rect = new Rect(Length.Full, rows * (RewardTiles.Height + Gap) - Gap + Edge * 2) { At = Spot.Top };
            grid.Margins = new Margins(0, 0, Edge, Edge);
            Components.Add(new Panel(Panels.Tray));
            Children.Add(empty);
            Children.Add(new Scroll { Rect = new Rect(), Components = { new ClipArea() }, Children = { grid } });
        }

        public IdleRewardsPanel With(FlightArea flights)
        {
            var panel = new IdleRewardsPanel
            {
                uiRewardItemPrefab = RewardTiles.Small, contentRect = grid, emptySign = empty, flyObjectsInfo = RewardTiles.FlyingOver(flights),
            };
            Components.Add(panel);
            return panel;
        }
    }
}
