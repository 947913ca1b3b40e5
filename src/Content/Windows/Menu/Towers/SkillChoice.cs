namespace Content;

/// <summary>The skills that a place of a tower can take.</summary>
public static class SkillChoice
{
    private const float RowHeight = 196, IconSide = 132;

    private static readonly Template<SkillUiElement> row = new("Widgets/Skill", static () =>
    {
        var pop = Appearing.Pop();
        var fade = Appearing.Fade();
        var button = new CustomButton();
        var icon = new Image { Rect = new Rect(IconSide - 26, IconSide - 26) };
        var well = new Panel(Panels.Purple with { Radius = 34, Depth = 8, Shadow = 0 }) { Rect = new Rect(IconSide, IconSide) { At = Spot.Left, X = 26 }, Children = { icon } };
        var name = Text(Lettering.Figure.At(40), 52, -22, 400);
        var description = Text(Lettering.Body.At(30), 104, -76, 0);
        var power = new Label("", Lettering.Strong.At(36)) { Align = Spot.Right, Rect = new Rect(230, 52) { At = Spot.TopRight, X = -28, Y = -22 } };
        var count = new Badge("x2") { Rect = new Rect(78, 58) { At = Spot.BottomRight, Own = Spot.Centre, X = -10, Y = 14 } };
        well.Children.Add(count);
        var chosen = new Image(Icons.Check) { Rect = new Rect(84, 84) { At = Spot.TopRight, X = 14, Y = 18 } };
        var padlock = new Image(Icons.Lock)
        {
            Rect = new Rect(70, 70) { At = Spot.BottomLeft, X = 106, Y = 14 }, IsOn = false,
        };
        var glow = new Panel(Panels.Yellow with { Radius = 40, Depth = 0, Shadow = 0 }) { Rect = new Rect(Length.Full + 16, Length.Full + 16) };
        var node = new Node
        {
            Rect = new Rect(Length.Full, RowHeight), Components = { new Group(), pop, fade },
            Children =
            {
                glow,
                new PushButton(Panels.Cream with { Radius = 36, Depth = 10 })
                {
                    Rect = new Rect(), Components = { button }, Children = { well, name, description, power, padlock, chosen },
                },
            },
        };
        node.Components.Add(new SkillUiElement
        {
            icon = icon, mainButton = button, nameText = name, descriptionText = description, cpText = power, showAnimation = { pop, fade },
            countObject = count, countText = count.Text, grayScaledImagesOnLocked = { icon }, enabledObjectsOnLocked = { padlock },
            disabledObjectsOnLocked = { power }, enabledObjectsOnSelected = { chosen, glow },
            alphaByGraphicOnLocked = { [name] = 0.6f, [description] = 0.6f },
        });
        return node;
    });

    public static readonly Template<ChooseSkillWindow> Window = WindowTemplate.Of<ChooseSkillWindow>(WindowType.ChooseAbility, static () =>
    {
        var close = new CustomButton();
        var frame = new WindowFrame("Choose a skill", 1400);
        frame.Close!.Components.Add(close);
        var rows = new Column { Gap = 26, Margins = new Margins(12, 12, 24, 24), Align = Spot.Top, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        frame.Children.Add(new Scroll
        {
            Rect = new Rect(), Components = { new ClipArea(), new Panel(Panels.Flat(Colour.White.Fade(0))) { CatchesPresses = true } }, Children = { rows },
        });
        return new PopUp(new ChooseSkillWindow { skillUiElementPrefab = row, closeButton = close, abilityElementsParent = rows, delayBetweenAbilityShowing = 0.08f }, frame);
    });

    private static Label Text(TextStyle style, float height, float y, float free) => new("", style)
    {
        Align = Spot.TopLeft, Wraps = height > 60, Rect = new Rect(Length.Full - IconSide - 96 - free * 0.6f, height) { At = Spot.TopLeft, X = IconSide + 66, Y = y },
    };
}
