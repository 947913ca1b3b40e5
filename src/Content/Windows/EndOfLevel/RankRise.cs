namespace Content;

/// <summary>The level's stars fly into the player's rank.</summary>
public static class RankRise
{
    private const float SecondsBetweenStars = 0.16f;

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
        var offer = new OfferButton(PlexaApp.RewardedRankPoints, Icons.RankPoint)
        {
            Rect = new Rect(600, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), accept },
        };
        var all = new Node("Page")
        {
            Rect = new Rect(), Components = { page },
            Children =
            {
                view.Node,
                new Node("Stars") { Rect = new Rect(500, 200) { Y = -330 }, Children = { star, left } },
                new TextButton("Continue", size: 58) { Rect = new Rect(600, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), goOn } },
                offer,
                new QuietButton("No, thanks", Lettering.Number.At(44))
                {
                    Rect = new Rect(420, 90) { At = Spot.Bottom, Y = 74 }, Components = { Appearing.Grow(0.4f), refuse },
                },
            },
        };
        var fromLevel = flight.Route(FlyingPieces.RankPoint, star, view.FillingImage);
        var fromOffer = flight.Route(FlyingPieces.RankPoint, offer, view.FillingImage);
        fromLevel.delayBetweenItems = fromOffer.delayBetweenItems = SecondsBetweenStars;
        var window = new RankWindow
        {
            animations = { fade }, rankView = view, starsCount = left, rankBounceAnimation = bounce, showRewardParticlePrefab = burst,
            flyValueInUiController = flight.Controller, flyFromBarControlPoints = fromLevel, flyFromButtonControlPoints = fromOffer,
            noThanksButtons = refuse, adsRankPointsButton = accept, continueButton = goOn, adsRankPointsText = offer.Caption,
            rankWindowRewardScreen = NewRank.Screen, mainCanvasGroup = page,
        };
        return new Node { Rect = new Rect(), Components = { new Group(), fade, window }, Children = { new Dimmer(0.72f), all, flight } };
    });

    private static RankView Rank(out BaseAnimation bounce)
    {
        bounce = new Hopping { showUiAnimationInfo = new(0.6f, 0) { isNeedIgnoreTimeScale = true } };
        var badge = new Image { Rect = new Rect(360, 360) { At = Spot.Top }, Components = { bounce } };
        var name = new Label("", Lettering.Headline) { Rect = new Rect(Length.Full, 110) { At = Spot.Top, Y = -380 } };
        var bar = new Bar(BarFill.Yellow, 0, outline: 7) { ShowsLoss = false, Rect = new Rect(780, 80) { At = Spot.Top, Y = -516 } };
        var points = new Label("", Lettering.Key.At(46)) { Rect = new Rect(Length.Full, Length.Full) };
        bar.Children.Add(points);
        var view = new RankView { rankPointsText = points, rankNameText = name, icon = badge, fillingImage = bar.Image };
        _ = new Node("Rank")
        {
            Rect = new Rect(900, 620) { Y = 330 }, Components = { view },
            Children =
            {
                new Rays(Colours.Gold.Fade(0.4f), 14)
                {
                    Rect = new Rect(1300, 1300) { At = Spot.Top, Own = Spot.Centre, Y = -180 }, Components = { new Spinning(40) },
                },
                badge, name, bar,
            },
        };
        return view;
    }
}
