namespace Content;

/// <summary>The level's stars fly into the player's rank.</summary>
public static class RankRise
{
    private const float SecondsBetweenStars = 0.16f;

    private static readonly Template<EffectHandler> burst = RewardEffects.ChestBurst.OnCanvas("RankBurst", MomentSounds.RankUp);

    public static readonly Template<RankWindow> Window = WindowTemplate.Of<RankWindow>(WindowType.Rank, static () =>
    {
        var come = Appearing.Fade(seconds: 0.2f);
        var leave = Appearing.Fade();
        var flight = new FlightArea();
        var page = new Group();
        leave.setInBegin = false; // the light comes by itself
        var refuse = new CustomButton();
        var accept = new CustomButton();
        var goOn = new CustomButton();
        var rank = new RankPortrait();
        var purse = new StarPurse();
        var offer = new OfferButton(PlexaApp.RewardedRankPoints, Icons.RankPoint)
        {
            Rect = new Rect(600, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), accept },
        };
        var all = new Node("Page")
        {
            Rect = new Rect(), Components = { page },
            Children =
            {
                new Ribbon("Your rank", Panels.Blue, 84) { Rect = new Rect(720, 180) { At = Spot.Top, Y = -290 }, Components = { new Popping(0.1f) } },
                rank, purse,
                new TextButton("Continue", size: 58)
                {
                    Rect = new Rect(600, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(), goOn, Shortcut.GoOn },
                },
                offer,
                new QuietButton("No, thanks", Lettering.Number.At(44))
                {
                    Rect = new Rect(420, 90) { At = Spot.Bottom, Y = 74 }, Components = { Appearing.Grow(0.4f), refuse },
                },
            },
        };
        var fromLevel = flight.Route(FlyingPieces.RankPoint, purse.Star, rank.View.FillingImage);
        var fromOffer = flight.Route(FlyingPieces.RankPoint, offer, rank.View.FillingImage);
        fromLevel.delayBetweenItems = fromOffer.delayBetweenItems = SecondsBetweenStars;
        var window = new RankWindow
        {
            animations = { come, purse.Pop }, HideAnimations = [leave], rankView = rank.View, starsCount = purse.Left, rankBounceAnimation = rank.Bounce,
            showRewardParticlePrefab = burst,
            flyValueInUiController = flight.Controller, flyFromBarControlPoints = fromLevel, flyFromButtonControlPoints = fromOffer,
            noThanksButtons = refuse, adsRankPointsButton = accept, continueButton = goOn, adsRankPointsText = offer.Caption,
            rankWindowRewardScreen = NewRank.Screen, mainCanvasGroup = page, delayToShowRewardScreen = 0.1f,
        };
        return new Node
        {
            Rect = new Rect(), Components = { new Group(), leave, window },
            Children =
            {
                new Dusk(), new Radiance(RankPortrait.BadgeAt),
                new Node("Coming") { Rect = new Rect(), Components = { new Group(), come }, Children = { all } }, flight,
            },
        };
    });
}
