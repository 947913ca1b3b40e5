namespace Content;

/// <summary>Over the row of levels: the name of the one in the middle, what it brings, and the ways along the row and back.</summary>
public static class LevelsPreview
{
    private const float LockY = 250, PrizeSide = 190;

    private static readonly Template<Rect> padlock = new("Widgets/LevelLock", static () => new Image(Icons.Lock)
    {
        Rect = new Rect(130, 130), Components = { new Popping() },
    });

    private static readonly Template<PreviewLevelRewardUiItem> prize = new("Widgets/TowerOfLevel", static () =>
    {
        var picture = new Image { Rect = new Rect(PrizeSide, PrizeSide) { At = Spot.Top } };
        var name = new Label("", Lettering.Strong.At(30))
        {
            Rect = new Rect(Length.Full, 44) { At = Spot.Bottom },
        };
        var (pop, fade) = (Appearing.Pop(), Appearing.Fade());
        return new Node
        {
            Rect = new Rect(PrizeSide + 40, PrizeSide + 46), Children = { picture, name },
            Components = { new Group(), pop, fade, new PreviewLevelRewardUiItem { image = picture, labelText = name, animations = { pop, fade } } },
        };
    });

    public static readonly Template<LevelsPreviewWindow> Window = WindowTemplate.Of<LevelsPreviewWindow>(WindowType.LevelsPreviewWindow, static () =>
    {
        CustomButton close = new(), select = new();
        CustomUiEventPanel field = new(), back = new(), on = new();
        var title = Appearing.Slide(new Vector2(0, 320), 0.05f);
        var pop = Appearing.Grow(0.12f);
        var level = new Label("", Lettering.Headline) { Rect = new Rect(640, 116) { At = Spot.Top, Y = -180 }, Components = { title } };
        var (unlock, claim) = (Hint(), Hint());
        var prizes = new Row { Gap = 20, Rect = new Rect(Length.Full, PrizeSide + 46) { At = Spot.Bottom, Y = 24 } };
        var (sheetPop, sheetFade) = (Appearing.Pop(), Appearing.Fade());
        var sheet = new Panel(Panels.Cream with { Radius = 44 })
        {
            Rect = new Rect(880, 292) { At = Spot.Bottom, Y = 120 }, Components = { new Group(), sheetPop, sheetFade }, Children = { prizes },
        };
        var middle = new Node("Locks") { Rect = new Rect(0, 0) { Y = LockY } };
        field.Rect = Rect.OverScreen();
        field.Components.Add(new Panel(Panels.Flat(Colour.White.Fade(0))) { CatchesPresses = true });
        var window = new LevelsPreviewWindow
        {
            lockPoint = middle.Rect, lockPrefab = padlock, levelRewardUiItemPrefab = prize, unlockGrid = prizes,
            closeButtons = { close, select }, selectButton = select, touchPanel = field, scrollButtons = { [back] = -1, [on] = 1 },
            levelNameText = level, clearToUnlockText = unlock.Text, clearToClaimText = claim.Text,
            clearLevelToUnlockTextAnimations = unlock.Animations, clearLevelToClaimTextAnimations = claim.Animations,
            unlockRewardAnimations = { sheetPop, sheetFade },
            animations = { title },
            Rect = new Rect(),
        };
        foreach (var part in (Node[])
        [
            field, middle, level, sheet, unlock.Sign, claim.Sign,
            Step(Icons.Back, Spot.BottomLeft, Space.Margin, back), Step(Icons.Arrow, Spot.BottomRight, -Space.Margin, on),
            new IconButton(Icons.Close, Panels.Red) { Rect = new Rect(96, 96) { At = Spot.TopRight, X = -Space.Margin, Y = -142 }, Components = { close, Shortcut.Back } },
            new TextButton("Select", size: 72) { Rect = new Rect(480, 160) { At = Spot.Bottom, Y = 245 }, Components = { select, pop, Shortcut.GoOn } },
        ])
            window.Children.Add(part);
        return window;
    });

    private static IconButton Step(IPicture icon, Vector2 at, float x, CustomUiEventPanel panel) =>
        new(icon, size: 110) { Rect = new Rect(110, 110) { At = at, X = x, Y = 620 }, Components = { panel } };

    private static (Node Sign, Label Text, List<BaseAnimation> Animations) Hint()
    {
        var (pop, fade) = (Appearing.Pop(), Appearing.Fade());
        var text = new Label("", Lettering.Number.At(38)) { Rect = new Rect(Length.Full - 60, Length.Full) };
        var sign = new Panel(Panels.Dark with { Radius = 42 })
        {
            Rect = new Rect(700, 88) { At = Spot.Bottom, Y = 436 }, Components = { new Group(), pop, fade }, Children = { text },
        };
        return (sign, text, [pop, fade]);
    }
}
