namespace Content;

/// <summary>Small jobs of the day and the week. What they pay fills a bar, and along it lie the rewards.</summary>
public static class TasksScreen
{
    private const float Height = 1600, TabHeight = 104, BarTop = 268, BarWidth = 720, BarHeight = 40, SlotSide = 112, StarSide = 132, ListTop = 372;
    private const float CardHeight = 172, KeyWidth = 200, Edge = 16;

    private static readonly PanelStyle
        card = Panels.Cream with { Radius = 34, Depth = 9, Outline = 4 },
        tab = Panels.Wood with { Radius = 34, Depth = 12 },
        slot = Panels.Cream with { Radius = 26, Depth = 7, Outline = 4, Shadow = 0.2f };

    private static readonly Template<TaskToggleView> toggle = new("Tasks/Tab", static () =>
    {
        var button = new CustomButton();
        var name = new Label("", Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 40, Length.Full) };
        var chosen = new Panel(tab with { Top = Panels.Yellow.Top, Bottom = Panels.Yellow.Bottom, Lip = Panels.Yellow.Lip });
        return new Node
        {
            Rect = new Rect(Length.Full, TabHeight), Children = { new Panel(tab), chosen, name },
            Components =
            {
                Pressed(ButtonSounds.Tab), new PressedButtonAnimation(), button,
                new TaskToggleView { toggleButton = button, taskGroupText = name, selectedLook = chosen },
            },
        };
    });

    private static readonly Template<TaskCard> task = new("Tasks/Card", static () =>
    {
        CustomButton claim = new(), go = new();
        var picture = new Image { Rect = new Rect(92, 92) };
        var text = new Label("", Lettering.Strong) { Align = Spot.Left, Wraps = true, Rect = new Rect(474, 84) { At = Spot.TopLeft, X = 156, Y = -12 } };
        var bar = new Bar(BarFill.Blue, 0, outline: 4);
        var progress = new Label("", Lettering.Number.At(28)) { Rect = new Rect(Length.Full - 24, Length.Full) };
        var star = new Image(Icons.Star) { Rect = new Rect(48, 48) { At = Spot.BottomLeft, X = 476, Y = 27 } };
        var pay = Number(Lettering.Strong.At(36));
        pay.Rect = new Rect(72, 48) { At = Spot.BottomLeft, X = 530, Y = 27 };
        bar.Rect = new Rect(306, 46) { At = Spot.BottomLeft, X = 156, Y = 28 };
        bar.Children.Add(progress);
        var waiting = new Panel(card with { Top = 0xF1FBC9, Bottom = 0xCDEB8C, Lip = 0x8DB948 });
        var done = new Image(Icons.Check) { Rect = new Rect(92, 92) { At = Spot.Right, X = -70 }, Components = { new Popping() } };
        return new Panel(card)
        {
            Rect = new Rect(Length.Full, CardHeight),
            Components =
            {
                new Group(),
                new TaskCard
                {
                    descriptionText = text, progressText = progress, icon = picture, progressBar = bar.Image, runningFill = BarFill.Blue, completedFill = BarFill.Green,
                    taskExpItem = new TaskExpItem { expText = pay },
                    expRewardIconTransform = star, claimButton = claim, goNowButton = go, collectedSign = done, completedLook = waiting,
                },
            },
            Children =
            {
                waiting,
                new Panel(Panels.Tray) { Rect = new Rect(122, 122) { At = Spot.Left, X = 20, Y = 3 }, Children = { picture } },
                text, bar, star, pay, Key("Claim", Panels.Green, claim), Key("Go", Panels.Blue, go), done,
            },
        };
    });

    private static readonly Template<TaskRewardCard> reward = new("Tasks/Reward", static () =>
    {
        var button = new CustomButton();
        var number = Number(Lettering.Number.At(32));
        var package = new Image { Rect = new Rect(Length.Full - 14, Length.Full - 14) };
        var opened = new Image(Icons.Check) { Rect = new Rect(58, 58) { At = Spot.TopRight, Own = Spot.Centre, X = -8, Y = -8 } };
        var shine = new Rays(Colours.Yellow.Fade(0.8f)) { Rect = new Rect(SlotSide + 90, SlotSide + 90), Components = { new Spinning(16) } };
        var reached = new Panel(slot with { Top = Colours.GreenLight, Bottom = Colours.Green, Lip = Colours.GreenDark });
        number.Rect = new Rect(100, 44) { At = Spot.Bottom, Own = Spot.Centre, Y = -12 };
        return new Node
        {
            Rect = new Rect(SlotSide, SlotSide), Children = { shine, new Panel(slot), reached, package, opened, number },
            Components =
            {
                Pressed(ButtonSounds.Press), new PressedButtonAnimation(), button,
                new TaskRewardCard
                {
                    neededExpItem = new TaskExpItem { expText = number }, claimButton = button, packageImage = package, openedImage = opened,
                    reachedLook = reached, packageShineImage = shine,
                },
            },
        };
    });

    private static readonly Template<TaskRewardItem> content = new("Tasks/Content", static () =>
    {
        var picture = new Image { Rect = new Rect(92, 92) { At = Spot.Top } };
        var text = new Label("", Lettering.Number.At(34)) { Rect = new Rect(Length.Full, 46) { At = Spot.Bottom } };
        return new Node { Rect = new Rect(), Children = { picture, text }, Components = { new TaskRewardItem { iconImage = picture, textMesh = text } } };
    });

    public static readonly Template<TasksWindow> Window = WindowTemplate.Of<TasksWindow>(WindowType.TasksWindow, static () =>
    {
        CustomButton close = new(), outside = new();
        var flights = new FlightArea();
        var time = new Label("", Lettering.Strong.At(36)) { Rect = new Rect(Length.Fit, 50) };
        var tabs = new Row { Gap = 14, Rect = new Rect(Length.Full, TabHeight) { At = Spot.Top } };
        var bar = new Bar(BarFill.Orange, 0) { ShowsLoss = false, Rect = new Rect(BarWidth, BarHeight) { At = Spot.Top, Own = Spot.Centre, X = 0, Y = -BarTop } };
        var experience = new Label("", Lettering.Title.At(46)) { Rect = new Rect(Length.Full - 44, 60) { Y = -4 } };
        var star = new Image(Icons.Star) { Rect = new Rect(StarSide, StarSide) { At = Spot.Left, Own = Spot.Centre }, Children = { experience } };
        var rewards = new Node("Rewards") { Rect = new Rect() };
        bar.Children.Add(rewards);
        bar.Children.Add(star);
        var list = new Column { Gap = 16, Margins = new Margins(Edge, Edge, 8, 28), Align = Spot.Top, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        var scroll = new Scroll { Rect = new Rect(Length.Full + Edge * 2, Length.Full - ListTop) { At = Spot.Bottom, Y = -24 }, Components = { new ClipArea() }, Children = { list } };
        var preview = Preview();
        var frame = new WindowFrame("", Height)
        {
            Children =
            {
                tabs,
                new Row
                {
                    Gap = 10, Align = Spot.Centre, Rect = new Rect(Length.Full, 50) { At = Spot.Top, Y = -TabHeight - 16 },
                    Children = { new Image(Icons.Clock) { Rect = new Rect(44, 44) }, time },
                },
                bar, scroll,
            },
        };
        frame.Rect.Y = -40; // below the balances
        frame.Close!.Components.Add(close);
        var popUp = new PopUp(new TasksWindow
        {
            closeButtons = { close, outside }, headerText = frame.Ribbon.Title, timerText = time,
            flyValueInUiController = flights.Controller, flyControlPoints = flights.Route(FlyingPieces.Star, flights, star), yourExpItem = new TaskExpItem { expText = experience },
            rewardProgressBar = new ProgressBarWithEndImage { fillingImage = bar.Image, fillAnimationInfo = new(0.8f, 0.5f) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true } },
            progressBarBackgroundRect = bar.Rect, taskTogglePrefab = toggle, taskCardPrefab = task, taskRewardCardPrefab = reward,
            taskTogglesContent = tabs, tasksContent = list, rewardsContent = rewards, scrollRect = scroll, rewardPreviewPanel = preview,
        }, frame) { Children = { flights, preview.Node } };
        popUp.Outside.Node.Components.Add(outside);
        return popUp;
    });

    private static RewardPreviewPanel Preview()
    {
        var items = new Grid(2)
        {
            Gap = 12, CellWidth = 140, CellHeight = 140, Margins = new Margins(22, 22, 20, 26), Rect = new Rect(Length.Fit, Length.Fit),
            Components = { new Panel(Panels.Wood with { Radius = 34, Depth = 10 }), new Popping(seconds: 0.24f) },
        };
        var close = new Button();
        var preview = new RewardPreviewPanel { taskRewardItemPrefab = content, itemsContent = items, closeButton = close, farthest = 340, distance = 110 };
        _ = new Node("Preview")
        {
            IsOn = false, Rect = new Rect(), Components = { preview }, Children = { new Dimmer(0) { Components = { close } }, items },
        };
        return preview;
    }

    private static TextButton Key(string caption, PanelStyle style, CustomButton button)
    {
        var key = new TextButton(caption, style, size: 46) { Rect = new Rect(KeyWidth, 116) { At = Spot.Right, X = -18, Y = 2 }, Components = { button } };
        key.Caption.Components.Add(new LocalizationItemRichText { key = LocalizationItemRichText.KeyOf("TasksWindow", caption) });
        return key;
    }

    private static Button Pressed(Sound sound)
    {
        var button = new Button();
        button.Clicked += _ => sound.Play();
        return button;
    }

    private static Label Number(TextStyle style) => new("", style);
}
