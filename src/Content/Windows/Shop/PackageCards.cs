namespace Content;

/// <summary>The card of a package in the shop, a wide one for gifts, and the larger view that opens from both.</summary>
internal static class PackageCards
{
    private static readonly Template<PackageUiPanel> view = WindowTemplate.Of<PackageUiPanel>("Shop/View", static () =>
    {
        var close = new CustomButton();
        var time = new Label("", Lettering.Number.At(32)) { Rect = new Rect(Length.Fit, Length.Full) };
        var films = new Row
        {
            Gap = 12, Rect = new Rect(Length.Full - 80, 46) { At = Spot.Bottom, Y = 226 }, Children = { new Image(Icons.Report) { Rect = new Rect(46, 46) }, time },
        };
        var face = new PackageFace
        {
            Rect = new Rect(900, 1320), Letters = 64,
            PictureAt = new Rect(520, 520) { At = Spot.Top, Y = -120 }, NameAt = new Rect(Length.Full - 120, 90) { At = Spot.Top, Y = -20 },
            ContentsAt = new Rect(Length.Full - 80, 450) { At = Spot.Bottom, Y = 215 }, KeysAt = new Rect(Length.Full - 80, 112) { At = Spot.Bottom, Y = 50 },
            Children =
            {
                films,
                new IconButton(Icons.Close, Panels.Red, 100)
                {
                    Rect = new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre, X = -26, Y = -22 }, Components = { close, Shortcut.Back },
                },
            },
        };
        var popUp = new PopUp(face);
        var panel = face.Panel;
        popUp.Outside.Action = close.Button.Click;
        face.Children.Add(FreeIn(panel, y: 174));
        panel.isPreviewPanel = true;
        panel.closeButton = close;
        panel.showHideAnimations = [.. popUp.Animations];
        panel.containsPanelPrefab = PackageContents.All;
        panel.guaranteedRewardContainsPanel = PackageContents.AllWithPromise;
        panel.limitedRefreshesPanel = films;
        panel.limitedAdsBuyTimerText = time;
        popUp.Components.Add(panel);
        return popUp;
    });

    public static readonly Template<PackageUiPanel> Card = WindowTemplate.Of<PackageUiPanel>("Shop/Card", static () => ForSale(new PackageFace
    {
        Rect = new Rect(490, 660), Letters = 44,
        PictureAt = new Rect(350, 350) { At = Spot.Top, Y = -80 }, NameAt = new Rect(Length.Full - 50, 62) { At = Spot.Top, Y = -20 },
        ContentsAt = new Rect(Length.Full - 40, 50) { At = Spot.Bottom, Y = 190 }, KeysAt = new Rect(Length.Full - 44, 112) { At = Spot.Bottom, Y = 28 },
    }));

    public static readonly Template<PackageUiPanel> Wide = WindowTemplate.Of<PackageUiPanel>("Shop/WideCard", static () => ForSale(new PackageFace
    {
        Rect = new Rect(1004, 330), Letters = 54,
        PictureAt = new Rect(290, 290) { At = Spot.Left, X = 40 }, NameAt = new Rect(Length.Full - 510, 90) { At = Spot.TopRight, X = -110, Y = -46 },
        ContentsAt = new Rect(), KeysAt = new Rect(Length.Full - 510, 112) { At = Spot.BottomRight, X = -110, Y = 50 },
    }));

    /// <summary>A press on the picture or on the small key opens the larger view.</summary>
    private static Node ForSale(PackageFace face)
    {
        var panel = face.Panel;
        var pop = Appearing.Grow();
        var tag = new PraiseTag();
        var look = new CustomButton();
        var info = new PackPanelInfoButton();
        var key = new IconButton(Icons.Info, Panels.Cream, 76) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = -16, Y = -88 }, Components = { info } };
        info.buttonImage = key.Icon;
        panel.packPanelInfoButton = info;
        panel.additionalInfoButton = look;
        panel.previewPanelPrefab = view;
        panel.guaranteedRewardContainsPanel = PackageContents.Promise;
        panel.label = tag.Label;
        panel.showHideAnimations.Add(pop);
        face.Components.Add(pop);
        face.Components.Add(panel);
        var all = new Button { Name = "Look", Components = { look } };
        face.Children.Add(all);
        all.Node.Order = 0; // below the keys
        face.Children.Add(key);
        face.Children.Add(tag);
        face.Children.Add(FreeIn(panel, y: 146));
        return face;
    }

    /// <summary>How long until it costs nothing.</summary>
    private static Row FreeIn(PackageUiPanel panel, float y)
    {
        var time = new Label("", Lettering.Number.At(32)) { Align = Spot.Left, Rect = new Rect(150, Length.Full) };
        var fade = Appearing.Fade();
        panel.freePackageInText = time;
        panel.freePackageInAnimations.Add(fade);
        return new Row
        {
            Gap = 12, Rect = new Rect(Length.Full - 40, 46) { At = Spot.Bottom, Y = y }, Components = { new Group(), fade },
            Children = { new Label("Free in", Lettering.Number.At(32)) { Rect = new Rect(Length.Fit, Length.Full) }, time },
        };
    }
}
