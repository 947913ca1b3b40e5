using static Game.CharacterParameterType;

namespace Content;

/// <summary>All towers, and what can be known and done about the chosen one, which stands on its stage above.</summary>
public static class TowersPart
{
    private const float SheetTop = 1130, SheetBottom = 216, Inner = 980, Sheet = 1026, ListHeight = 424, Gap = 20;

    /// <summary>Beside the tower, where nothing lies over whatever covers the screen.</summary>
    private const float StageY = 1500;

    /// <summary>Rows of the closed panel. The open one shows all five.</summary>
    private const int RowsShown = 2;
    private const float RowGap = 10;

    public static readonly Template<TowersMenuWindow> Window = WindowTemplate.Of<TowersMenuWindow>(WindowType.TowersMenu, static () =>
    {
        var name = new Label("", Lettering.Headline.At(72)) { Rect = new Rect(760, 100) { At = Spot.Top, Y = -112 } };
        var level = Fitted(Lettering.Number.At(40));
        var levelText = new UiCardLevelText();
        level.Components.Add(levelText);
        var (power, powerSign) = Power(level);
        var tabs = new StarTabs(Sheet);
        var first = new SkillPlace();
        var second = new SkillPlace();
        var upgrade = new CustomButton();
        var cards = new PriceTag(null);
        var money = new PriceTag(Icons.Money, CurrencyType.Money);
        var (cover, panel) = Parameters();
        var list = new Grid(4) { Gap = Gap, CellWidth = TowerCard.Width, CellHeight = TowerCard.Height, Align = Spot.Top, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        list.Margins = new Margins(0, 0, 24, 40);
        var scroll = new Scroll { Rect = new Rect(Length.Full, Length.Full), Components = { new ClipArea(), new Panel(Panels.Flat(Colour.White.Fade(0))) { CatchesPresses = true } }, Children = { list } };
        var fade = Appearing.Fade();
        var rise = Appearing.Slide(new Vector2(0, -500), seconds: 0.36f);
        var window = new TowersMenuWindow
        {
            towerUiCardPrefab = TowerCard.Template, towerNameText = name, selectedUnitLevelText = levelText,
            cpUpgradedParameter = power, towerParametersPanel = panel, scrollRect = scroll, towerCardsParentTransform = list,
            starsButtons = tabs.Buttons, masksForSeparateLine = tabs.Line, cardsPriceText = cards.Price, currencyPriceText = money.Price,
            upgradeButton = upgrade, cardImage = cards.Picture, firstAbilityButton = first.Button, secondAbilityButton = second.Button,
            animations = { fade, rise },
            Rect = new Rect(), Components = { new Group(), fade },
        };
        var key = new TextButton("Upgrade", size: 60) { Rect = new Rect(500, Length.Full) { At = Spot.Right }, Components = { upgrade, Shortcut.GoOn } };
        upgrade.showHideAnimation = Coming(key);
        var sheet = new Panel(Panels.Wood with { Radius = 56, Depth = 0 })
        {
            CatchesPresses = true, Rect = new Rect(Length.Full - 8, SheetTop - SheetBottom) { At = Spot.Bottom, Y = SheetBottom }, Components = { rise },
            Children =
            {
                new Panel(Panels.Cream with { Radius = 44, Depth = 0, Shadow = 0, Outline = 4 }) { Rect = new Rect(Length.Full - 40, Length.Full - 40) },
                At(tabs, Spot.Top, 44),
                new Node("Price")
                {
                    Rect = new Rect(Inner, 136) { At = Spot.Top, Y = -308 },
                    Children = { new Perfection(upgrade), Framed(cards, Spot.TopLeft), Framed(money, Spot.BottomLeft), key },
                },
                new Panel(Panels.Tray) { Rect = new Rect(Inner + 24, ListHeight) { At = Spot.Bottom, Y = 32 }, Children = { scroll } },
            },
        };
        sheet.Children.Add(cover);
        sheet.Children.Add(At(panel.Node, Spot.Top, -70));
        foreach (var part in (Node[])[name, powerSign, Beside(first, Spot.BottomLeft, 28), Beside(second, Spot.BottomRight, -28), sheet])
            window.Children.Add(part);
        return window;
    });

    private static Node At(Node part, Vector2 spot, float y)
    {
        part.Rect.At = spot;
        part.Rect.Y = y;
        return part;
    }

    /// <summary>Left and right of the tower.</summary>
    private static Node Beside(Node part, Vector2 spot, float x)
    {
        part.Rect.X = x;
        return At(part, spot, SheetTop + 70);
    }

    private static Panel Framed(PriceTag price, Vector2 spot)
    {
        var frame = new Panel(Panels.Dark with { Radius = 32 }) { Rect = new Rect(440, 64) { At = spot }, Children = { price } };
        price.Price.showHideAnimation = Coming(frame);
        return frame;
    }

    private static TweenPlayer Hop(Node part)
    {
        var hop = new TweenPlayer { Make = static node => GrowingValue.Swell(node) };
        part.Components.Add(hop);
        return hop;
    }

    private static ScaleAnimation Coming(Node part)
    {
        var pop = Appearing.Grow();
        part.Components.Add(pop);
        return pop;
    }

    /// <summary>Beside the tower's level.</summary>
    private static (CombatPowerUiUpgradedParameter, Node) Power(Label level)
    {
        var value = Fitted(Lettering.Number.At(40));
        var gain = Fitted(Lettering.Number.At(40) with { Colour = 0x93E53C });
        var appearance = Appearing.Grow(seconds: 0.25f);
        gain.Components.Add(appearance);
        var row = new Row { Gap = 22, Margins = new Margins(20, 20, 0, 0) };
        var power = new CombatPowerUiUpgradedParameter
        {
            valueText = value, additionalValueText = gain, showHideAdditionalValueAnimation = appearance, horizontalLayoutGroup = row, maxLevelLeftRightOffset = 60,
            upgradeAnimations = { Hop(value), Hop(level) },
        };
        return (power, new Panel(Panels.Dark with { Radius = 40 })
        {
            Rect = new Rect(620, 80) { At = Spot.Top, Y = -214 }, Components = { row, power }, Children = { level, value, gain },
        });
    }

    private static Label Fitted(TextStyle style) => new("", style) { Rect = new Rect(Length.Fit, Length.Full) };

    /// <summary>The panel, and what covers everything else while it is open.</summary>
    private static (Node Cover, TowerParametersPanel Panel) Parameters()
    {
        ParameterRow[] rows = [new(Damage), new(Health), new(FireRate), new(CriticalChance), new(CriticalDamage)];
        var more = new CustomButton();
        var less = new CustomButton();
        var size = new RectSizeAnimation
        {
            isNeedChangeHeight = true, heightSize = new(HeightOf(RowsShown), HeightOf(rows.Length)), setInBegin = true,
            showUiAnimationInfo = new(0.3f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true },
            hideUiAnimationInfo = new(0.2f, 0) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true },
        };
        var column = new Column { Gap = RowGap, Align = Spot.Top, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        foreach (var row in rows)
            column.Children.Add(row);
        var panel = new TowerParametersPanel
        {
            uiCharacterParameters = [.. rows.Select(static row => row.Parameter)], openMoreButton = more, lockScreenButton = less, showMoreAnimations = size,
        };
        var frame = new Panel(Panels.Cream with { Depth = 0, Radius = 44 }) { Rect = new Rect(Length.Full + 24, Length.Full + 40), IsOn = false };
        panel.OnMoreStateChanged += isOpen => frame.IsOn = isOpen; // over the cards it needs an edge
        var node = new Node("Parameters")
        {
            Rect = new Rect(Inner, HeightOf(RowsShown)), Components = { panel, size },
            Children =
            {
                frame, new Panel(Panels.Cream with { Depth = 0, Shadow = 0, Outline = 0, Rim = 0, Radius = 36 }) { Rect = new Rect(Length.Full + 8, Length.Full + 24) },
                new ClipArea { Rect = new Rect(), Children = { column } },
                new IconButton(Icons.Plus, size: 76) { Rect = new Rect(70, 70) { At = Spot.Bottom, Own = Spot.Centre, Y = -24 }, Components = { more } },
            },
        };
        var cover = new Node("Cover")
        {
            Rect = new Rect(Length.Screen, 2 * StageY + 400) { Y = StageY - (SheetTop + SheetBottom) / 2 }, IsOn = false,
            Components = { new Button(), less, Shortcut.Back, new Panel(Panels.Flat(Colour.White.Fade(0))) { CatchesPresses = true } },
        };
        return (cover, panel);
    }

    /// <summary>Takes the place of price and key when there is nothing left to buy.</summary>
    private sealed class Perfection : Piece, ILateStep
    {
        private readonly CustomButton upgrade;
        private readonly Row praise = new()
        {
            Gap = 24, Align = Spot.Centre, Rect = new Rect(),
            Children = { Star(), new Label("As good as it gets!", Lettering.Title.At(50)) { Rect = new Rect(Length.Fit, Length.Full) }, Star() },
        };

        public Perfection(CustomButton upgrade)
        {
            this.upgrade = upgrade;
            Rect = new Rect();
            Children.Add(praise);
        }

        void ILateStep.LateStep() => praise.Node.IsOn = upgrade.showHideAnimation is { IsShow: false };

        private static Image Star() => new(Icons.Star) { Rect = new Rect(84, 84), Components = { new Bobbing(5, 2) } };
    }

    private static float HeightOf(int rows) => rows * (ParameterRow.Height + RowGap) - RowGap;
}
