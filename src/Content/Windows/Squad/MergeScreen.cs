namespace Content;

/// <summary>Three equal soldiers go in, one of the next rarity comes out.</summary>
public static class MergeScreen
{
    private const float CardWidth = 190, CardHeight = 255, SlotHeight = 270;
    private const int Columns = 4;

    private static readonly MergeSlot empty = new("Merge/Empty", Icons.Plus), filled = new("Merge/Filled", null), unknown = new("Merge/Unknown", Icons.Star);

    private static readonly Template<MergeUnitCard> soldier = new("Cards/SoldierToMerge", static () =>
    {
        var card = new Card(RarityType.Common, CardWidth);
        var press = new Button();
        var choose = new CustomButton();
        var group = new Group();
        var power = new UiCombatPowerText();
        var level = new Label("", Lettering.Number.At(40)) { Rect = new Rect(208, 56) { At = Spot.Top, Y = -240 } };
        var mark = new Image(Icons.Check) { Rect = new Rect(96, 96) { At = Spot.TopRight, X = 16, Y = 18 }, Components = { new Popping() } };
        card.Children.Add(level);
        card.Children.Add(mark);
        card.Title.Components.Add(power);
        press.Clicked += static _ => CardSounds.Lifted.Play();
        foreach (var component in (Component[])[group, press, choose, new PressedButtonAnimation(), new MergeUnitCard
        {
            canvasGroup = group, uiCombatPowerText = power, cardMainButton = choose, selectedObjects = mark,
            mainBackgroundImage = card.Frame, unitImage = card.Figure, levelText = level, inactiveAlpha = 0.35f,
        }])
            card.Components.Add(component);
        return card;
    });

    public static readonly Template<MergeWindow> Window = WindowTemplate.Of<MergeWindow>(WindowType.MergeWindow, static () =>
    {
        CustomButton merge = new(), leave = new();
        var hint = new Label("", Lettering.Strong.At(40)) { Wraps = true, Rect = new Rect() };
        var comes = Appearing.Grow();
        var goes = Appearing.Fade();
        var (result, main) = (Place(0, unknown), Place(0, empty));
        Image[] extras = [Place(-1, empty), Place(1, empty)];
        var cards = new Grid(Columns) { Gap = 16, CellWidth = CardWidth, CellHeight = CardHeight, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        var scroll = new Scroll
        {
            Rect = new Rect(Length.Full + 20, 610) { At = Spot.Bottom }, Components = { new ClipArea() },
            Children =
            {
                new Column { Margins = new Margins(10, 10, 20, 30), Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top }, Children = { cards } },
            },
        };
        var skill = new SkillNews();
        main.Rect.Y = extras[0].Rect.Y = extras[1].Rect.Y = -SlotHeight - 70;
        result.Rect.X = -260;
        var sun = new Rays(Colours.Gold.Fade(0.6f)) { Rect = new Rect(480, 480) { At = Spot.Top, X = -260, Y = 105 }, Components = { new Spinning() } };
        var frame = new WindowFrame("Merge", 1580, Panels.Purple)
        {
            Children =
            {
                sun, result, skill, main, extras[0], extras[1],
                new Node("Hint")
                {
                    Rect = new Rect(Length.Full, 110) { At = Spot.Top, Y = -SlotHeight * 2 - 90 }, Components = { new Group(), goes }, Children = { hint },
                },
                new TextButton("Merge", size: 62)
                {
                    Sound = CardSounds.Merge, Rect = new Rect(480, 130) { At = Spot.Top, Y = -SlotHeight * 2 - 82 },
                    Components = { merge, comes, Shortcut.GoOn },
                },
                scroll,
            },
        };
        frame.Close!.Components.Add(leave);
        var panel = new MergeCardsPanel
        {
            unitCardPrefab = soldier, scrollRect = scroll, unequippedCardsContainer = cards,
            additionalSlotEmptyBackground = empty, additionalSlotFilledBackground = filled,
            abilityInfoPanel = skill.Panel, mergeResultSlot = result, mainMergeSlot = main, additionalMergeSlots = extras,
        };
        frame.Components.Add(panel);
        frame.Rect.Y = -60;
        return new PopUp(new MergeWindow
        {
            mergeHintAnimation = goes, closeButton = leave, mergeButton = merge, mergeHintText = hint, mergeCardsPanel = panel,
        }, frame);
    });

    /// <param name="side">−1 for the left, 1 for the right</param>
    private static Image Place(int side, IPicture picture) =>
        new(picture) { Rect = new Rect(CardWidth + 16, SlotHeight) { At = Spot.Top, X = side * (CardWidth + 60) } };

    /// <summary>What the new soldier will be able to do; until there is one, what merging is.</summary>
    private sealed class SkillNews : Piece
    {
        public SkillNews()
        {
            var fade = Appearing.Fade();
            var icon = new Image { Rect = new Rect(110, 110) { At = Spot.TopLeft } };
            var name = new Label("", Lettering.Strong.At(40)) { Align = Spot.Left, Rect = new Rect(Length.Full - 130, 110) { At = Spot.TopRight } };
            var text = new Label("", Lettering.Body.At(34)) { Wraps = true, Align = Spot.TopLeft, Rect = new Rect(Length.Full, 130) { At = Spot.Bottom } };
            var explained = Appearing.Fade();
            explained.beginAlpha = 1;
            explained.endAlpha = 0;
            var rule = new Label("", Lettering.Strong.At(38))
            {
                Wraps = true, Align = Spot.Left, Rect = new Rect(), Components = { new LocalizationItemRichText { key = "mergewindow_rule" } },
            };
            Panel = new MergeSkillInfoPanel
            {
                showHideAnimation = { fade, explained }, abilityNameText = name, abilityDescriptionText = text, abilityIcon = icon,
            };
            Rect = new Rect(470, SlotHeight) { At = Spot.TopRight };
            Components.Add(Panel);
            Children.Add(new Group { Rect = new Rect(), Components = { explained }, Children = { rule } });
            Children.Add(new Group { Rect = new Rect(), Components = { fade }, Children = { icon, name, text } });
        }

        public MergeSkillInfoPanel Panel { get; }
    }
}
