namespace Content;

/// <summary>The card of a package in the shop, a wide one for gifts, and the larger view that opens from both.</summary>
internal static class PackageCards
{
    private const float Width = 490, Height = 660, WideHeight = 330, ViewHeight = 1320;

    private static readonly Dictionary<PackageType, ITemplate<BuyPackageButton>> filmKeys = new()
    {
        [PackageType.SeparatedThankU] = BuyKeys.Film, [PackageType.ThankU] = BuyKeys.Film,
    };

    private static readonly Template<PackageUiPanel> view = WindowTemplate.Of<PackageUiPanel>("Shop/View", static () =>
    {
        var (back, picture, name, close) = (new Image(), Picture(430), Name(64), new CustomButton());
        var contents = new Node("Contents") { Rect = new Rect(Length.Full - 80, 500) { At = Spot.Bottom, Y = 215 } };
        var films = new Label("", Lettering.Number.At(32)) { Rect = new Rect(Length.Full - 80, 44) { At = Spot.Bottom, Y = 172 } };
        back.Rect = new Rect(900, ViewHeight);
        back.CatchesPresses = true;
        picture.Rect.Y = -120;
        var keys = Keys();
        var popUp = new PopUp(back);
        foreach (var part in (Node[])
        [
            new Rays(Colours.White.Fade(0.35f)) { Rect = new Rect(760, 560) { At = Spot.Top, Y = -60 } }, picture, name, contents, films, keys,
            new IconButton(Icons.Close, Panels.Red, 100)
            {
                Rect = new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre, X = -26, Y = -22 }, Components = { close, Shortcut.Back },
            },
        ])
            back.Children.Add(part);
        keys.Rect = new Rect(Length.Full - 80, 112) { At = Spot.Bottom, Y = 50 };
        popUp.Components.Add(new PackageUiPanel
        {
            limitedRefreshesPanel = films, limitedAdsBuyTimerText = films, isPreviewPanel = true, showHideAnimations = [.. popUp.Animations], panelImage = back, packageImage = picture, packageNameText = name,
            closeButton = close, containsPanelParent = contents, containsPanelPrefab = PackageContents.All,
            guaranteedRewardContainsPanel = PackageContents.AllWithPromise,
            defaultBuyButtonPrefab = BuyKeys.Price, overridenBuyButtonPrefabs = new(filmKeys), buyNPackageButtonPrefab = BuyKeys.Several,
            limitedAdsBuyPackageButtonPrefab = BuyKeys.FewFilms, shouldHideLimitedAdsButtonOnNPackageButton = true, buttonsLayoutGroup = keys,
        });
        return popUp;
    });

    public static readonly Template<PackageUiPanel> Card = WindowTemplate.Of<PackageUiPanel>("Shop/Card", static () =>
    {
        var (back, picture, name, keys) = (new Image(), Picture(370), Name(44), Keys());
        var promise = new Node("Promise") { Rect = new Rect(Length.Full - 40, 50) { At = Spot.Bottom, Y = 190 } };
        var (waiting, time) = Waiting();
        waiting.Rect = new Rect(Length.Full - 40, 46) { At = Spot.Bottom, Y = 146 };
        picture.Rect.Y = -84;
        keys.Rect = new Rect(Length.Full - 44, 112) { At = Spot.Bottom, Y = 28 };
        back.Rect = new Rect(Width, Height);
        return Fill(back, picture, name, keys, promise, waiting, time);
    });

    public static readonly Template<PackageUiPanel> Wide = WindowTemplate.Of<PackageUiPanel>("Shop/WideCard", static () =>
    {
        var (back, picture, name, keys) = (new Image(), Picture(290), Name(54), Keys());
        var promise = new Node("Promise") { Rect = new Rect(10, 10) };
        var (waiting, time) = Waiting();
        (picture.Rect.At, picture.Rect.X) = (Spot.Left, 40);
        name.Rect = new Rect(Length.Full - 420, 90) { At = Spot.TopRight, X = -40, Y = -50 };
        keys.Rect = new Rect(Length.Full - 460, 112) { At = Spot.BottomRight, X = -60, Y = 50 };
        back.Rect = new Rect(Width * 2 + Space.Gutter, WideHeight);
        return Fill(back, picture, name, keys, promise, waiting, time);
    });

    private static Node Fill(Image back, Image picture, Label name, Row keys, Node promise, Node waiting, Label time)
    {
        var (pop, look, info) = (Appearing.Grow(), new CustomButton(), new PackPanelInfoButton());
        var (label, praise) = Praise();
        var infoKey = new IconButton(Icons.Info, Panels.Cream, 76) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = -16, Y = -88 }, Components = { info } };
        info.buttonImage = infoKey.Icon;
        foreach (var part in (Node[])
        [
            new Button { Name = "Look", Rect = new Rect(), Components = { look } },
            new Rays(Colours.White.Fade(0.3f)) { Rect = new Rect(picture.Rect.Size.X * 1.3f, picture.Rect.Size.Y * 1.3f) { At = picture.Rect.At, X = picture.Rect.X, Y = picture.Rect.Y } },
            picture, name, promise, waiting, infoKey, keys, label,
        ])
            back.Children.Add(part);
        back.Components.Add(pop);
        back.Components.Add(new PackageUiPanel
        {
            label = praise, showHideAnimations = { pop }, panelImage = back, packageImage = picture, packageNameText = name, containsPanelParent = promise,
            guaranteedRewardContainsPanel = PackageContents.Promise, packPanelInfoButton = info, additionalInfoButton = look, previewPanelPrefab = view,
            freePackageInAnimations = { waiting.Need<BaseAnimation>() }, freePackageInText = time,
            defaultBuyButtonPrefab = BuyKeys.Price, overridenBuyButtonPrefabs = new(filmKeys), buyNPackageButtonPrefab = BuyKeys.Several,
            limitedAdsBuyPackageButtonPrefab = BuyKeys.FewFilms, shouldHideLimitedAdsButtonOnNPackageButton = true, buttonsLayoutGroup = keys,
        });
        return back;
    }

    /// <summary>A slanted tag on the upper left corner.</summary>
    private static (Node, PackageLabel) Praise()
    {
        var (back, times, words) = (new Image(), new Label("", Lettering.Number.At(36)), new Label("", Lettering.Tag.At(28)));
        times.Rect = new Rect(Length.Fit, Length.Full);
        words.Rect = new Rect(Length.Fit, Length.Full);
        var tag = new Node("Praise")
        {
            Rect = new Rect(190, 64) { At = Spot.TopLeft, X = -14, Y = 50 }, LocalAngles = new Vector3(0, 0, 4),
            Children = { back, new Row { Gap = 8, Rect = new Rect(Length.Full - 20, Length.Full) { Y = 4 }, Children = { times, words } } },
        };
        return (tag, new PackageLabel { parent = tag, image = back, multiplayerText = times, contentText = words });
    }

    private static Image Picture(float side) => new() { Rect = new Rect(side, side) { At = Spot.Top } };

    private static Label Name(float size) => new("", Lettering.Title.At(size)) { Rect = new Rect(Length.Full - 50, size * 1.4f) { At = Spot.Top, Y = -20 } };

    private static Row Keys() => new() { Gap = 14 };

    private static (Node, Label) Waiting()
    {
        var time = new Label("", Lettering.Number.At(32)) { Align = Spot.Left, Rect = new Rect(150, Length.Full) };
        var words = new Label("Free in", Lettering.Number.At(32)) { Rect = new Rect(Length.Fit, Length.Full) };
        return (new Row { Gap = 12, Components = { new Group(), Appearing.Fade() }, Children = { words, time } }, time);
    }
}
