namespace Content;

/// <summary>Where the player chooses another way to play.</summary>
public static class GameModes
{
    private const float CardHeight = 330, PictureSide = 270;

    private static readonly Portrait farm = Picture("Farm", Landmarks.Scarecrow);

    /// <summary>Of modes that are still to come.</summary>
    private static readonly Portrait[] riddles = [Picture("FirstRiddle", Landmarks.Observatory), Picture("SecondRiddle", Landmarks.Lighthouse)];

    public static readonly Template<FarmModeUICard> FarmCard = WindowTemplate.Of<FarmModeUICard>("FarmModeCard", static () =>
    {
        var button = new CustomButton();
        var start = new TextButton("Start", size: 42) { Rect = new Rect(212, 112) { At = Spot.BottomRight, X = -28, Y = 26 }, Components = { button } };
        var attempts = new Label("", Lettering.Strong.At(36)) { Align = Spot.Left, Rect = new Rect(272, 60) { At = Spot.BottomLeft, X = 322, Y = 86 } };
        var timer = new Label("", Lettering.Body.At(32)) { Align = Spot.Left, Rect = new Rect(272, 56) { At = Spot.BottomLeft, X = 322, Y = 30 } };
        var info = new Label("", Lettering.Body) { Align = Spot.Left, Wraps = true, Rect = new Rect(500, 90) { At = Spot.TopLeft, X = 322, Y = -92 } };
        return Card(
            new FarmModeUICard { startButton = button, attemptsText = attempts, timerText = timer, infoText = info },
            new Image(farm), Title(LocalizedTexts.MODE_FARM_KEY, Spot.TopLeft, -26), info, attempts, timer, start);
    });

    public static readonly Template<ComingSoonModeUICard> ComingSoonCard = WindowTemplate.Of<ComingSoonModeUICard>("ComingSoonModeCard", static () =>
    {
        var picture = new Image { Colour = Colour.White.Fade(0.55f) };
        var card = Card(new ComingSoonModeUICard(), picture, Title(LocalizedTexts.COMING_SOON_TEXT_KEY, Spot.Left, 0),
            new Image(Icons.Lock) { Rect = new Rect(90, 90) { At = Spot.Right, X = -60 } });
        card.Components.Add(new Riddle(picture));
        return card;
    });

    public static readonly Template<ModesWindow> Window = WindowTemplate.Of<ModesWindow>(WindowType.ModesWindow, static () =>
    {
        var frame = new WindowFrame("Game modes", 1230);
        var cards = new Column { Gap = 24, Rect = new Rect(), Align = Spot.Top };
        frame.Children.Add(cards);
        var close = new CustomButton();
        frame.Close!.Components.Add(close);
        return new PopUp(new ModesWindow
        {
            closeButton = close, content = cards, farmModeUICardTemplate = FarmCard, comingSoonModeUICardTemplate = ComingSoonCard,
        }, frame);
    });

    private static Portrait Picture(string name, Template<Node> landmark) =>
        new($"Modes/{name}", landmark.Build, new Shot((int)PictureSide, (int)PictureSide) { Yaw = 20, Pitch = 14, Zoom = 1.35f, Aim = 0.6f });

    private static Label Title(string key, Vector2 at, float y) => new("", Lettering.Figure)
    {
        Align = Spot.Left, Rect = new Rect(520, 64) { At = at, X = 322, Y = y }, Components = { new LocalizationItemRichText { key = key } },
    };

    private static Node Card(ModeUICard card, Image picture, params Piece[] parts)
    {
        var (pop, fade) = (Appearing.Pop(), Appearing.Fade());
        card.showHideAnimations = [pop, fade];
        picture.Rect = new Rect(PictureSide, PictureSide) { At = Spot.Left, X = 28 };
        var panel = new Panel(Panels.Cream with { Radius = 36 })
        {
            Rect = new Rect(Length.Full, CardHeight), Components = { new Group(), pop, fade, card },
            Children =
            {
                new Panel(Panels.Tray) { Rect = new Rect(PictureSide, PictureSide) { At = Spot.Left, X = 28 } },
                picture,
            },
        };
        foreach (var part in parts)
            panel.Children.Add(part);
        return panel;
    }

    /// <summary>No two of them look alike.</summary>
    private sealed class Riddle(Image picture) : Component
    {
        protected override void Start() => picture.Picture = riddles[Node.Order % riddles.Length];
    }
}
