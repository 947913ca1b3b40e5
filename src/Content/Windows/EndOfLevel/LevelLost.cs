using static Game.LoseWindowHintType;

namespace Content;

/// <summary>The level is lost: where to become stronger for the next try.</summary>
public static class LevelLost
{
    /// <summary>Each hint makes the window higher by this.</summary>
    private const float HintHeight = 124, HeightWithoutHints = 1080, PictureHeight = 350;

    private static readonly Template<Node> line = new("Hints/Line", static () =>
        new Panel(Panels.Tray with { Radius = 3, Rim = 0 }) { Rect = new Rect(Length.Full - 60, 5) });

    private static readonly Template<LoseWindowHintItem> hint = new("Hints/Hint", static () =>
    {
        var pop = Appearing.Grow();
        var go = new CustomButton();
        var icon = new Image { Rect = new Rect(92, 92) { At = Spot.Left, X = 16 } };
        var text = new Label("", Lettering.Strong.At(38)) 
        {
            Wraps = true, Align = Spot.Left, Rect = new Rect(Length.Full - 330, Length.Full - 16) { At = Spot.Left, X = 136 },
        };
        var key = new IconButton(Icons.Arrow, Panels.Green, 96) { Rect = new Rect(150, 96) { At = Spot.Right, X = -10 }, Components = { go } };
        return new Node
        {
            Rect = new Rect(Length.Full, HintHeight), Children = { icon, text, key },
            Components = { pop, new LoseWindowHintItem { icon = icon, description = text, goButton = go, showHideAnimation = pop } },
        };
    });

    private static readonly CardsLoseWindow.HintInfo[] hints =
    [
        new(GetNewSoldiers, MenuPartType.Shop), new(GetNewAbilities, MenuPartType.Shop),
        new(UpgradeSoldiers, MenuPartType.Squad), new(UpgradeTowers, MenuPartType.Towers),
    ];

    public static readonly Template<CardsLoseWindow> Window = WindowTemplate.Of<CardsLoseWindow>(WindowType.CardsLoseWindow, static () =>
    {
        var earnings = new Earnings();
        earnings.Chips.Rect = new Rect(Length.Full, 88) { At = Spot.Top, Y = -PictureHeight - 120 };
        var found = new Node("Found")
        {
            Rect = new Rect(),
            Children =
            {
                new Label("What you found is yours", Lettering.Figure) { Rect = new Rect(Length.Full, 70) { At = Spot.Top, Y = -PictureHeight - 34 } },
                earnings.Chips,
            },
        };
        var nothing = new Label("More towers, more stars: next time they won't get through!", Lettering.Figure)
        {
            Wraps = true, Rect = new Rect(Length.Full - 60, 160) { At = Spot.Top, Y = -PictureHeight - 44 },
        };
        var places = new Column { Rect = new Rect(Length.Full, Length.Full - PictureHeight - 520) { At = Spot.Top, Y = -PictureHeight - 240 } };
        var frame = new WindowFrame("Defeated", HeightWithoutHints + 4 * HintHeight, ribbon: Panels.Red, canClose: false)
        {
            Children =
            {
                new Medal(Portraits.Beaten, new Vector2(300, 300), Colours.Blue) { Rect = new Rect(340, 340) { At = Spot.Top, Y = -30 } },
                found, nothing, places, earnings.Keys,
            },
        };
        var window = new CardsLoseWindow
        {
            earningsView = found, encouragement = nothing, hintInfos = [.. hints], hintItemPrefab = hint, separatedLinePrefab = line, hintsLayout = places.Rect, delayToCreateSeparatedLines = 0.1f,
            hintsBackgroundChanges = new(frame.Rect, HintHeight, 0),
        };
        earnings.GiveTo(window);
        var embers = Appearing.Fade(seconds: 0.2f);
        var popUp = new PopUp(window, frame)
        {
            Behind = { Components = { new Darkness() }, Children = { new Embers { Components = { new Group(), embers } } } }, Children = { earnings.Flight },
        };
        window.animations.Add(embers);
        window.HideAnimations = [.. window.animations.Where(animation => animation.Node != popUp.Behind.Node)]; // the rank comes next, and it stays dark
        return popUp;
    });
}
