namespace Content;

/// <summary>The level's stars fly into the player's rank.</summary>
public static class RankRise
{
    private static readonly Template<EffectHandler> burst = new("Effects/RankBurst", static () =>
    {
        var effect = new EffectHandler { destroyDelay = 2 };
        var layer = new ParticleLayer { Components = { effect }, Children = { RewardEffects.ChestBurst.Build() } };
        effect.FillParticleSystemsAndTrailsRendererDebug();
        effect.OnPlay += static () => MomentSounds.RankUp.Play();
        return layer;
    });

    public static readonly Template<RankWindow> Window = WindowTemplate.Of<RankWindow>(WindowType.Rank, static () =>
    {
        var (fade, flight, page) = (Appearing.Fade(seconds: 0.2f), new FlightArea(), new Group());
        var (refuse, accept, goOn) = (new CustomButton(), new CustomButton(), new CustomButton());
        var view = Rank(out var bounce);
        var left = new Label("", Lettering.Banner) { Align = Spot.Left, Rect = new Rect(190, 150) { X = 110 } };
        var star = new Image(Icons.RankPoint) { Rect = new Rect(190, 190) { X = -90 } };
        var offer = new Label("", Lettering.Key.At(62)) { Rect = new Rect(Length.Full - 270, Length.Full - 20) };
        var all = new Node("Page")
        {
            Rect = new Rect(), Components = { page },
            Children =
            {
                view.Node,
                new Node("Stars") { Rect = new Rect(500, 200) { Y = -330 }, Children = { star, left } },
                new TextButton("Continue", size: 58) { Rect = new Rect(560, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), goOn } },
                new PushButton(Panels.Purple with { Radius = 44, Depth = 16 })
                {
                    Rect = new Rect(560, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), accept },
                    Children =
                    {
                        new Image(Icons.RankPoint) { Rect = new Rect(108, 108) { At = Spot.Left, X = 30 } }, offer,
                        new AdvertisementIcon(PlexaApp.RewardedRankPoints, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -34 } },
                    },
                },
                new QuietButton("No, thanks", Lettering.Number.At(44))
                {
                    Rect = new Rect(420, 90) { At = Spot.Bottom, Y = 74 }, Components = { Appearing.Grow(0.4f), refuse },
                },
            },
        };
        var window = new RankWindow
        {
            animations = { fade }, rankView = view, starsCount = left, rankBounceAnimation = bounce, showRewardParticlePrefab = burst,
            flyValueInUiController = flight.Controller, flyFromBarControlPoints = flight.Route(FlyingPieces.RankPoint, star, view.FillingImage),
            flyFromButtonControlPoints = flight.Route(FlyingPieces.RankPoint, accept, view.FillingImage),
            noThanksButtons = refuse, adsRankPointsButton = accept, continueButton = goOn, adsRankPointsText = offer,
            rankWindowRewardScreen = NewRank.Screen, mainCanvasGroup = page,
        };
        return new Node { Rect = new Rect(), Components = { new Group(), fade, window }, Children = { new Dimmer(0.72f), all, flight } };
    });

    private static RankView Rank(out BaseAnimation bounce)
    {
        var (badge, name) = (new Image { Rect = new Rect(360, 360) { At = Spot.Top } }, new Label("", Lettering.Headline) { Rect = new Rect(Length.Full, 110) { At = Spot.Top, Y = -384 } });
        var bar = new Bar(BarFill.Yellow, 0, outline: 7) { Rect = new Rect(780, 78) { At = Spot.Top, Y = -530 } };
        var points = new Label("", Lettering.Key.At(46)) { Rect = new Rect(Length.Full, Length.Full) };
        bar.Children.Add(points);
        bounce = new ScaleAnimation { beginScale = 1, endScale = 1, setInBegin = false };
        var view = new RankView { rankPointsText = points, rankNameText = name, icon = badge, fillingImage = bar.Image };
        _ = new Node("Rank")
        {
            Rect = new Rect(900, 640) { Y = 330 }, Components = { view },
            Children =
            {
                new Rays(Colours.Gold.Fade(0.4f), 14) { Rect = new Rect(1100, 1100) { At = Spot.Top, Own = Spot.Centre, Y = -180 }, Components = { new Spinning(40) } },
                badge, name, bar,
            },
        };
        badge.Components.Add(bounce);
        return view;
    }
}
