using static Game.LoseWindowHintType;

namespace Content;

/// <summary>The level is lost: where to become stronger for the next try.</summary>
public static class LevelLost
{
    /// <summary>Each hint makes the window higher by this.</summary>
    private const float HintHeight = 150, HeightWithoutHints = 730;

    private static readonly Template<Node> line = new("Hints/Line", static () =>
        new Panel(Panels.Tray with { Radius = 3, Rim = 0 }) { Rect = new Rect(Length.Full - 60, 5) });

    private static readonly Template<LoseWindowHintItem> hint = new("Hints/Hint", static () =>
    {
        var (pop, go) = (Appearing.Grow(), new CustomButton());
        var (icon, text) = (new Image { Rect = new Rect(104, 104) { At = Spot.Left, X = 10 } }, new Label("", Lettering.Strong.At(38)) { Wraps = true, Align = Spot.Left });
        text.Rect = new Rect(Length.Full - 330, Length.Full - 16) { At = Spot.Left, X = 136 };
        return new Node
        {
            Rect = new Rect(Length.Full, HintHeight),
            Components = { pop, new LoseWindowHintItem { icon = icon, description = text, goButton = go, showHideAnimation = pop } },
            Children = { icon, text, new IconButton(Icons.Arrow, Panels.Green, 112) { Rect = new Rect(150, 112) { At = Spot.Right, X = -10 }, Components = { go } } },
        };
    });

    /// <summary>Where there is nothing yet, no hint leads.</summary>
    private static readonly CardsLoseWindow.HintInfo[] hints =
    [
        .. OpenParts.Shop ? [new(GetNewSoldiers, MenuPartType.Shop), new(GetNewAbilities, MenuPartType.Shop)] : Array.Empty<CardsLoseWindow.HintInfo>(),
        .. OpenParts.Squad ? [new(UpgradeSoldiers, MenuPartType.Squad)] : Array.Empty<CardsLoseWindow.HintInfo>(),
        .. OpenParts.TowersMenu ? [new(UpgradeTowers, MenuPartType.Towers)] : Array.Empty<CardsLoseWindow.HintInfo>(),
    ];

    public static readonly Template<CardsLoseWindow> Window = WindowTemplate.Of<CardsLoseWindow>(WindowType.CardsLoseWindow, static () =>
    {
        var earnings = new Earnings();
        earnings.Chips.Rect = new Rect(Length.Full, 88) { At = Spot.Top, Y = -120 };
        var places = new Column { Rect = new Rect(Length.Full, Length.Full - 520) { At = Spot.Top, Y = -240 } };
        var frame = new WindowFrame("Defeated", HeightWithoutHints + 4 * HintHeight, ribbon: Panels.Red, canClose: false)
        {
            Children =
            {
                new Label("What you found is yours", Lettering.Figure) { Rect = new Rect(Length.Full, 70) { At = Spot.Top, Y = -34 } },
                earnings.Chips, places, earnings.Keys,
            },
        };
        var window = new CardsLoseWindow
        {
            hintInfos = [.. hints], hintItemPrefab = hint, separatedLinePrefab = line, hintsLayout = places.Rect, delayToCreateSeparatedLines = 0.1f,
            hintsBackgroundChanges = new(frame.Rect, HintHeight, 0),
        };
        earnings.GiveTo(window);
        return new PopUp(window, frame) { Behind = { Children = { new Embers() } }, Children = { earnings.Flight } };
    });
}
